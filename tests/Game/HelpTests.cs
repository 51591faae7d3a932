using Tests.Engine;
using Walks;

namespace Tests.Game;

/// <summary>A child that only does what the game shows has to get through every kind of step.</summary>
public class HelpTests
{
    readonly HeadlessHost host = Stage.Start();

    Node Root => host.Scene.Root;

    [Fact]
    public void The_helping_hand_leads_a_child_through_every_kind_of_step()
    {
        var camera = Root.Add("Camera").Add<Camera>();
        DragNDrop2DInputSystem.AddTo(Root, camera);
        var canvas = Root.AddCanvas().Node;
        var zone = DragZoneObject.AddTo(Root, new(0, -1), 1);
        var milk = Ingredient.AddTo(Put("Milk", default),
            new() { ShowPosition = new(-5, -2), HidePosition = new(-12, -2), PourOffset = new(1.4f, 1.2f), PourAngle = 110 });
        var nail = Put("Nail", new(-4, 2));
        nail.Scale = new(1);
        APaintProcessController.MakeWorkSpace(nail);
        var paint = nail.Add<PaintingTexture>();
        paint.SetTextureTransparent(Picture.Load("minigames/salon/nails/nail-shape"));
        paint.CreateNewTexture(Picture.Load("minigames/salon/nails/nail-shape"));
        ChoiceItem[] items = [new(0, "icons/lemon"), new(1, "icons/banana"), new(2, "icons/grapes")];
        var steps = new Steps
        {
            Tapped = Put("Pot", new(4, 3))
                .Add<PointerEventsObserver>(), Zone = zone, Item = DragToZone.AddTo(Put("Cookie", new(3, 0))), Milk = milk,
            Panel = SelectableItemsPanel.AddTo(canvas, items, "Fruit"),
            Bar = CategoryBar.AddTo(canvas, [new("icons/lemon", items), new("icons/banana", items)], "Look"),
            Pulled = PullPanel.AddTo(canvas, items),
            Processes =
            [
                new MixUpProcessModel(Put("Cup", new(0, 3)).Add<DragEventObserver>(), 0.2f),
                new SprinkleProcessModel(DragToZone.AddTo(Put("Can", new(-2, 3))), zone, 0.2f),
                new RubProcessModel(paint, RubKind.Clean, 40) { Tool = Put("Sponge", new(2, -3)).Add<Sponge>() },
            ],
        };
        foreach (var process in steps.Processes) Root.Add("Process").Add(process);
        Root.Add("Missions").Add(new MissionController(steps));
        var child = new Child(host, 1);
        child.PlayAlong(() => steps.Done.Count == 9);
        Assert.Equal(3, child.Chosen.Count);
        Assert.InRange(child.Now, 30, 150);
    }

    /// <summary>Only busy workers may keep it waiting for longer, and there are none.</summary>
    [Fact]
    public void A_child_to_whom_nothing_is_shown_says_so_when_its_patience_is_over()
    {
        var child = new Child(host, 1);
        Assert.Throws<StuckException>(() => child.PlayAlong());
        Assert.InRange(child.Now, 30, 100);
    }

    Node Put(string name, Vector2 at)
    {
        var thing = Root.Add(name, at);
        thing.Scale = new(3);
        thing.Add(new Sprite("icons/teapot"));
        thing.Add<BoxCollider>();
        return thing;
    }

    sealed class Steps : GuidedMission
    {
        public List<string> Done { get; } = [];
        public required PointerEventsObserver Tapped { get; init; }
        public required DragToZone Item { get; init; }
        public required DragZoneObject Zone { get; init; }
        public required Ingredient Milk { get; init; }
        public required SelectableItemsPanel Panel { get; init; }
        public required CategoryBar Bar { get; init; }
        public required PullPanel Pulled { get; init; }
        public required FillProcess[] Processes { get; init; }

        protected override async Task Play()
        {
            await Tap(Tapped);
            Done.Add("tap");
            await Drag(Item, Zone);
            Item.Node.Active = false;
            Done.Add("drag");
            await Add(Milk, Zone, () => Delay.Seconds(0.5f));
            Done.Add("add");
            await Choose(Panel, _ => { });
            Done.Add("choose");
            await Choose(Bar, (_, _) => { });
            Done.Add("categories");
            await Pull(Pulled, [Zone]);
            Pulled.Hide();
            Done.Add("pull");
            foreach (var process in Processes)
            {
                await Fill(process);
                Done.Add(process.GetType().Name);
            }
        }
    }
}
