using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// Lets a tap on the furniture at which a game begins count for the pin over it. It is gone with the mark of the game while somebody
/// plays.
/// </summary>
/// <param name="furniture">The node of the furniture's picture.</param>
/// <param name="outline">The corners of what is touched; none for the picture's own outline.</param>
sealed class PinnedFurniture(Node furniture, GamePin pin, Vector2[] outline) : StationaryActivity
{
    /// <summary>The lowest priority, below that of the floor.</summary>
    const int Last = -9;

    Collider? shape;

    public GamePin Pin => pin;

    /// <param name="on">The node that gets the touch area: the mark, or a part of the furniture that is seen in front of it.</param>
    /// <param name="mark">The <see cref="GameMark"/> of the game.</param>
    public static Node AddTo(Node on, Sprite furniture, Node mark, params Vector2[] outline)
    {
        var (touch, area) = (on.Add("Furniture"), furniture.Bounds);
        touch.WorldPosition = furniture.Node.WorldPosition;
        touch.Add(new BoxCollider(area.Width, area.Height) { Offset = area.Center, IsTrigger = true });
        touch.Add(new PinnedFurniture(furniture.Node, mark.GetBelow<GamePin>()!, outline));
        return touch;
    }

    public override int HitIndexTap => Covers(HitChecker.Finger) ? 0 : Last;

    /// <summary>
    /// Whether the furniture itself is at a place. What is seen beside it, or through it, keeps its own taps. The shape is only traced when
    /// somebody taps there.
    /// </summary>
    bool Covers(Vector2 place) => (shape ??= furniture.Add(new PolygonCollider(outline) { Enabled = false })).Contains(place);

    public override void Action(ActivityTaker? taker)
    {
        if (!Covers(ScriptsController.Instance!.hitChecker.startTapPosition)) return; // the wall behind, where nothing else answers
        AudioController.PlaySound("tap");
        pin.AnswerForPlace();
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);
}
