/*
 * Change runs at each loaded scene: it closes the count of the floor that was left and starts a
 * new one if the next scene is a floor. A routine that isn't null marks a running count, and since
 * holds its beginning.
 */
namespace Common.Services;

/// <summary>
/// Logs the time on a floor: every minute, and the rest when the player leaves. 150 seconds are logged as (60, 60), (60, 120), (30, 150).
/// </summary>
static class AnalitycsReceptionFloorTime
{
    const int timeSentEvent = 60;

    static Routine? minutes;
    static double since;

    public static void Prepare() => SceneLoader.OnSceneLoaded += Change;

    static void Change(Scenes from, Scenes to)
    {
        if (minutes != null)
        {
            minutes.Stop();
            minutes = null;
            var all = (int)(Time.Now - since);
            Send(all % timeSentEvent, all);
        }
        if (!LocationsData.IsFloor(to)) return;
        since = Time.Now;
        minutes = CoroutineHandler.Start(Count());
    }

    static IEnumerator Count()
    {
        for (var all = timeSentEvent; ; all += timeSentEvent)
        {
            // Waiting for a moment reckoned from since, not for another 60 seconds, keeps late
            // frames from adding up.
            yield return Wait.Until(() => Time.Now >= since + all);
            Send(timeSentEvent, all);
        }
    }

    static void Send(int current, int all) =>
        AnalyticsManager.Log("c_gp_Start_ReceptionFloor",
        new Dictionary<string, object> { ["current_time"] = current, ["all_time"] = all });
}
