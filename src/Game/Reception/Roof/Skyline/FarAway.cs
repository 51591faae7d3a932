namespace Game.Reception.Roof.Skyline;

/// <summary>Moves along with the view, so that it seems far away.</summary>
/// <param name="nearness">0 for the sky, which always stays in the same place on the screen; 1 for what stands on the terrace.</param>
/// <param name="repeat">After how many units it looks the same again, if it does.</param>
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
