namespace Common.Services;

public enum ExitType { NONE = 0, COMPLETED = 1, EXIT = 2, RAGE_QUIT = 3 }

/// <summary>Logs how each visit of a mini-game or another place ended, how long it took, and what was won, spent and bought.</summary>
public static class AnalyticsFinishLocation
{
    static string currentLocation = LocationsData.None;
    static Scenes previousScene;
    static double since;
    static int scenesPlayedInLocation, diamondsReceived;
    static bool isFinishEventSent;

    /// <summary>Starts to follow visits. Called once, before the first scene.</summary>
    public static void Prepare()
    {
        SceneLoader.OnSceneLoaded += Change;
        ApplicationEventAgent.OnQuit += () => SendEvent(ExitType.RAGE_QUIT);
        ResourceSystem.GetResource(ResourceType.Diamonds).OnCountUpdate += (before, now) => diamondsReceived += Math.Max(0, now - before);
    }

    static void Change(Scenes from, Scenes to)
    {
        var next = LocationsData.TryGetLocation(to);
        if (!LocationsData.IsSceneException(from) && !isFinishEventSent && next != null && next != currentLocation)
            SendEvent(ExitType.EXIT);
        if (next == null) return;
        if (next != currentLocation)
        {
            (currentLocation, since, scenesPlayedInLocation, diamondsReceived, isFinishEventSent) = (next, Time.Now, 0, 0, false);
            AnalyticsDataItems.Bought.Clear();
            AnalyticsDataItems.Used_ReceptionCustomization.Clear();
            AnalyticsDataSpentDiamonds.SetZeroDiamonds();
        }
        else if (to != previousScene) scenesPlayedInLocation++;
        previousScene = to;
    }

    /// <summary>
    /// Logs the end of a visit, each time that it is called. A completed game isn't logged if it was entered from a floor and is no place
    /// of its own, such as a feast's. It is logged if it only ends in such a scene, as a fitting ends in the photo room.
    /// </summary>
    public static void SendEvent(ExitType exit)
    {
        if (exit == ExitType.COMPLETED && (currentLocation == LocationsData.None || LocationsData.IsFloor(previousScene))) return;
        isFinishEventSent |= exit != ExitType.RAGE_QUIT;
        if (exit == ExitType.COMPLETED) scenesPlayedInLocation++;
        AnalyticsManager.Log("c_gp_Finish_location", new Dictionary<string, object>
        {
            ["location_name"] = currentLocation,
            ["count_finish_location"] = AnalyticsBase.GetLocationCount(currentLocation),
            ["time_in_location"] = (int)(Time.Now - since),
            ["type_exit"] = exit.ToString(),
            ["count_scene"] = scenesPlayedInLocation,
            ["received_crystals"] = exit == ExitType.COMPLETED ? diamondsReceived : 0,
            ["spent_crystals"] = AnalyticsDataSpentDiamonds.GetDiamonds(),
            ["spent_name"] = AnalyticsDataItems.Bought.GetItemsString(),
            ["used_items"] = AnalyticsDataItems.Used_ReceptionCustomization.GetItemsString(),
        });
    }
}

/// <summary>
/// Logs that a place is left before its end, when the button on the same node is pressed. Add it after what the button does: a press that
/// only asks whether to leave isn't logged.
/// </summary>
public sealed class AnalyticsButtonSentEventFinishLocation : Component
{
    protected override void OnEnable() => Node.Require<Button>().Clicked += Send;

    protected override void OnDisable() => Node.Require<Button>().Clicked -= Send;

    static void Send()
    {
        if (SceneLoaderBase.IsLoadingLevel() && LocationsData.TryGetLocation(SceneLoader.GetCurrentScene()) != null)
            AnalyticsFinishLocation.SendEvent(ExitType.EXIT);
    }
}
