using Game.Reception.Activities.Items;
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>
/// A board or a mirror on which the player draws, right below the finger. All lines fade together, some time after the last one.
/// </summary>
public sealed class DrawingBoard : Component
{
    const float Width = 0.1f, Fading = 0.5f;

    /// <summary>The seconds for which a drawing stays, so that a child can fetch somebody to look at it.</summary>
    const float Stays = 30;

    readonly List<Trail> lines = [];
    Trail? thisTrail;
    Routine? erasing;

    /// <summary>The tool that draws, held by its tip: chalk for a board, a lipstick for a mirror.</summary>
    public required ItemActivity Tool { get; init; }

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
        thisTrail = Area.Node.Add("Line").Add(new Trail { Width = Width, Tint = Color, SortingOrder = SortingOrder, Mask = Area });
        thisTrail.SetPoints([ScriptsController.Instance!.hitChecker.PressedAt]);
        lines.Add(thisTrail);
    }

    protected override void OnLateUpdate() => _ = thisTrail?.Node.WorldPosition = HitChecker.Finger;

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
