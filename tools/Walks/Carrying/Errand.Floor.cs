using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Walks.Carrying;

/// <summary>Errands without a goal but the floor: a busy doll is lifted, one is put beside a place, and the room is pulled along.</summary>
public sealed partial class Errand
{
    /// <summary>The room between the furniture and the feet of a doll that is put beside it, in units.</summary>
    const float Gap = 1;

    /// <summary>How far beside a thing a swipe begins, in units.</summary>
    const float Closest = 0.3f, Farthest = 0.7f;

    /// <summary>The length and the slope of a swipe, in pixels on a screen that is 720 high, and its seconds.</summary>
    const float Length = 400, Slope = 60, SwipeSeconds = 0.3f;

    static bool IsEntry(ActivityTaker place) => PlaceKinds.Find(place.TakerType) is { IsEntry: true };

    /// <summary>True for a place on which a doll is busy for a while if it has wished for that.</summary>
    public static bool IsWishedFor(ActivityTaker place) =>
        place is { IsForAvatarUsed: true, WishTakerType: not WishTakerType.NONE, TakerType: not TakerType.POOL } && !IsEntry(place);

    /// <summary>True for furniture beside which a doll can stand: not for places in the water.</summary>
    public static bool HasFloorBeside(ActivityTaker place) =>
        place.TakerType is not (TakerType.POOL or TakerType.ELEVATOR) && PieceOf(place).Get<Sprite>() != null;

    /// <param name="index">The place's index in <see cref="Places"/>.</param>
    public Outcome LiftFromPlace(int index)
    {
        var place = Places[index];
        return Lift(NameOf(place), place.Node, () =>
        {
            place.ResetActivity(null);
            doll!.WishesController.SetWishedTaker(place);
            doll.ActivityComponent.IsCanBeSet(place);
            place.SetActivity(doll.ActivityComponent);
        });
    }

    /// <param name="index">The thing's index in <see cref="Things"/>.</param>
    public Outcome LiftWithThing(int index)
    {
        var thing = Things[index];
        return Lift(thing.Node.Name, thing.Node, () =>
        {
            LetWish(thing);
            doll!.WishesController.SetWishedActivity(thing); // one that has strolled into the next room has forgotten it
            if (doll.TakerComponent.IsCanUsed(thing)) doll.TakerComponent.SetActivity(thing);
        });
    }

    /// <summary>Lifts a doll that enjoys its wish. The wish must be paid, and the doll stand on the floor.</summary>
    Outcome Lift(string what, Node where, Action begin) => Play(From.Pastime, what, "the hand", () =>
    {
        LookAt(where.WorldPosition.X + Sway(View.HalfView.X * 0.35f));
        if (!ChooseDoll()) return "nobody is there";
        StrollAbout(where.WorldPosition, isFarAway: false);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        begin();
        host.Run(0.3f + whims.NextSingle());
        LookAt(doll!.Node.WorldPosition.X + Sway(View.HalfView.X * 0.35f));
        if (TakeDoll() is { } fault) return fault;
        host.Run(0.5f);
        hand.LetGo();
        return ResourceSystem.GetResource(ResourceType.Diamonds).Count > before ? null : "she wasn't paid";
    }, () => null, () => true);

    /// <summary>Puts a doll onto the floor beside a place: beside a seat the one that sat there, beside the way into a game any.</summary>
    /// <param name="index">The place's index in <see cref="Places"/>.</param>
    public Outcome PutBeside(int index)
    {
        var (place, wasPut) = (Places[index], false);
        return Play(From.Beside, "a doll", NameOf(place), () =>
        {
            LookAt(SpotOf(place).X + Sway(View.HalfView.X * 0.35f));
            if (!ChooseDoll()) return "nobody is there";
            place.ResetActivity(null);
            if (IsEntry(place)) StrollAbout(SpotOf(place), isFarAway: false);
            else place.SetActivity(doll!.ActivityComponent);
            host.Run(1);
            if (TakeDoll() is { } fault) return fault;
            if (Beside(place) is not { } spot) // it stands too close to others
            {
                hand.LetGo();
                return null;
            }
            hand.Carry(() => View.ToScreen(spot) + Pointer.Position - FeetOnScreen);
            lit = Scripts.hitChecker.Light.Place;
            hand.LetGo();
            wasPut = true;
            return null;
        }, () => wasPut && doll!.GetCurrentTaker() is { } taken && (IsEntry(taken) || PieceOf(taken) == PieceOf(place))
            ? $"is on {NameOf(taken)}, {Lit}" : null, () => true);
    }

