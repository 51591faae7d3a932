namespace Tests.Engine;

public class CopyTests
{
    readonly HeadlessHost host = Stage.Start();

    static Node Root => World.Scene!.Root;

    sealed record Place(Node Node, string Name);

    sealed class Bell : Component
    {
        public event Action? Rung;
        public void Ring() => Rung?.Invoke();
    }

    /// <summary>Refers to other components of its tree in every way that C# offers.</summary>
    sealed class Waiter(Bell bell, Node kitchen) : Component
    {
        readonly List<Node> plates = [];
        readonly Dictionary<Node, string> names = [];
        Tween? step;

        public required Place[] Places { get; init; }
        public (Node Node, int Number) Best { get; set; }
        public int Rings { get; private set; }
        public Node Kitchen => kitchen;
        public bool IsBusy => step != null;

        public void Take(Node plate, string name)
        {
            plates.Add(plate);
            names[plate] = name;
            step = plate.MoveBy(Vector2.One, 9);
        }

        public IEnumerable<Node> Known => [.. plates, .. names.Keys, .. Places.Select(place => place.Node), Best.Node];

        public string NameOf(Node plate) => names[plate];

        protected internal override void OnEnable() => bell.Rung += Hear;

        protected internal override void OnDisable() => bell.Rung -= Hear;

        void Hear() => Rings++;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_knows_its_own_parts_and_shares_what_lies_outside(bool fromLiving)
    {
        var kitchen = Root.Add("Kitchen");
        var table = new Node("Table") { Position = new(2, 1), Tag = "table" };
        if (fromLiving) Root.Add(table);
        var plate = table.Add("Plate", new(1, 0));
        var bell = table.Add("Bell").Add(new Bell());
        var waiter = table.Add(new Waiter(bell, kitchen) { Places = [new(plate, "left")], Best = (plate, 3) });
        waiter.Take(plate, "soup");
        bell.Rung += () => (plate.X, kitchen.X) = (plate.X + 1, kitchen.X + 1);

        var copy = table.Copy(Root);
        var (newPlate, newWaiter) = (copy.Find("Plate")!, copy.Require<Waiter>());
        Assert.Equal(("Table", "table", new Vector2(2, 1), true), (copy.Name, copy.Tag, copy.Position, newWaiter.IsLive));
        Assert.All(newWaiter.Known, node => Assert.Same(newPlate, node));
        Assert.Equal(("soup", 3, "left", kitchen),
            (newWaiter.NameOf(newPlate), newWaiter.Best.Number, newWaiter.Places[0].Name, newWaiter.Kitchen));
        Assert.False(newWaiter.IsBusy);

        copy.GetBelow<Bell>()!.Ring();
        Assert.Equal((1, 0), (newWaiter.Rings, waiter.Rings));
        Assert.Equal((2f, 1f, 1f), (newPlate.X, plate.X, kitchen.X));
        copy.Destroy();
        host.Step();
        Assert.True(plate.Is());
    }

    [Fact]
    public void Copies_of_the_engines_own_parts_live_on_without_the_original()
    {
        var doll = Root.Add("Doll");
        var skeleton = doll.Add(new Skeleton("doll"));
        var hair = skeleton.Data.Names("hair").Last();
        skeleton.Wear("hair", hair);
        skeleton.Play("idle_1");
        doll.Add("Hat").Add(new Sprite("room/plant") { Tint = Color.Hex("#FF0000") });
        doll.Add(new Body { Kind = BodyKind.Kinematic, Velocity = new(1, 0) });
        doll.Add(new CircleCollider());
        Root.Add("Camera").Add(new Camera());
        host.Run(0.5f);
        var copy = doll.Copy();
        Assert.Equal((hair, "idle_1"), (copy.Require<Skeleton>().Worn("hair"), copy.Require<Skeleton>().Playing()!.Animation));
        doll.Destroy();
        host.Run(0.5f);
        using var picture = Camera.Main!.Capture(64, 64);
        Assert.Equal(1, copy.X, 1);
    }
}
