using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of things that are pulled out of a list: flowers into the world, stickers onto the canvas.</summary>
public class PullOutTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;
    readonly Node canvas;
    readonly ScrollView list;

    public PullOutTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        canvas = host.Scene.Root.AddCanvas().Node;
        list = canvas.AddList("List", new(300, 600), new(600, 0));
    }

    [Fact]
    public void A_held_button_gives_a_flower_and_a_hidden_one_comes_back_in_its_size()
    {
        var slot = list.Content.Node.AddImage("ui/panels/slot-normal", name: "Flower slot").Node;
        var lockOfFlower = slot.Add(new ContentItem { StartType = LockType.SidekickLockedVip });
        slot.Add(new DragNDropButton { ObjectPrefab = MakeFlower });
        var panel = list.Node.Add(new DragNDropPanelHandler(DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera), host.Scene.Root));
        List<DragNDrop2D> dropped = [];
        panel.OnDraggedDropped += dropped.Add;
        host.Step();
        var place = HeadlessHost.PlaceOf(slot);

        host.Press(place).Run(1).Release(place);
        lockOfFlower.SetState(LockType.Free);
        host.Press(place).Run(0.2f).Release(place);
        Assert.Null(host.Scene.Root.Find("Flower"));

        host.Press(place).Run(0.5f);
        for (var i = 0; i < 30; i++) host.Move(Vector2.Lerp(place, new(300, 300), i / 29f));
        host.Run(0.3f);
        Assert.False(list.Enabled);
        host.Release(new(300, 300)).Run(0.5f);
        var flower = host.Find("Flower");
        Assert.Same(flower, Assert.Single(dropped).Node);
        Assert.True(list.Enabled);
        Assert.True(Vector2.Distance(camera.ToWorld(new(300, 300)), flower.WorldPosition) < 0.05f);

        panel.HideLastDragged();
        host.Run(1);
        Assert.False(flower.Active);
        host.Press(place).Run(1);
        Assert.True(flower.Active);
        Assert.Equal(new Vector2(2), flower.Scale);
        Assert.Single(host.Scene.Root.Children, node => node.Name == "Flower");

        flower.Require<DragNDrop2D>().EnableDrag(false); // the flower has arrived, with the finger still down
        host.Release(place).Run(0.1f);
        Assert.True(list.Enabled);
        panel.HideLastDragged();
        host.Run(1).Press(place).Run(0.5f).Release(place);
        Assert.Equal(2, dropped.Count);
        Assert.True(flower.Require<Collider>().Enabled);

        panel.HideLastDragged();
        host.Press(place).Run(1); // the last flower is still shrinking
        Assert.Single(host.Scene.Root.Children, node => node is { Name: "Flower", Active: true });
    }

    static Node MakeFlower()
    {
        var flower = new Node("Flower") { Scale = new(2) };
        flower.Add(new CircleCollider(0.5f));
        flower.Add<DragNDrop2D>();
        return flower;
    }

    [Fact]
    public void A_sticker_leaves_its_list_sideways_and_glides_back()
    {
        var sticker = list.Content.Node.AddImage("icons/cookie", size: new(200), name: "Sticker").Node;
        sticker.Add<DragHandler>();
        host.Step();
        var (home, place) = (sticker.Position, HeadlessHost.PlaceOf(sticker));

        host.Press(place).Move(place + new Vector2(90, 300));
        Assert.Null(DragHandler.ItemBeingDragged);
        host.Release(place + new Vector2(90, 300)).Run(1);
        place = HeadlessHost.PlaceOf(sticker);
        host.Press(place).Move(place - new Vector2(200, 0)).Move(place - new Vector2(300, 0));
        Assert.Same(sticker, DragHandler.ItemBeingDragged?.Node);
        Assert.Same(canvas, sticker.Parent);
        Assert.True(Vector2.Distance(place - new Vector2(300, 0), HeadlessHost.PlaceOf(sticker)) < 2);
        host.Release(place - new Vector2(300, 0)).Run(0.5f);
        Assert.Same(list.Content.Node, sticker.Parent);
        Assert.Equal(home, sticker.Position);

        for (var times = 0; times < 2; times++) // the second time, the sticker is on its way back
        {
            place = HeadlessHost.PlaceOf(sticker);
            host.Press(place).Move(place - new Vector2(200, 0)).Move(place - new Vector2(300, 0))
                .Release(place - new Vector2(300, 0)).Run(0.1f);
        }
        host.Run(0.5f);
        Assert.Equal(home, sticker.Position);

        sticker.Require<DragHandler>().OnUnlock(false);
        host.Press(place).Move(place - new Vector2(200, 0)).Move(place - new Vector2(300, 0));
        Assert.Null(DragHandler.ItemBeingDragged);
    }

    [Fact]
    public async Task Out_of_a_panel_sideways_pulls_and_upwards_scrolls_and_a_miss_goes_back()
    {
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        var panel = PullPanel.AddTo(canvas, [.. Enumerable.Range(0, 12).Select(i => new ChoiceItem(i, "icons/cookie"))], name: "Sweet");
        DragZoneObject[] places = [DragZoneObject.AddTo(host.Scene.Root, new(-5, 2)), DragZoneObject.AddTo(host.Scene.Root, new(-5, -2))];
        host.Step();
        var bring = panel.Bring(places);
        host.Run(1);
        var place = HeadlessHost.PlaceOf(panel.Buttons[4].Node);
        host.Drag(place, place + new Vector2(20, 120), 0.25f).Run(1);
        Assert.Null(host.Scene.Root.Find("cookie"));
        Assert.True(HeadlessHost.PlaceOf(panel.Buttons[4].Node).Y > place.Y + 30);

        place = HeadlessHost.PlaceOf(panel.Buttons[4].Node);
        host.Drag(place, new(640, 360), 0.25f).Run(1);
        Assert.False(host.Find("cookie").Active || bring.IsCompleted);

        host.Drag(place, camera.ToScreen(new(-5, -2)), 0.25f).Run(0.5f);
        Assert.True(bring.IsCompleted);
        var brought = await bring;
        Assert.Equal((4, places[1], new Vector2(-5, -2)), (brought.Id, brought.Place, brought.Node.WorldPosition));
        host.Drag(place, new(640, 360), 0.25f).Run(0.1f);
        Assert.Single(host.Scene.Root.Children, node => node.Name == "cookie");

        panel.TapBrings = true;
        bring = panel.Bring(places);
        host.Run(0.5f).Tap(place).Run(1.2f);
        Assert.True(bring.IsCompleted);
        Assert.Equal((4, new Vector2(-5, 2)), ((await bring).Id, (await bring).Node.WorldPosition));

        _ = panel.Bring(places, whenLetGo: true);
        host.Run(0.5f).Drag(place, camera.ToScreen(new(-5.3f, 2.4f)), 0.25f).Run(1);
        Assert.Contains(host.Scene.Root.Children,
            node => node.Name == "cookie" && Vector2.Distance(node.Position, new(-5.3f, 2.4f)) < 0.1f);
    }

    [Fact]
    public async Task A_thing_that_was_held_on_its_button_flies_like_a_tapped_one_and_leaves_no_second_one_behind()
    {
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        var panel = PullPanel.AddTo(canvas, [new(0, "icons/cookie"), new(1, "icons/cookie")], name: "Straw");
        host.Step();
        var bring = panel.Bring([DragZoneObject.AddTo(host.Scene.Root, new(-5, 2))], whenLetGo: true);
        host.Run(1);
        var place = HeadlessHost.PlaceOf(panel.Buttons[1].Node);
        host.Press(place).Run(0.6f).Release(place).Run(1.5f);
        Assert.True(bring.IsCompleted);
        Assert.Equal(1, (await bring).Id);
        Assert.Single(host.Scene.Root.Children, node => node.Name == "cookie");
    }

    /// <summary>A hand that trembles may begin its swipe sideways, and a slow one has hardly moved after a moment.</summary>
    [Theory]
    [InlineData(false, 0.25f)]
    [InlineData(false, 1.8f)]
    [InlineData(true, 0.25f)]
    public void A_trembling_swipe_along_a_panel_scrolls_it_and_pulls_nothing_out(bool isChoice, float seconds)
    {
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        ChoiceItem[] items = [.. Enumerable.Range(0, 24).Select(i => new ChoiceItem(i, "icons/cookie"))];
        List<int> chosen = [];
        if (isChoice) _ = SelectableItemsPanel.AddTo(canvas, items, "Sweet").Choose(chosen.Add);
        else _ = PullPanel.AddTo(canvas, items, name: "Sweet").Bring([DragZoneObject.AddTo(host.Scene.Root, new(-5, 2))]);
        host.Run(1);
        var slot = host.Find("Sweet6");
        var border = Interface.PlaceOnScreen(slot, new(0, -slot.Frame.Area.Height / 2 + 1));
        host.Press(border).Move(border + new Vector2(14, -3));
        for (var way = 0f; way < 120; way += 120 * host.FrameSeconds / seconds) host.Move(border + new Vector2(10 + way % 3, way));
        Assert.InRange(Interface.PlaceOnScreen(slot).Y, border.Y + 60, border.Y + 200);
        host.Release(border + new Vector2(10, 120)).Run(1);
        Assert.Equal(isChoice ? [0] : [], chosen);
        Assert.DoesNotContain(host.Scene.Root.Children, node => node.Name == "cookie");
    }

    /// <summary>Small fingers slip while they tap, quickly or slowly. Who has changed its mind puts the thing back onto its slot.</summary>
    [Fact]
    public void A_tap_that_slips_brings_the_thing_and_one_that_is_put_back_stays()
    {
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        var panel = PullPanel.AddTo(canvas, [new(0, "icons/cookie"), new(1, "icons/cookie")], name: "Flower");
        panel.RemembersTaps = true;
        DragZoneObject[] places = [DragZoneObject.AddTo(host.Scene.Root, new(-5, 2))];
        host.Step();
        foreach (var slip in (Vector2[])[new(15, 0), new(-30, 0), new(0, 30), new(-42, -42)])
            foreach (var seconds in (float[])[0.1f, 0.8f])
            {
                var bring = panel.Bring(places);
                host.Run(1);
                var place = HeadlessHost.PlaceOf(panel.Buttons[1].Node);
                host.Drag(place, place + slip, seconds).Run(0.2f).Drag(place, place + slip, 0.1f).Run(1); // whoever taps twice gets one
                Assert.True(bring.IsCompleted, $"{slip} in {seconds} s");
                Assert.Single(host.Scene.Root.Children, node => node is { Name: "cookie", Active: true }).Active = false;
            }
        var last = panel.Bring(places);
        host.Run(1);
        var slot = HeadlessHost.PlaceOf(panel.Buttons[1].Node);
        host.Press(slot).Move(slot - new Vector2(80, 0)).Run(0.2f).Move(slot).Release(slot + new Vector2(15, 0)).Run(1);
        Assert.False(last.IsCompleted);
        Assert.DoesNotContain(host.Scene.Root.Children, node => node is { Name: "cookie", Active: true });
    }
}
