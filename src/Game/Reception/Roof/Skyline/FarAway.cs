namespace Game.Reception.Roof.Skyline;

/// <summary>Moves its node along with the view, so that the node seems far away.</summary>
/// <param name="nearness">0 for the sky, which always stays in the same place on the screen; 1 for what stands on the terrace.</param>
/// <param name="repeat">The width in units after which the node's pictures repeat themselves; 0 if they don't.</param>
sealed class FarAway(float nearness, float repeat = 0) : Component
{
    protected override void OnStart() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var view = camera.Node.WorldPosition.X;
        var shift = view * nearness;
        Node.X = view - (repeat > 0 ? shift - MathF.Floor(shift / repeat) * repeat : shift);
    }
}
