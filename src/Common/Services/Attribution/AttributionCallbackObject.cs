namespace Common.Services;

/// <summary>
/// Connects the attribution again whenever the game comes back to the foreground, and carries its routines. It outlives all scenes.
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
