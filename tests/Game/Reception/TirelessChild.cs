using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Hub;
using Game.Reception.Visitors;

namespace Tests.Game.Reception;

/// <summary>Taps, drags and drops without end, now and then what a doll wishes for, and watches whether they all go on living.</summary>
sealed class TirelessChild(HeadlessHost host, string floor)
{
    const float Frame = 0.1f, LongestStanding = 60, LongestSitting = 150;

    readonly Dictionary<PersonageController, (Vector2 Place, bool Sits, bool Uses, double Since)> still = [];

    /// <summary>Dolls that did nothing for too long.</summary>
    public List<string> Stuck { get; } = [];

    public List<string> Errors { get; } = [];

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

    /// <summary>A doll that was only lifted a little sits down again where it was.</summary>
    void RestAnew(PersonageController lifted) => still.Remove(lifted);

    void Listen(LogKind kind, string text, string source)
    {
        if (kind >= LogKind.Error) Errors.Add($"{Time.Now:0} s: {text}");
    }

    /// <summary>Some button led elsewhere, or everybody was sent home.</summary>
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
    /// What the game holds when the floor has just begun; the least of a few, because some sounds and pictures are on their way out.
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

    /// <summary>The doll to the nearest such place, or such a thing to the doll, if both fit on the screen.</summary>
    void MeetWish()
    {
        if (Dolls.FirstOrDefault(doll => !doll.WishesController.IsHasNoWish) is not { } doll) return;
        var (wishes, at, diamonds) = (doll.WishesController, doll.Node.WorldPosition, Diamonds);
        var places = host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false).Where(wishes.IsItWishedTaker).Select(place => place.Node);
        var things = host.Scene.Root.AllBelow<Activity>(inactiveToo: false).Where(wishes.IsItWishedActivity).Select(thing => thing.Node);
        var wished = places.Concat(things).MinBy(node => Vector2.Distance(node.WorldPosition, at));
        if (wished == null || MathF.Abs(wished.WorldPosition.X - at.X) > Camera.Main!.View.Width - 2) return;
        Camera.Main.Node.X = (at.X + wished.WorldPosition.X) / 2;
        Step();
        if (!wished.IsLive) return; // a game had just been chosen
        if (wishes.IsHasWishTaker) Carry(doll.Node, HeadlessHost.PlaceOf(wished));
        else Carry(HeadlessHost.PlaceOf(wished), PlaceOf(doll.Node));
        for (var i = 0; i < 80 && Diamonds == diamonds; i++) Step();
        if (Diamonds > diamonds) WishesMet++;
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
        if (isGuest || isAsked && !doll.MovementController.IsCanMove) still.Remove(doll); // it waits for the player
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
