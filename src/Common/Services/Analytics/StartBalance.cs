namespace Common.Services;

/// <summary>Logs once in a run how many diamonds the player had on reaching the main menu, and how long ago that was.</summary>
public static class StartBalance
{
    static bool isSent;
    static double since;
    static int diamonds;

    public static void Prepare() => SceneLoader.OnSceneLoaded += (_, scene) =>
    {
        if (scene == Scenes.MainMenu) (since, diamonds) = (Time.Now, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    };

    public static void SendEvent()
    {
        if (isSent) return;
        isSent = true;
        AnalyticsManager.Log("c_sc_balans",
            new Dictionary<string, object> { ["time"] = (int)(Time.Now - since), ["balans_crystals"] = diamonds });
    }
}
