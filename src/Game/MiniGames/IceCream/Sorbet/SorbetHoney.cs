namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>
/// The honey dipper, which stands in its jar. It moves along the tray and drops a clot of honey at each of several places.
/// </summary>
sealed class SorbetHoney(Scoop dipper, Node jar) : Component
{
    const float PathPassTime = 2, ClotDropTime = 0.75f, ToStart = 0.5f;

    static readonly StageArt art = SorbetRecipe.Art;

    /// <summary>The way of the dipper's tip, from the tray's foot.</summary>
    static readonly Vector2[] path = [new(1.1f, 3.5f), new(0.4f, 3.25f), new(-0.3f, 3.5f), new(-1, 3.3f)];
    static readonly Vector2 start = new(1.8f, 3.3f);

    /// <summary>For each clot: the x at which it is released, and the place where it lands, from the tray's foot.</summary>
    static readonly (float X, Vector2 End)[] spawns =
    [
        (1.6f, new(1.5f, 1.75f)), (1.1f, new(0.9f, 1.55f)), (0.6f, new(0.3f, 1.75f)),
        (0.1f, new(-0.3f, 1.55f)), (-0.4f, new(-0.9f, 1.75f)), (-0.9f, new(-1.5f, 1.55f)),
    ];

    /// <summary>The dipper comes out of its jar as soon as it is taken, so that it isn't pulled through the glass.</summary>
    static readonly Vector2 outOfJar = new(0, 1.7f);

    readonly List<Task> falling = [];

    static Vector2 InJar => art.Point("jar-back", "honey");

    /// <summary>The place where a hand takes the dipper, from its node.</summary>
    public static Vector2 Grip => new(0, 1.9f);

    /// <param name="hidden">The place of the jar before it comes.</param>
    public static SorbetHoney AddTo(Node parent, Vector2 hidden)
    {
        var jar = parent.Add("Jar", hidden);
        art.Put(jar, "jar-back", order: IceCreamDepth.Carried - 1);
        var dipper = Scoop.AddDipper(parent, hidden + InJar, IceCreamDepth.Carried);
        art.Put(jar, "jar-front", order: IceCreamDepth.Carried + 1);
        dipper.Load.Node.Active = true;
        var touch = dipper.Node.Require<BoxCollider>();
        (touch.Size, touch.Offset) = (new(2.6f, 3.8f), new(0, 0.8f));
        var drag = DragToZone.AddTo(dipper.Node).DragNDrop;
        drag.KeepsGrip = true;
        drag.OnStartDrag += () => drag.DragOffset += outOfJar;
        return dipper.Node.Add(new SorbetHoney(dipper, jar));
    }

    public async Task Show(Vector2 place)
    {
        Parlour.Slide(jar, place);
        await Node.MoveTo(place + InJar, 1).With(Ease.InOutSine);
    }

    /// <summary>Moves the dipper along the tray. Some clots are still falling when the task ends.</summary>
    public async Task AnimateAddHoney(SorbetTray tray)
    {
        var foot = tray.Node.WorldPosition;
        await Node.MoveTo(foot + start - dipper.Lip, ToStart).With(Ease.InOutSine);
        var due = spawns.ToList();
        float Lip() => Node.WorldPosition.X + dipper.Lip.X - foot.X;
        var before = Lip();
        var pass = Node.MoveAlong([.. path.Select(point => foot + point - dipper.Lip)], PathPassTime).With(Ease.Linear);
        while (!pass.IsOver)
        {
            await Delay.Seconds(0);
            var now = Lip();
            Release(due.Where(spawn => spawn.X >= Math.Min(before, now) && spawn.X <= Math.Max(before, now)));
            before = now;
        }
        Release(due); // the clots whose places the way hasn't crossed

        void Release(IEnumerable<(float X, Vector2 End)> clots)
        {
            foreach (var clot in clots.ToArray())
            {
                due.Remove(clot);
                falling.Add(CreateHoneyClot(tray, clot.End));
            }
        }
    }

    async Task CreateHoneyClot(SorbetTray tray, Vector2 end)
    {
        AudioController.PlaySound("sorbet-honey");
        var clot = tray.Node.Add("Honey");
        art.Put(clot, "honey-clot", order: 7);
        clot.WorldPosition = Node.WorldPosition + dipper.Lip;
        tray.TakeHoney(clot);
        clot.ScaleTo(1, ClotDropTime).From(Vector2.Zero).With(Ease.InBounce);
        await clot.MoveLocalTo(end, ClotDropTime).With(Ease.InCirc);
        await new Jelly().Apply(clot);
    }

    public Task AwaitUntilAllSpawnsDone() => Task.WhenAll(falling);

    public async Task Hide()
    {
        jar.MoveBy(new(9, 0), 1).With(Ease.InSine).OnDone(() => jar.Active = false);
        await Node.PopAway();
    }
}
