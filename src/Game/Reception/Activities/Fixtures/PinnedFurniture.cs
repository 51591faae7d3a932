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

    /// <summary>
    /// Whether the finger is on the furniture itself. What is seen beside it, or through it, keeps its own taps. The shape is only traced
    /// when somebody taps there.
    /// </summary>
    bool IsTouched => (shape ??= furniture.Add(new PolygonCollider { Enabled = false })).Contains(HitChecker.Finger);

    public override int HitIndexTap => IsTouched ? 0 : Last;

    public override void Action(ActivityTaker? taker)
    {
        if (!IsTouched) return; // the wall behind, where nothing else answers
        AudioController.PlaySound("tap");
        pin.AnswerForPlace();
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);
}
