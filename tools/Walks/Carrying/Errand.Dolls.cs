using Common.Characters.Fitting;
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Pool.Swimsuits;

namespace Walks.Carrying;

/// <summary>Errands in which a doll is brought to a place.</summary>
public sealed partial class Errand
{
    /// <summary>
    /// The way from a doll's feet to its middle, and from those of a sitting doll to the part of the seat that shows below it.
    /// </summary>
    static readonly Vector2 middle = new(0, 1.5f), lap = new(0, 1.1f);

    PersonageController? doll;
    ChoiseDoll? card;

    /// <summary>The place that was lit when the hand let go.</summary>
    ActivityTaker? lit;

    /// <param name="index">The place's index in <see cref="Places"/>.</param>
    public Outcome BringDoll(From from, int index)
    {
        var place = Places[index];
        return Play(from, "a doll", NameOf(place), () =>
        {
            var fault = from == From.Row ? TakeFromRow(place) : TakeFrom(from, place);
            if (fault != null) return fault;
            hand.Carry(WayTo(place), () => Scripts.hitChecker.Light.Place is { } lit && !IsAsGood(lit, place));
            var isHeld = card != null || doll!.IsOnDraging;
            lit = Scripts.hitChecker.Light.Place;
            hand.LetGo();
            if (card != null) PutOnFloor();
            return isHeld ? null : "lost on the way";
        }, () => Arrival(place), () => PlaceKinds.Find(place.TakerType) is { IsEntry: true });
    }

    public static string NameOf(ActivityTaker place) => $"{PieceOf(place).Name} ({place.TakerType})";

    /// <summary>The node of the whole piece of furniture to which a place belongs: on a sofa, any seat will do.</summary>
    static Node PieceOf(ActivityTaker place) => place.Node.Parent is { } parent && parent.Get<Sprite>() != null ? parent : place.Node;

    static Vector2 SpotOf(ActivityTaker place) => place.InActivityPosition?.WorldPosition ?? place.Node.WorldPosition;

    string? TakeFrom(From from, ActivityTaker place)
    {
        var spot = SpotOf(place);
        LookAt(spot.X + Sway(View.HalfView.X * 0.35f));
        if (!ChooseDoll()) return "nobody is there";
        place.ResetActivity(null);
        if (from is From.Seat or From.Water) SitDown(spot, isInWater: from == From.Water);
        else StrollAbout(spot, from == From.FarAway);
        return TakeDoll();
    }

    /// <summary>Chooses a doll that has nothing to do, and no wish.</summary>
    bool ChooseDoll()
    {
        var dolls = Scripts.floorController.GetAllDolls().Where(one => !one.IsOnDialog && one.MovementController.IsCanMove).ToList();
        if (dolls.Count == 0) return false;
        doll = dolls[whims.Next(dolls.Count)];
        doll.KillAllMovements();
        if (doll.IsOnTaker) doll.ForceBreakCurrentTaker();
        doll.WishesController.StartRestartWish(false);
        return true;
    }

    string? TakeDoll() => Take(doll!.SkinsController.Doll, taken => taken == doll.ActivityComponent);

    /// <summary>Puts a doll on one of the nearest other places.</summary>
    void SitDown(Vector2 spot, bool isInWater)
    {
        bool MaySit(ActivityTaker seat) => seat is { CurrentActivity: null, TakerType: not TakerType.ELEVATOR }
            && seat.IsCanBeStanded(doll!.ActivityComponent) && FromSpot(seat) > 1.5f
            && (isInWater ? seat.TakerType is TakerType.POOL or TakerType.BATH : PlaceKinds.Find(seat.TakerType) is { IsEntry: false });
        float FromSpot(ActivityTaker seat) => MathF.Abs(SpotOf(seat).X - spot.X);
        var seats = Places.Where(MaySit).OrderBy(FromSpot).Take(4).ToList();
        var seat = seats[whims.Next(seats.Count)];
        seat.SetActivity(doll!.ActivityComponent);
        LookAt(SpotOf(seat).X);
        host.Run(2);
        var (here, half) = (doll.Node.WorldPosition.X, View.HalfView.X * 0.6f); // some dolls swim or walk about there
        LookAt(here + Math.Clamp((spot.X - here) / 2, -half, half));
    }

