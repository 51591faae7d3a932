using Game.Reception.Activities.Items;

namespace Game.Reception.Activities.Fixtures;

/// <summary>A board or a mirror on which the player draws. All lines fade together, some time after the last one.</summary>
public sealed class DrawingBoard : Component
{
    const float Width = 0.1f, Stays = 5, Fading = 0.5f;

    readonly List<Trail> lines = [];
    Trail? thisTrail;
    Routine? erasing;

    /// <summary>Chalk for a board, a lipstick for a mirror.</summary>
    public required ItemActivity Tool { get; init; }

    public required Color Color { get; init; }

    /// <summary>Lines end at its edge.</summary>
    public required Mask Area { get; init; }

    public required int SortingOrder { get; init; }

    protected override void OnEnable()
    {
        Tool.OnMoveStart += StartLine;
        Tool.OnMoveEnd += EndLine;
    }

    protected override void OnDisable()
    {
        Tool.OnMoveStart -= StartLine;
        Tool.OnMoveEnd -= EndLine;
    }

    void StartLine()
    {
        erasing?.Stop();
        foreach (var line in lines) line.Tint = Color;
        thisTrail = Area.Node.Add("Line", Area.Node.FromWorld(Tip)).Add(new Trail { Width = Width, Tint = Color, SortingOrder = SortingOrder, Mask = Area, MaskMode = MaskMode.Inside });
        lines.Add(thisTrail);
    }

    /// <summary>The lower left end of what is held.</summary>
    Vector2 Tip => Tool.MainSprite is { } sprite ? sprite.WorldBounds.Center + new Vector2(-0.22f, -0.22f) * sprite.WorldBounds.Width / 1.4f : Tool.Node.WorldPosition;

    protected override void OnLateUpdate() => _ = thisTrail?.Node.WorldPosition = Tip;

    void EndLine()
    {
        thisTrail = null;
        erasing = Run(Erase());
    }

    IEnumerator Erase()
    {
        yield return Wait.Seconds(Stays - Fading);
        foreach (var line in lines) line.FadeTo(0, Fading);
        yield return Wait.Seconds(Fading);
        foreach (var line in lines) line.Node.Destroy();
        lines.Clear();
    }
}
