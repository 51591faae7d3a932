namespace Game.Reception.Dolls;

/// <summary>
/// The part of the walking that gets a doll past furniture: it goes aside before it would be hidden, walks along a piece instead of
/// through it, and doesn't turn round before it is seen again.
/// </summary>
public sealed partial class PersonageMovementController
{
    /// <summary>The distance that feet keep from the foot of furniture, and the seconds in which a doll turns along it.</summary>
    const float Toe = 0.05f, Approach = 0.3f;

    /// <summary>The distances from the edge of furniture at which a doll goes aside so as not to vanish behind it, and may turn round.</summary>
    const float NextStep = 0.2f, Clear = 0.4f;

    /// <summary>The place to which the doll has gone aside last, and the time that it has for that.</summary>
    Vector2 detour;
    double detourEnd;

    /// <summary>
    /// The way aside that the doll takes before it would be hidden: 1 to the back, -1 to the front, or 0. Whoever has taken one goes on from
    /// there, so that nobody walks on the spot.
    /// </summary>
    int WayAside()
    {
        var place = Node.WorldPosition;
        if (Time.Now >= detourEnd)
        {
            if (detourEnd > setOut && MathF.Abs(detour.X - place.X) < Before || HeightAhead() is not { } y) return 0;
            (detour, detourEnd) = (place with { Y = y }, Time.Now + Approach + MathF.Abs(y - place.Y) / Speed);
        }
        return MathF.Abs(detour.Y - place.Y) > Toe ? MathF.Sign(detour.Y - place.Y) : 0;
    }

    /// <summary>
    /// The height at which the doll gets past a basin, or past furniture that would hide its hands and face with the next step, if it must go
    /// there first.
    /// </summary>
    float? HeightAhead()
    {
        var place = Node.WorldPosition;
        if (Places is not { } places || places.HidesHands(place)) return null;
        var (front, back) = places.Lane(place);
        front = MathF.Max(front + Toe, Bounds.Min.Y);
        var edge = MathF.Min(Edge(0), Edge(Before));
        return edge < place.Y - Toe ? MathF.Max(edge, front)
            : places.NearestInSight(place + new Vector2(Direction * NextStep, 0), front, MathF.Min(back - Toe, edge));

        float Edge(float ahead) => Clamp(new(place.X + Direction * ahead, Bounds.Max.Y)).Y;
    }

    /// <summary>Lets a doll that would go through furniture beside it walk on along it instead.</summary>
    void WalkAlongFurniture()
    {
        if (Places?.Lane(Node.WorldPosition) is not var (front, back)) return;
        var y = Node.WorldPosition.Y;
        var deep = Math.Clamp(desiredVelocity.Y, MathF.Min(0, front + Toe - y) / Approach, MathF.Max(0, back - Toe - y) / Approach);
        if (deep == desiredVelocity.Y) return;
        var pace = MathF.Min(Speed, desiredVelocity.Length());
        desiredVelocity = new(Direction * MathF.Sqrt(MathF.Max(0, pace * pace - deep * deep)), deep);
    }

    /// <summary>
    /// Lets a doll that furniture hides walk on the same way until it is seen, to somebody else, or to the end of the floor: whoever turns
    /// round there stays hidden.
    /// </summary>
    bool WalksIntoSight()
    {
        var place = Node.WorldPosition;
        if (Places is not { } places || !(places.HidesHands(place) || places.HidesHands(place - new Vector2(Direction * Clear, 0)))
            || Others.Any(other => MathF.Abs(other.Way.X) < Apart)) return false;
        var ahead = Clamp(place + new Vector2(Direction * HomeReach, 0));
        if ((ahead.X - place.X) * Direction < Arrival) return false;
        if ((pointToMove.X - place.X) * Direction < Arrival) pointToMove = ahead;
        return true;
    }
}
