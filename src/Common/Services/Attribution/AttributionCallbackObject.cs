namespace Common.Services;

/// <summary>
/// Reconnects the attribution whenever the game returns to the foreground, and runs its routines. It outlives all scenes.
/// </summary>
sealed class AttributionCallbackObject : Component
{
    protected override void OnEnable() => ApplicationEventAgent.OnPause += ConnectAgain;

    protected override void OnDisable() => ApplicationEventAgent.OnPause -= ConnectAgain;

    static void ConnectAgain(bool paused)
    {
        if (!paused && Phone.IsOn) AttributionProvider.Client.Connect();
    }
}
