/*
 * Runs one coroutine from Init that checks the client's dependencies, fetches and activates
 * values, and copies them into FBRemoteConfig. Only after that copy does it report the values and
 * raise OnRemoteLoadingDone. A check that fails with an error is tried once more; if the
 * dependencies are missing, it ends at once without report or event.
 */
using Metrics = Common.Services.AppMetrics.AnalyticsManager;

namespace Common.Services;

/// <summary>Fetches the switches once at each start on a phone, then starts the analytics.</summary>
public static class FBRController
{
    const float SecondsToRetry = 100;

    static SafeEvent<Action>? remoteLoadingDone;

    /// <summary>The events' names, which are sent as they stand here.</summary>
    enum FBRType { Received_remote, Received_remote_first_launch }

    /// <summary>The fetched values are active. Raised at most once in a run.</summary>
    public static event Action OnRemoteLoadingDone { add => remoteLoadingDone += value; remove => remoteLoadingDone -= value; }

    public static void Init() => CoroutineHandler.Start(Load());

    static IEnumerator Load()
    {
        // Left only from inside: by break when the check succeeds, by yield break when there is no
        // hope.
        for (var isFirstTry = true; ; isFirstTry = false)
        {
            var check = FBRemoteConfig.Client.CheckDependencies();
            yield return Wait.Until(() => check.IsCompleted);
            // A check can end in three ways: true goes on, false is final, and an error or a
            // cancellation leads to the second try.
            if (check is { IsCompletedSuccessfully: true, Result: true }) break;
            if (check.IsCompletedSuccessfully)
            {
                Log.Warning("The remote configuration can't work here: its dependencies are missing.");
                yield break;
            }
            FBRemoteConfig.DebugLogShow();
            Log.Warning($"The remote configuration could not check its dependencies: {check.Exception?.InnerException?.Message}");
            // After the second error the values at hand are still reported, but
            // OnRemoteLoadingDone is not raised.
            if (!isFirstTry)
            {
                ReportReceived();
                yield break;
            }
            yield return Wait.Seconds(SecondsToRetry);
        }
        yield return Fetch();
        foreach (var (name, value) in FBRemoteConfig.Client.Values) OvraDebug.Game.Log($"{name} {value}");
        // Must come before the event, so that its subscribers already read the new switches.
        FBRemoteConfig.RefreshRemoteConfig(FBRemoteConfig.Client.Values);
        ReportReceived();
        FBRemoteConfig.DebugLogShow();
        remoteLoadingDone.Invoke();
    }

    /// <summary>Fetches and activates the values. If that fails, those of an earlier start stay active.</summary>
    static IEnumerator Fetch()
    {
        OvraDebug.Game.Log("FBRemote: IMMEDIATE REFRESH INTERVAL = 0.");
        var fetch = FBRemoteConfig.Client.Fetch();
        yield return Wait.Until(() => fetch.IsCompleted);
        // A fetch may also end with false and no exception, hence the "failed". Activation follows
        // in either case.
        if (fetch is not { IsCompletedSuccessfully: true, Result: true })
            Log.Warning($"FetchComplete was unsuccessful\nLastFetchStatus: {fetch.Exception?.InnerException?.Message ?? "failed"}");
        var activation = FBRemoteConfig.Client.Activate();
        yield return Wait.Until(() => activation.IsCompleted);
    }

    /// <summary>
    /// The lambda names object as its return type because the values are strings and the dictionary
    /// would otherwise be one of strings.
    /// </summary>
    static void ReportReceived() => Metrics.ReportEvent(
        (Metrics.SessionCount == 1 ? FBRType.Received_remote_first_launch : FBRType.Received_remote).ToString(),
        FBRemoteConfig.Client.Values.ToDictionary(pair => pair.Key, object (pair) => pair.Value));
}
