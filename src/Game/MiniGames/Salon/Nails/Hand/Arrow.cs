/*
 * Places one tappable arrow beyond each nail and reports the nail's ID when it is tapped. Each
 * arrow hangs under a node of its own, which holds the place and the turn, so the arrow itself
 * only has to bob.
 */
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Hand;

/// <summary>An arrow that points at a nail, bobs, and can be tapped.</summary>
sealed class Arrow : Component, IPointerDown
{
    const float MoveTime = 0.5f, OffsetByY = 0.5f;

    int id;

    public event Action<int>? tapOn;

    /// <summary>Adds an arrow for each nail, along its finger.</summary>
    public static List<Arrow> PointAt(HandAndNailController hand, Action<int> tapped) => [.. hand.listNails.Select(nail =>
    {
        var (place, turn) = (hand.Node.Parent!.Add("Arrow"), nail.Node.WorldRotation);
        (place.WorldPosition, place.Rotation) = (nail.Node.WorldPosition + new Vector2(0, 1.35f).Turned(turn), turn);
        var arrow = Art.Put(place, "arrow", order: 20).Node;
        arrow.Scale = new(0.7f);
        arrow.Add(new CircleCollider(1.4f));
        var made = arrow.Add(new Arrow { id = nail.ID });
        made.tapOn += tapped;
        return made;
    })];

    /// <summary>
    /// Moves in the frame of the turned parent, so the bob follows the finger's direction instead
    /// of the screen's vertical.
    /// </summary>
    protected override void OnStart() => Node.MoveLocalTo(new(0, OffsetByY), MoveTime).BackAndForth();

    public void OnPointerDown(PointerEvent e) => tapOn?.Invoke(id);
}
