using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// Lets a tap on the furniture at which a game begins count for the pin over it. It lies below the mark of the game, and is gone with it
/// while somebody plays.
/// </summary>
/// <param name="furniture">The node of the furniture's picture.</param>
sealed class PinnedFurniture(Node furniture, GamePin pin) : StationaryActivity
{
    /// <summary>The lowest priority, below that of the floor.</summary>
    const int Last = -9;

    Collider? shape;

    public override int HitIndexTap => Covers(HitChecker.Finger) ? 0 : Last;

    /// <summary>
    /// Whether the furniture itself is at a place. What is seen beside it, or through it, keeps its own taps. The shape is only traced when
    /// somebody taps there.
    /// </summary>
    bool Covers(Vector2 place) => (shape ??= furniture.Add(new PolygonCollider { Enabled = false })).Contains(place);

    public override void Action(ActivityTaker? taker)
    {
        if (!Covers(ScriptsController.Instance!.hitChecker.startTapPosition)) return; // the wall behind, where nothing else answers
        AudioController.PlaySound("tap");
        pin.AnswerForPlace();
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);
}
