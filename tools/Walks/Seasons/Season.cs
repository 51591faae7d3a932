/*
 * Puts the child on a decorated floor and has it tap some of the things lying there. The floor is
 * then started again, to check that the same day brings none of them back. Scene equals Floor, so
 * entering and leaving need no door, and PlayOnce compares the payment with Reward.
 */
using Game.Reception.Seasons;

namespace Walks.Seasons;

/// <summary>
/// A floor during a feast: it is decorated, and things to collect lie there once a day. The seed chooses feast and floor.
/// </summary>
sealed class Season : WalkThrough
{
    static readonly (Event Feast, DateTime Day)[] feasts =
    [
        (Event.Halloween, new(2027, 10, 25)), (Event.WinterHolidays, new(2027, 12, 24)), (Event.Easter, new(2028, 4, 14)),
        (Event.Summer, new(2028, 7, 20)),
    ];

    (Event Feast, DateTime Day) Chosen => feasts[Seed % feasts.Length];

    /// <summary>
    /// The feast changes with each seed, the floor after every four: seeds 0 to 3 get the first
    /// floor, 4 to 7 the second.
    /// </summary>
    public override Scenes Floor => SceneFloors.All[Seed / feasts.Length % SceneFloors.All.Count];
    public override CabinetType Entry => CabinetType.NONE;
    public override Scenes Scene => Floor;
    public override DateTime? Day => Chosen.Day.AddHours(12);
    public override int Reward => 2;
    public override ResourceType Currency => Chosen.Feast.Currency;
    /// <summary>
    /// The base compares the scene with Floor, and would call the child gone from the start.
    /// </summary>
    protected override bool IsPlaying => true;
    protected override int MostPayments => int.MaxValue;

    protected override void Enter(Child child) => child.Start(Floor);

    protected override void Play(Child child)
    {
        var root = World.Scene!.Root;
        child.Expect(root.Find("Hall")!.AllBelow<Sprite>().Any(sprite => sprite.Picture?.Name == Chosen.Feast.Pack + "/garland"),
            "no garland hangs there");
        child.Find("FeastCounter");
        // Things is read anew and lacks what was taken, so the second pass takes what was third at
        // first.
        for (var found = 0; found < Reward; found++) Take(child, Things[found]);
        var left = Things.Length;
        child.Start(Floor);
        child.Find("FeastCounter");
        child.Expect(Things.Length == left, "what was found is there again on the same day");
    }

    static EventCollectItem[] Things => [.. World.Scene!.Root.AllBelow<EventCollectItem>(inactiveToo: false).Where(item => item.IsActive)];

    static void Take(Child child, EventCollectItem thing)
    {
        child.LookAt(thing.Node);
        child.Tap(thing.Node);
        child.Await(() => !thing.IsActive, "answer to a tap on what a feast has hidden");
        child.Wait(2);
    }

    /// <summary>Does nothing: the child is on the floor all the time.</summary>
    protected override void Leave(Child child) { }
}
