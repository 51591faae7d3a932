namespace Game.Services;

/// <summary>Notes once in a run, on this computer, with how many diamonds the player begins.</summary>
public static class StartBalance
{
    static bool isSent;

    static StartBalance() => World.RunEnded += () => isSent = false;

    public static void SendEvent()
    {
        if (isSent) return;
        isSent = true;
        AnalyticsManager.Log("c_sc_balans", new Dictionary<string, object>
        {
            ["time"] = (int)Time.RealNow, ["balans_crystals"] = ResourceSystem.GetResource(ResourceType.Diamonds).Count,
        });
    }
}
