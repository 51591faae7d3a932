/*
 * Follows the player from place to place and logs one start and at most one finish for each visit.
 * Prepare hooks it to scene changes, quitting and the diamond count. Enter decides whether a new
 * scene belongs to the same visit or closes the old one and opens the next. SendEvent writes the
 * finish from the shared fields, and isOver keeps a second call from writing another.
 */
using Game.Economy;

namespace Game.Services;

public enum ExitType { COMPLETED = 1, EXIT = 2, RAGE_QUIT = 3 }

/// <summary>Notes each visit of a mini-game or another place: that it began, and how it ended, once.</summary>
public static class AnalyticsFinishLocation
{
    static readonly Dictionary<string, int> visits = [];
    static string? location, lastLocation;
    static double since;
    static int scenesPlayed, diamondsReceived;
    static bool isOver;

    static AnalyticsFinishLocation() => World.RunEnded += () =>
    {
        visits.Clear();
        location = lastLocation = null;
    };

    /// <summary>Once for the whole game, before its first scene.</summary>
    public static void Prepare()
    {
        SceneLoader.OnSceneLoaded += Enter;
        ApplicationEventAgent.OnQuit += () => SendEvent(ExitType.RAGE_QUIT);
        // Only gains are added: from 10 to 15 counts 5, from 15 to 12 counts 0.
        ResourceSystem.GetResource(ResourceType.Diamonds).OnCountUpdate += (before, now) => diamondsReceived += Math.Max(0, now - before);
    }

    static void Enter(Scenes from, Scenes to)
    {
        var next = LocationsData.TryGetLocation(to);
        if (next != null && next == location)
        {
            // Another scene of the same location goes on with the visit and counts as one more;
            // loading the same scene again doesn't.
            if (from != to) scenesPlayed++;
            return;
        }
        // Must come before the fields are set anew, since it reports the old visit from them. It
        // does nothing if that visit has already ended.
        SendEvent(ExitType.EXIT);
        (location, since, scenesPlayed, diamondsReceived, isOver) = (next, Time.Now, 0, 0, false);
        // Only after SendEvent, which still reads the old visit's spending.
        AnalyticsDataSpentDiamonds.SetZeroDiamonds();
        if (next == null) return;
        visits[next] = visits.GetValueOrDefault(next) + 1;
        AnalyticsManager.Log("c_gp_Start_location", new Dictionary<string, object>
        {
            ["location_name"] = next, ["count_start_location"] = visits[next],
            ["avatar_name"] = AnalyticsBase.GetAvatarNameBuy(), ["previous_location"] = lastLocation ?? "none",
        });
        // Set after the log, which names the place before. A scene without a location leaves it as
        // it is.
        lastLocation = next;
    }

    /// <summary>Only the first end of a visit counts.</summary>
    public static void SendEvent(ExitType exit)
    {
        if (location == null || isOver) return;
        isOver = true;
        if (exit == ExitType.COMPLETED) scenesPlayed++;
        AnalyticsManager.Log("c_gp_Finish_location", new Dictionary<string, object>
        {
            ["location_name"] = location, ["count_finish_location"] = visits[location], ["time_in_location"] = (int)(Time.Now - since),
            ["type_exit"] = exit.ToString(), ["count_scene"] = scenesPlayed,
            ["received_crystals"] = diamondsReceived, ["spent_crystals"] = AnalyticsDataSpentDiamonds.GetDiamonds(),
        });
    }
}