    void StrollAbout(Vector2 spot, bool isFarAway)
    {
        if (isFarAway)
        {
            var (left, right) = (Scripts.floorController.GetMinPersXPosition(), Scripts.floorController.GetMaxPersXPosition());
            var way = View.HalfView.X * (2 + 2 * whims.NextSingle()) * (whims.Next(2) == 0 ? -1 : 1);
            if (spot.X + way < left || spot.X + way > right) way = -way;
            LookAt(Math.Clamp(spot.X + way, left, right));
        }
        Vector2 Near()
        {
            var place = View.View.Min + new Vector2(View.HalfView.X * (1 + Sway(0.6f)), 0.8f + whims.NextSingle() * 3);
            return MathF.Abs(place.X - spot.X) > 1.5f ? place : place with { X = spot.X + (place.X < spot.X ? -2 : 2) };
        }
        doll!.MovementController.SetOnPosition(Scripts.freePlaces?.Find(Near, doll.Node) ?? Near());
        doll.StandIdle();
        doll.ActivateMoving(whims.NextSingle() * 2);
        host.Run(0.5f + whims.NextSingle() * 2);
    }

    string? TakeFromRow(ActivityTaker place)
    {
        place.ResetActivity(null);
        LookAt(SpotOf(place).X + Sway(View.HalfView.X * 0.35f));
        var roster = Scripts.dollListController;
        host.Tap(HeadlessHost.PlaceOf(roster.Panel.Button.Node)).Run(1.2f);
        if (!roster.Panel.IsShowPanel) return "the row did not open";
        var cards = roster.Dolls.Where(one => one.Node.IsLive && IsInSight(HeadlessHost.PlaceOf(one.Node))).ToList();
        if (cards.Count == 0) return "the row is empty";
        card = cards[whims.Next(cards.Count)];
        hand.Press(HeadlessHost.PlaceOf(card.Node));
        return null;
    }

    static bool IsInSight(Vector2 place) => place.X > 0.05f * Screen.Width && place.X < 0.95f * Screen.Width;

    /// <summary>Takes the doll of a card onto the floor. At the pool it chooses a swimsuit first.</summary>
    void PutOnFloor()
    {
        host.Run(0.2f);
        doll = Scripts.floorController.GetAllDolls().Find(one => one.GetSkinIndex() == card!.Index);
        if (floor != Scenes.ReceptionFloor_3 || doll == null) return;
        host.Run(2);
        if (Root.GetBelow<EquipSwimsuitController>(inactiveToo: false) is not { } wardrobe) return;
        host.Tap(HeadlessHost.PlaceOf(wardrobe._itemsHolder.GetBelow<SkinItemButton>()!.Node)).Run(0.5f);
        host.Tap(HeadlessHost.PlaceOf(wardrobe._completeButton.Node));
    }

    /// <summary>
    /// A function for the present goal of the finger. Some children put the finger on the chair, others the doll, and others let the feet
    /// stand in the ring.
    /// </summary>
    Func<Vector2> WayTo(ActivityTaker place)
    {
        var ring = place.InActivityPosition?.Find("Hint/Ring");
        var aim = whims.Next(ring == null ? 2 : 3);
        var target = aim == 2 ? ring!.WorldPosition : Middle(place);
        return () => View.ToScreen(target) + aim switch
        {
            0 => default,
            1 => (Pointer.Position - FeetOnScreen) / 2, // the doll hangs and swings below the finger
            _ => Pointer.Position - FeetOnScreen,
        };
    }

    Vector2 FeetOnScreen => card == null ? View.ToScreen(doll!.Node.WorldPosition) : Interface.PlaceOnScreen(card.Doll.Node);

    /// <summary>The middle of the visible part of a place; of a sofa, the part where the doll is to sit.</summary>
    static Vector2 Middle(ActivityTaker place)
    {
        var spot = SpotOf(place) + lap;
        if (PieceOf(place).Get<Sprite>() is not { } picture || Sight.Of(picture) is not { Length: > 0 } seen) return spot;
        return View.ToWorld(Sight.Nearest(seen, View.ToScreen(spot)));
    }

    string? Arrival(ActivityTaker place) =>
        doll == null ? "stayed in the row"
        : doll.GetCurrentTaker() is not { } taken ? $"stands beside it, {Lit}"
        : IsAsGood(taken, place) ? null : $"is on {NameOf(taken)}, {Lit}";

    string Lit => lit == null ? "nothing was lit" : $"{NameOf(lit)} was lit";

    /// <summary>
    /// Whether one place will do as well as another, as on a sofa, in the water, on a row of equal stools, and on the starting blocks, where
    /// the same race begins.
    /// </summary>
    static bool IsAsGood(ActivityTaker taken, ActivityTaker wanted) =>
        PieceOf(taken) == PieceOf(wanted) || (wanted.TakerType == TakerType.POOL && taken.CabinetType == CabinetType.POOL)
        || (NameOf(taken) == NameOf(wanted) && MathF.Abs(SpotOf(taken).X - SpotOf(wanted).X) < Neighbours)
        || (taken is Place { Game: not CabinetType.NONE } entry && entry.Game == (wanted as Place)?.Game);

    const float Neighbours = 2.5f;
}
