using Common.Characters.Fitting;
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Pool.Swimsuits;

namespace Walks;

/// <summary>How a child moves about on the floors.</summary>
public sealed partial class Child
{
    const int MostTries = 4;

    /// <summary>The way from a doll's feet to the place where a finger takes it.</summary>
    static readonly Vector2 body = new(0, 1.3f);

    static Camera View => Camera.Main!;

    /// <summary>Goes from the first pictures through the menu to the salon, and takes the present of the day on the way.</summary>
    public void ComeIn()
    {
        Await(() => World.Scene?.Name == nameof(Scenes.MainMenu) && !IsScreenCovered, "main menu", seconds: 60);
        Tap("Play");
        Await(() => World.Scene!.Name != nameof(Scenes.MainMenu) && !IsScreenCovered, "way into the game");
        if (World.Scene!.Name == nameof(Scenes.DailyReward))
        {
            Tap("FreeReward");
            Tap("Home");
        }
        AwaitScene(Scenes.ReceptionFloor_1);
        Wait(1);
    }

    /// <summary>Rides to another floor with the elevator.</summary>
    public void RideTo(Scenes floor)
    {
        if (World.Scene!.Name == floor.ToString()) return;
        var button = $"Floor {SceneFloors.All.ToList().IndexOf(floor) + 1}";
        if (Root.Find(button) is not { IsLive: true }) Tap("Elevator button");
        Tap(button);
        AwaitScene(floor);
        Wait(3); // the doll needs this long to step out
        if (floor == Scenes.ReceptionFloor_3) PutOnSwimsuit();
    }

    /// <summary>Chooses a swimsuit, without which no doll gets to the pool.</summary>
    void PutOnSwimsuit()
    {
        EquipSwimsuitController? wardrobe = null;
        Await(() => (wardrobe = Find<EquipSwimsuitController>(one => one.targetDollSkinIndex >= 0)) != null, "wardrobe");
        Tap(wardrobe!._itemsHolder.GetBelow<SkinItemButton>()!.Node);
        Tap("Wear it");
        Wait(3);
    }

    /// <summary>
    /// Carries the nearest doll to the place where a game begins, until the way into it opens. Some games begin at any of several places side
    /// by side, such as the starting blocks.
    /// </summary>
    /// <param name="game">In a room with several games: the one that is meant.</param>
    public void BringDollTo(CabinetType cabinet, CabinetType game = CabinetType.NONE)
    {
        bool Leads(ActivityTaker place) => place.CabinetType == cabinet && PlaceKinds.Find(place.TakerType) is { IsEntry: true }
            && (game == CabinetType.NONE || place is Place { Game: var own } && own == game);
        var entry = Find<ActivityTaker>(Leads) ?? throw new StuckException($"nothing on this floor leads to {cabinet}");
        for (var tries = 0; tries < MostTries; tries++)
        {
            Carry(DollNear(entry.Node.WorldPosition.X), entry.Node);
            for (var end = Time.Now + 2; Time.Now < end; host.Step())
                if (Find<ActivityTaker>(place => place.CurrentActivity != null && Leads(place)) != null) return;
        }
        throw new StuckException($"no doll could be brought to {cabinet}");
    }

    PersonageController DollNear(float x)
    {
        PersonageController? nearest = null;
        Await(() => (nearest = Root.AllBelow<PersonageController>(inactiveToo: false).Where(doll => !doll.IsOnDialog)
            .MinBy(doll => MathF.Abs(doll.Node.WorldPosition.X - x))) != null, "doll on the floor");
        return nearest!;
    }

    /// <summary>
    /// Moves the view to the doll, takes it to the edge of the screen, where the floor moves along, and puts it down when the place is in
    /// sight.
    /// </summary>
    void Carry(PersonageController doll, Node to)
    {
        LookAt(doll.Node);
        Begin($"carrying a doll to {to.Name}");
        host.Press(View.ToScreen(doll.Node.WorldPosition + body));
        for (var isMoving = true; isMoving && !IsWellInSight(to.WorldPosition.X);)
        {
            var before = View.Node.X;
            var edge = to.WorldPosition.X > before ? 0.95f : 0.05f;
            for (var time = 0f; time < 0.66f; time += host.FrameSeconds) Approach(new(edge * Screen.Width, Screen.Height / 2));
            isMoving = MathF.Abs(View.Node.X - before) > 0.01f; // at the end of the floor the view stands still
        }
        Vector2 Goal() => View.ToScreen(to.WorldPosition + body); // on the seat, not on the floor below it
        // The time is limited, because a real mouse can't reach a place outside of the screen.
        for (var time = 0f; time < 12 && Vector2.Distance(Pointer.Position, Goal()) > 2; time += host.FrameSeconds) Approach(Goal());
        host.Release(Goal());
    }

    /// <summary>Moves the finger towards a place, fast enough to cross the screen in half a second.</summary>
    void Approach(Vector2 goal)
    {
        var (way, step) = (goal - Pointer.Position, Screen.Width / 30f * (60 * host.FrameSeconds));
        host.Move(way.Length() <= step ? goal : Pointer.Position + way / way.Length() * step);
    }

    static bool IsWellInSight(float x) => MathF.Abs(x - View.Node.X) < View.HalfView.X * 0.7f;

    /// <summary>Moves the view to a thing by dragging the floor at its empty upper part.</summary>
    public void LookAt(Node thing)
    {
        for (var tries = 0; !IsWellInSight(thing.WorldPosition.X) && tries < 30; tries++)
        {
            var way = Math.Clamp((View.Node.X - thing.WorldPosition.X) / (2 * View.HalfView.X), -0.8f, 0.8f) * Screen.Width;
            var from = new Vector2(Screen.Width / 2f - way / 2, Screen.Height * (0.86f - 0.06f * (tries % 3))); // something may lie there
            host.Drag(from, from + new Vector2(way, 0), 0.4f).Run(0.5f);
        }
    }
}
