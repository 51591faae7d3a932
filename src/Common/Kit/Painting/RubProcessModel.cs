namespace Common.Kit.Painting;

public enum RubKind { Clean, Uncover }

/// <summary>
/// Rubbing, scratching, wiping or brushing, with the bare finger or with a tool. The process fills as more of a surface is cleaned, or as
/// another picture comes out.
/// </summary>
/// <param name="surfaces">The surfaces, all of which have to be finished, in any order.</param>
/// <param name="radius">The radius of the finger or tool, in pixels of the art.</param>
public sealed class RubProcessModel(IReadOnlyList<PaintingTexture> surfaces, RubKind kind, float radius, string? sound = null)
    : FillProcess(1)
{
    public RubProcessModel(PaintingTexture surface, RubKind kind, float radius, string? sound = null)
        : this([surface], kind, radius, sound) { }

    bool isRubbing, isListening;

    public IReadOnlyList<PaintingTexture> Surfaces => surfaces;
    public RubKind Kind => kind;

    /// <summary>The first surface that isn't finished.</summary>
    public PaintingTexture Surface => surfaces.FirstOrDefault(one => !one.IsFinished) ?? surfaces[0];

    /// <summary>The tool that rubs while it is held; null for the bare finger.</summary>
    public Sponge? Tool { get; init; }

    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartPathHint(() =>
    {
        var surface = Surface;
        var middle = (at ?? surface.Node).WorldPosition;
        var reach = surface.Node.WorldScale.X * surface.Surface.Picture.Size.X / 350;
        var start = Tool == null ? Array.Empty<Vector2>() : [Tool.Node.WorldPosition - Tool.Grip];
        return [.. start, middle + new Vector2(-reach, reach / 2), middle + new Vector2(reach, reach / 4),
            middle + new Vector2(-reach, -reach / 4), middle + new Vector2(reach, -reach / 2)];
    }, 2);

    protected override void Listen(bool listen)
    {
        isListening = listen;
        if (!listen) Rest();
    }

    protected override void OnUpdate()
    {
        if (!isListening || Camera.Main is not { } camera) return;
        if (!(Tool?.IsHeld ?? (Pointer.IsDown && !Pointer.IsOnInterface)))
        {
            Rest();
            return;
        }
        if (!isRubbing) Begin();
        isRubbing = true;
        Rub(Tool?.Node.WorldPosition ?? camera.ToWorld(Pointer.Position));
    }

    void Rub(Vector2 at)
    {
        foreach (var surface in surfaces)
        {
            surface.Radius = radius;
            if (kind == RubKind.Clean) surface.ChangeTextureForCleaning(at);
            else surface.ChangeTextureForPainting(at);
        }
        var done = surfaces.Average(surface => surface.Progress);
        if (done <= Percent) return;
        if (sound != null) AudioController.PlayUnlessPlaying(sound);
        GoOn(done - Percent);
    }

    void Rest()
    {
        if (!isRubbing) return;
        isRubbing = false;
        foreach (var surface in surfaces) surface.EndStroke();
        if (sound != null) AudioController.StopSound(sound, StreamGroup.FX);
        LetGo();
    }
}
