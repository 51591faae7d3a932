using Game.Reception.Activities.Items;
using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>
/// The part of the walking that keeps a doll clear of others: it chooses ways that lead past nobody, or waits; it follows others at a
/// distance, or makes a bow around them, masters and what would hide it; and if it has bumped into somebody, it steps aside or turns round.
/// </summary>
public sealed partial class PersonageMovementController
{
    /// <summary>
    /// The distances at which a walking doll looks ahead: for others, for furniture that would hide it, and for masters or before it chooses a
    /// way.
    /// </summary>
    const float Ahead = 3, Before = 1.5f, Foresight = 6;

    /// <summary>
    /// The distances at which dolls hide nothing of each other: side by side, and one behind the other; and the room in which they pass.
    /// </summary>
    const float Apart = 1.5f, Deep = 2.2f, Enough = 1;

    /// <summary>
    /// The steepness with which a doll leaves its way to pass something, and the distance before the end of the bow at which it begins to
    /// straighten.
    /// </summary>
    const float Bow = 0.6f, Gentle = 0.3f;

    /// <summary>The number of ways from which a doll chooses, and how often it waits for a free one.</summary>
    const int Ways = 6, Waits = 2;

    /// <summary>A doll that gets no further than this distance in this time turns round.</summary>
    const float Progress = 0.5f, Patience = 2;

    const float SideStep = 0.1f, FastestSideStep = 1.6f;

    /// <summary>The things and dolls into which the doll bumps at the moment.</summary>
    readonly List<Node> obstacles = [];

    /// <summary>The doll for which this one has stood still last, where nobody can pass. If that was in vain, it turns round.</summary>
    PersonageMovementController? waitedFor;

    Vector2 passed;
    float stuck;
    int waits;

    bool IsWalking => IsMoving && pause <= 0;

    /// <summary>The other dolls on the floor, with their offset from this one's feet.</summary>
    IEnumerable<(PersonageMovementController Doll, Vector2 Way)> Others =>
        from doll in ScriptsController.Instance?.floorController.dolls ?? []
        where doll != Doll && doll.Node.IsLive
        select (doll.MovementController, doll.Node.WorldPosition - Node.WorldPosition);

    /// <summary>Chooses a far place. The way there leads past nobody, if one of several drawn places allows that.</summary>
    Vector2 NextPlace()
    {
        var place = Draw();
        for (var i = 1; i < Ways && (LeadsPastOthers(place) || IsTooFar(place)); i++) place = Draw();
        return place;

        Vector2 Draw() => Places?.Find(FarPlace, Node) ?? FarPlace();
    }

    /// <summary>True for a place where the doll couldn't take what it wishes for.</summary>
    bool IsTooFar(Vector2 place) =>
        Doll.WishesController.ActivityObject is ItemActivity { Kind.Use.IsRefusedAt: { } isRefused } && isRefused(place);

    bool LeadsPastOthers(Vector2 target)
    {
        var way = target.X - Node.WorldPosition.X;
        var end = MathF.Min(Foresight, MathF.Abs(way) + Apart);
        return Others.Any(other => other.Way.X * MathF.Sign(way) is var far && far > 0 && far < end);
    }

    /// <summary>
    /// True if the doll should walk a little later rather than through others. It doesn't wait where it is in the way itself.
    /// </summary>
    bool WaitsBefore(Vector2 target)
    {
        var isBetter = waits < Waits && LeadsPastOthers(target) && Stroll.Contains(Node.WorldPosition) && !IsInTheWay;
        waits = isBetter ? waits + 1 : 0;
        return isBetter;
    }

    /// <summary>True if somebody else stands at the doll's goal when it has nearly arrived.</summary>
    bool IsForestalled => MathF.Abs(pointToMove.X - Node.WorldPosition.X) < Apart && Places?.IsFree(pointToMove, Node) == false;