    /// <summary>The nearest spot of the floor beside a place that is free of others; null if there is none close by.</summary>
    static Vector2? Beside(ActivityTaker place)
    {
        var (furniture, front) = (PieceOf(place).Require<Sprite>().WorldBounds, (place.NearActivityPosition ?? place.Node).WorldPosition.Y);
        var (left, right) = (Scripts.floorController.GetMinPersXPosition(), Scripts.floorController.GetMaxPersXPosition());
        Box[] others = [.. Places.Where(other => PieceOf(other) != PieceOf(place)).Select(other => other.Node.Require<Collider>().Bounds)];
        for (var way = Gap; way < 4 * Gap; way += Gap / 4)
            foreach (var x in (float[])[furniture.Min.X - way, furniture.Max.X + way])
                if (x > left && x < right && Array.TrueForAll(others, other => x < other.Min.X - Gap || x > other.Max.X + Gap))
                    return new(x, front);
        return null;
    }

    /// <summary>Pulls the room along with a flat swipe that begins close to a thing for which a doll wishes.</summary>
    /// <param name="index">The thing's index in <see cref="Things"/>.</param>
    public Outcome SwipeBeside(int index)
    {
        var thing = Things[index];
        return Play(From.Swipe, "the room", thing.Node.Name, () =>
        {
            LookAt(thing.Node.WorldPosition.X + Sway(View.HalfView.X * 0.35f));
            if (!ChooseDoll()) return "nobody is there";
            LetWish(thing);
            host.Run(2); // a finger also means the place where a doll was a moment ago
            if (Start(thing) is not { } start) return null; // it is surrounded by others
            var (before, pixels) = (View.Node.X, Screen.Height / 720f);
            var way = before > Scripts.floorController.Hall.World.Center.X ? 1 : -1; // away from the end of the floor
            host.Press(View.ToScreen(start)).Run(0.05f);
            if (Pointer.IsOnInterface) // a button lies there
            {
                hand.LetGo();
                return null;
            }
            var step = new Vector2(way * Length, Sway(Slope)) * pixels * host.FrameSeconds / SwipeSeconds;
            for (var time = 0f; time < SwipeSeconds; time += host.FrameSeconds) host.Move(Pointer.Position + step);
            var (taken, moved) = (Scripts.hitChecker.targetToDrag, MathF.Abs(View.Node.X - before) * PixelsPerUnit);
            hand.LetGo();
            return taken != null ? $"took {taken.Node.Name} instead" : moved < Length * pixels / 2 ? "the room stood still" : null;
        }, () => null, () => true);
    }

    /// <summary>A point close to a thing at which nothing else is touched.</summary>
    Vector2? Start(MovableActivity thing)
    {
        var area = thing.Collider!.Bounds;
        for (var i = 0; i < Tries; i++)
        {
            var (sin, cos) = MathF.SinCos(whims.NextSingle() * MathF.Tau);
            var point = area.Clamp(area.Center + new Vector2(cos, sin) * 9)
                + new Vector2(cos, sin) * (Closest + whims.NextSingle() * (Farthest - Closest));
            if (View.View.Contains(point) && Things.All(other => other.DistanceFrom(point) >= Closest)
                && Scripts.floorController.GetAllDolls().TrueForAll(other => other.ActivityComponent.DistanceFrom(point) >= Closest))
                return point;
        }
        return null;
    }
}
