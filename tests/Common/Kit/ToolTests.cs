using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of tools that slide in, work and slide out.</summary>
public class ToolTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;

    public ToolTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
    }

    Node Root => host.Scene.Root;

    [Fact]
    public void A_tool_can_be_taken_only_while_it_stands_there()
    {
        var node = Root.Add("Tool", new(9, 0));
        node.Add(new BoxCollider(2, 2));
        var item = node.Add<DragNDrop2D>();
        var tool = node.Add(new RetractableGameObject { ShowPosition = new(2, 0), HiddenPosition = new(9, 0) });
        node.Add<DragNDrop2DWithRetractable>();
        tool.Show(2);
        host.Run(1.8f).Press(camera.ToScreen(node.WorldPosition));
        Assert.False(item.IsDragged);
        host.Release(camera.ToScreen(node.WorldPosition)).Run(0.5f).Press(camera.ToScreen(new(2, 0)))
            .Move(camera.ToScreen(new(0, 2))).Run(0.5f);
        Assert.True(Vector2.Distance(new(0, 2), node.WorldPosition) < 0.05f);
        tool.Hide();
        host.Run(1);
        Assert.Equal(new(9, 0), node.Position);
        tool.Show();
        host.Run(1);
        Assert.Equal((new Vector2(2, 0), false), (node.Position, item.IsDragged));
    }

    [Fact]
    public void A_drop_grows_falls_and_is_gone()
    {
        var drop = Root.Add("Drop", new(1, 3)).Add<LiquidDrop>();
        host.Step();
        Assert.Equal(Vector2.Zero, drop.Node.Scale);
        drop.AppearAndMoveDown(-1).Forget();
        host.Run(0.45f);
        Assert.Equal(Vector2.One, drop.Node.Scale);
        host.Run(0.5f);
        Assert.Equal((new Vector2(1, -1), Vector2.Zero), (drop.Node.WorldPosition, drop.Node.Scale));
    }

    [Fact]
    public void A_pest_keeps_its_colour_after_many_hits()
    {
        var pest = Root.Add("Pest").Add(new Sprite("icons/cookie") { Tint = Color.White });
        var flicker = pest.Node.Add<SpriteTintFlicker>();
        for (var hit = 0; hit < 5; hit++)
        {
            flicker.Flick();
            host.Run(0.3f);
            Assert.NotEqual(Color.White, pest.Tint);
        }
        host.Run(0.6f);
        Assert.Equal(Color.White, pest.Tint);
    }
}
