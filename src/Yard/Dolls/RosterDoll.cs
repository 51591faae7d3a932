/*
 * Follows one drag of a doll from grip to landing. OnDragStart notes where the doll is held,
 * OnDrag keeps that point under the pointer and tells the roster where the doll is, and OnDragEnd
 * lets the roster take it or else calls Drop. The roster is reached through Floor, so Floor.Roster
 * must be set before the first drag.
 */
namespace Yard.Dolls;

/// <summary>A doll that can be lifted and drops to the ground. If it is let go over the open row, it goes back into its card.</summary>
public sealed class RosterDoll : Component, IDragStart, IDrag, IDragEnd
{
    const float Ground = -2.4f, Front = -4.6f, Edge = 8.6f;

    Vector2 grip;

    public required RosterFloor Floor { get; init; }

    DollsSkinController Look => Node.Require<DollsSkinController>();
    PersonageAnimationController Moves => Node.Require<PersonageAnimationController>();

    protected override void OnCreate()
    {
        Node.Add(new BoxCollider { Size = new(3, 8), Offset = new(0, 4), IsTrigger = true });
        Drop();
    }

    public void OnDragStart(PointerEvent e)
    {
        // The distance from the doll's position to its "hold" point; taking it off the pointer's
        // place in OnDrag puts that point under the pointer.
        grip = Look.Doll.PointToWorld("hold") - Node.WorldPosition;
        Look.Doll.SortingOrder = 500;
        Moves.SetDragAnimation(PersonageDragDirection.STAY, 1);
        Floor.Roster.DragBack.Process(true);
    }

    public void OnDrag(PointerEvent e)
    {
        Node.WorldPosition = e.PlaceFor(Node) - grip;
        Floor.Roster.CarryOverRow(Look, Node.WorldPosition);
    }

    public void OnDragEnd(PointerEvent e)
    {
        Floor.Roster.DragBack.Process(false);
        if (!Floor.Roster.TryHidePersonInPanel(Look, Node.WorldPosition)) Drop();
    }

    void Drop()
    {
        // A doll let go at height 1 lands at -2.4, so it falls 3.4 units in about 0.41 seconds.
        var place = new Vector2(Math.Clamp(Node.X, -Edge, Edge), Math.Clamp(Node.Y, Front, Ground));
        var fall = MathF.Abs(Node.Y - place.Y);
        Node.MoveLocalTo(place, 0.1f + 0.09f * fall).With(Ease.InQuad).OnDone(() => Node.PunchScale(new Vector2(0.03f, -0.03f), 0.3f, 4));
        // Dolls further down get a higher order, from about 240 to 460, which stays below the 500
        // of a carried doll.
        Look.Doll.SortingOrder = (int)(-100 * place.Y);
        Moves.SetIdleAnimation(PersonagePosition.STAY, false, false);
    }
}
