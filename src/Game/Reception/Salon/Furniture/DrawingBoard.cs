using Game.Reception.Activities.Items;

namespace Game.Reception.Salon.Furniture;

/// <summary>A board or a mirror on which the player draws. All lines fade together, some time after the last one.</summary>
public sealed class DrawingBoard : Component
{
    const float Width = 0.1f, Fading = 0.5f;

    /// <summary>The seconds for which a drawing stays, so that a child can fetch somebody to look at it.</summary>
    const float Stays = 30;

    readonly List<Trail> lines = [];
    Trail? thisTrail;
    Routine? erasing;

    /// <summary>The tool that draws: chalk for a board, a lipstick for a mirror.</summary>
    public required ItemActivity Tool { get; init; }

    /// <summary>The point of the tool that draws, in the tool's own units.</summary>
    public required Vector2 WritingEnd { get; init; }

    public required Color Color { get; init; }

    /// <summary>The surface on which lines can be drawn; they end at its edge.</summary>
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
        thisTrail = Area.Node.Add("Line", Area.Node.FromWorld(Tip))
            .Add(new Trail { Width = Width, Tint = Color, SortingOrder = SortingOrder, Mask = Area });
        lines.Add(thisTrail);
    }

    Vector2 Tip => Tool.Node.PointToWorld(WritingEnd);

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
