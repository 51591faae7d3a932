namespace Common.Services;

/// <summary>Checks whether the events' library can work on this phone.</summary>
public static class CloudInit
{
    public static bool IsCloudReady { get; private set; }

    /// <summary>Starts the check at the start of the game; the answer comes a little later.</summary>
    internal static void InitializeCloud() => Phone.OnBegan += () => CoroutineHandler.Start(Check());

    static IEnumerator Check()
    {
        var check = FBRemoteConfig.Client.CheckDependencies();
        yield return Wait.Until(() => check.IsCompleted);
        IsCloudReady = check is { IsCompletedSuccessfully: true, Result: true };
    }
}
