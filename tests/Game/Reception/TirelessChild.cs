using Common.Characters.Fitting;
using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Tests.Game.Reception;

/// <summary>Taps, drags and drops without end, sometimes meets a doll's wish, and checks that all dolls keep moving.</summary>
sealed class TirelessChild(HeadlessHost host, string floor)
{
    const float Frame = 0.1f, LongestStanding = 60, LongestSitting = 150;

    readonly Dictionary<PersonageController, (Vector2 Place, bool Sits, bool Uses, double Since)> still = [];

    /// <summary>Dolls that have done nothing for too long.</summary>
    public List<string> Stuck { get; } = [];

    public List<string> Errors { get; } = [];

    public int WishesTried { get; private set; }
    public int WishesMet { get; private set; }
    public int Trips { get; private set; }

    IEnumerable<PersonageController> Dolls => host.Scene.Root.AllBelow<PersonageController>(inactiveToo: false);

    public void Play(float minutes)
    {
        Log.Written += Listen;
        PersonageController.onDragStart += RestAnew;
        for (var end = Time.Now + minutes * 60; Time.Now < end;)
        {
            if (host.Scene.Name != floor || !Dolls.Any()) ComeBack();
            var what = Chance.Value;
            if (what < 0.3f) MeetWish();
            else if (what < 0.7f && Dolls.OrderBy(_ => Chance.Value).FirstOrDefault() is { } doll) Carry(doll.Node, Anywhere());
            else if (what < 0.8f) Carry(Anywhere(), Anywhere());
            else host.Tap(Anywhere());
            for (var rest = Chance.Range(0, 60); rest > 0; rest--) Step();
        }
        PersonageController.onDragStart -= RestAnew;
        Log.Written -= Listen;
    }

    /// <summary>Restarts the watch over a doll that was lifted: it may sit down again where it was.</summary>
    void RestAnew(PersonageController lifted) => still.Remove(lifted);

    void Listen(LogKind kind, string text, string source)
    {
        if (kind >= LogKind.Error) Errors.Add($"{Time.Now:0} s: {text}");
    }

    /// <summary>Goes back to the floor after a button has led elsewhere, or all dolls were sent home.</summary>
    void ComeBack()
    {
        Trips++;
        BeginAnew();
    }

    public void BeginAnew()
    {
        still.Clear();
        host.Start(floor).Run(1);
    }

    /// <summary>
    /// The game's memory when the floor has just begun. It is the least of a few measurements, because some sounds and pictures are still
    /// being freed.
    /// </summary>
    public long MeasureMemory() => Enumerable.Range(0, 4).Min(_ =>
    {
        BeginAnew();
        return GC.GetTotalMemory(forceFullCollection: true);
    });

    void Step()
    {
        host.Step(Frame);
        foreach (var doll in Dolls) Watch(doll);
    }

    static Vector2 Anywhere() => new(Chance.Range(0f, Screen.Width), Chance.Range(0f, Screen.Height));

    static Vector2 PlaceOf(Node node) => Camera.Main!.ToScreen(node.WorldPosition + new Vector2(0, 1));

    /// <summary>Takes a doll to the nearest place for which it wishes, or the nearest wished thing to the doll.</summary>
    void MeetWish()
    {
        ClearView();
        if (host.Scene.Name != floor) return;
        if (Dolls.FirstOrDefault(doll => doll is { IsOnDialog: false, IsOnElevator: false, WishesController.IsHasNoWish: false }
            && CanTake(doll.ActivityComponent)) is not { } doll) return;
        var (wishes, diamonds) = (doll.WishesController, Diamonds);
        var root = host.Scene.Root;
        var place = Nearest(root.AllBelow<ActivityTaker>(inactiveToo: false)
            .Where(place => wishes.IsItWishedTaker(place) && place.IsCanBeStanded(doll.ActivityComponent)
                && place.TakerType != TakerType.POOL)); // a swim pays nothing
        var thing = Nearest(root.AllBelow<ItemActivity>(inactiveToo: false)
            .Where(thing => wishes.IsItWishedActivity(thing) && thing.Kind.Use != null && CanTake(thing)));
        if (place != null) Bring(doll.ActivityComponent, place);
        else if (thing != null) Bring(thing, doll.TakerComponent);
        else return;
        WishesTried++;
        for (var i = 0; i < 300 && wishes.WishCompleted; i++) Step(); // some dolls first walk to another place
        if (Diamonds > diamonds) WishesMet++;

        T? Nearest<T>(IEnumerable<T> all) where T : Component =>
            all.MinBy(one => Vector2.Distance(one.Node.WorldPosition, doll.Node.WorldPosition));
    }