    /// <summary>
    /// Lets the doll follow others at a distance, and make a bow around those who come or stand, and around what would hide it.
    /// </summary>
    void KeepClear()
    {
        var (pace, aside, nearest) = (Speed, 0f, Foresight);
        foreach (var (other, way) in Others)
        {
            var far = way.X * Direction;
            if (far < 0 || far > Ahead || MathF.Abs(way.Y) > Deep) continue;
            if (other.IsWalking && other.Direction == Direction) pace = MathF.Min(pace, other.Speed * (0.3f + 0.7f * far / Apart));
            else if (far < Apart + 0.2f && IsNarrow)
            {
                var turns = waitedFor == other || (IsInTheWay && !HasJustSetOut);
                waitedFor = turns ? null : other;
                if (turns) TurnRound();
                else Stand();
                return;
            }
            else if (far < nearest) GoAround(way, isInFront: IsBehind(other.Node));
        }
        var step = aside == 0 ? WayAside() : 0;
        foreach (var master in ScriptsController.Instance?.floorController.GetAllMasters() ?? [])
        {
            var way = master.Node.WorldPosition - Node.WorldPosition;
            if (master.Node.IsLive && way.X * Direction is var far && far >= 0 && far < nearest && MathF.Abs(way.Y) < Deep)
                GoAround(way, isInFront: HasRoomInFrontOf(master.Node));
        }
        if (step != 0) desiredVelocity = new(0, step * pace);
        else
        {
            // the goal itself is in sight
            if (aside == 0 && MathF.Abs(pointToMove.X - Node.WorldPosition.X) > Before)
                aside = Places?.WayPast(Node.WorldPosition + new Vector2(Direction * Before, 0), Bounds.Min.Y) ?? 0;
            desiredVelocity = pace * Vector2.Lerp(desiredVelocity / Speed, new(Direction, MathF.Sign(aside) * Bow), MathF.Abs(aside));
        }
        if (MathF.Abs(pace - Doll.AnimationController.Pace) > 0.05f) Doll.AnimationController.Pace = pace;

        void GoAround(Vector2 way, bool isInFront) =>
            (aside, nearest) = (MathF.Min(1, (Deep - MathF.Abs(way.Y)) / Gentle) * (isInFront ? -1 : 1), MathF.Abs(way.X));
    }

    /// <summary>True if the doll should pass somebody in front: there is more room there, or enough on both sides and it is there.</summary>
    bool HasRoomInFrontOf(Node other)
    {
        var (place, y) = (other.WorldPosition, other.WorldPosition.Y);
        var (front, back) = Places?.Lane(place) ?? (Bounds.Min.Y, Bounds.Max.Y);
        var (before, behind) = (y - MathF.Max(front, Bounds.Min.Y), MathF.Min(back, Bounds.Max.Y) - y);
        return MathF.Min(before, behind) > Enough ? IsBehind(other) : before > behind;
    }

    /// <summary>True where the floor is so narrow that nobody can pass another doll, such as before the pool.</summary>
    bool IsNarrow => Clamp(Node.WorldPosition with { Y = Bounds.Max.Y }).Y - Bounds.Min.Y < 1;

    void TurnRound() => SetOut(Clamp(Stroll.Clamp(new(Node.WorldPosition.X - Direction * HomeReach, pointToMove.Y))));

    /// <summary>True if the doll has bumped into another one and can't get past.</summary>
    bool IsStuck()
    {
        stuck += Time.PhysicsStep;
        if (Vector2.Distance(passed, Node.WorldPosition) > Progress) (passed, stuck) = (Node.WorldPosition, 0);
        if (stuck < Patience || isMovingToPoint) return false;
        stuck = 0;
        return true;
    }

    /// <summary>
    /// Lets the doll give way to what it has bumped into: the one that stands further back passes behind, the other one in front.
    /// </summary>
    void StepAside()
    {
        foreach (var obstacle in obstacles)
        {
            var step = IsBehind(obstacle) ? -SideStep : SideStep;
            desiredVelocity.Y = Math.Clamp(desiredVelocity.Y + step, -FastestSideStep, FastestSideStep);
        }
    }

    /// <summary>True if the obstacle is behind the doll. Of two at the same height, the one on the right counts as behind.</summary>
    bool IsBehind(Node obstacle)
    {
        var higher = obstacle.WorldPosition.Y - Node.WorldPosition.Y;
        return MathF.Abs(higher) > 0.01f ? higher > 0 : obstacle.WorldPosition.X > Node.WorldPosition.X;
    }

    void ICollisionEnter.OnCollisionEnter(Collider other) => obstacles.Add(other.Node);

    void ICollisionExit.OnCollisionExit(Collider other) => obstacles.Remove(other.Node);
}