    /// <summary>Closes all panels over the floor, and chooses the swimsuit for which a doll at the pool waits.</summary>
    void ClearView()
    {
        Tap<Button>(button => button.Node.Name.StartsWith("Close"));
        Tap<SkinItemButton>(_ => true);
        Tap<Button>(button => button.Node.Name == "Wear it");
        ScriptsController.Instance?.dollListController?.Panel.Hide();
        for (var i = 0; i < 10; i++) Step();

        void Tap<T>(Func<T, bool> which) where T : Component
        {
            if (host.Scene.Root.AllBelow<T>(inactiveToo: false).FirstOrDefault(which) is not { } one) return;
            host.Tap(HeadlessHost.PlaceOf(one.Node));
            for (var i = 0; i < 5; i++) Step();
        }
    }

    static Vector2 MiddleOf(Component thing) => thing.Node.Require<Collider>().Bounds.Center;

    /// <summary>Whether nothing covers the thing, so that a finger can take it.</summary>
    static bool CanTake(MovableActivity thing) => Physics.At(MiddleOf(thing)).Owners<MovableActivity>().FirstOrDefault() == thing;

    /// <summary>
    /// Moves the view to a thing, takes it, and lets it go at the present place of its goal. At the edge of the screen the floor moves
    /// along.
    /// </summary>
    void Bring(MovableActivity thing, ActivityTaker goal)
    {
        const float edge = 0.06f, close = 15;
        var floor = ScriptsController.Instance!;
        floor.cameraFollow.Stop();
        floor.cameraFollow.StartMove(MiddleOf(thing).X, floor.floorController.Hall.CameraY, useTween: false, useClamp: true);
        host.Press(Camera.Main!.ToScreen(MiddleOf(thing)));
        Vector2 Goal() => Camera.Main!.ToScreen(MiddleOf(goal));
        for (var steps = 0; steps < 200 && goal.Node.IsLive && Vector2.Distance(Pointer.Position, Goal()) > close; steps++)
        {
            var next = Vector2.Lerp(Pointer.Position, Goal(), 0.5f);
            host.Move(next with { X = Math.Clamp(next.X, edge * Screen.Width, (1 - edge) * Screen.Width) });
            Step();
        }
        host.Release(Pointer.Position);
    }

    public static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    void Carry(Node what, Vector2 to) => Carry(PlaceOf(what), to);

    void Carry(Vector2 from, Vector2 to)
    {
        if (from.X < 0 || from.X > Screen.Width) return;
        host.Press(from);
        for (var i = 1; i <= 5; i++)
        {
            host.Move(Vector2.Lerp(from, to, i / 5f));
            Step();
        }
        host.Release(to);
    }

    void Watch(PersonageController doll)
    {
        var (place, sits, uses) = (doll.Node.WorldPosition, doll.IsOnTaker, doll.IsPlayActivity);
        var isGuest = sits && doll.GetCurrentTaker() is { } taker && PlaceKinds.Find(taker.TakerType) is { KeepsGuests: true };
        var isAsked = TutorialForElevator.IsTeaching || host.Scene.Root.Find("Swimsuit board") is { IsLive: true };
        if (isGuest || isAsked && !doll.MovementController.IsCanMove) still.Remove(doll); // the doll waits for the player
        if (!still.TryGetValue(doll, out var last) || sits != last.Sits || uses != last.Uses || Vector2.Distance(place, last.Place) > 0.05f
            || doll.IsOnDraging)
        {
            still[doll] = (place, sits, uses, Time.Now);
            return;
        }
        if (Time.Now - last.Since < (sits ? LongestSitting : LongestStanding)) return;
        still[doll] = (place, sits, uses, Time.Now);
        Stuck.Add($"{Time.Now:0} s: doll {doll.GetSkinIndex()} at {place}, on {doll.GetCurrentTaker()} {doll.IsOnTaker}, talks {doll.IsOnDialog}, uses {doll.IsPlayActivity}, walks {doll.MovementController.IsMoving}, may {doll.MovementController.IsCanMove}, does {doll.SkinsController.Doll.Playing()?.Animation}");
    }
}
