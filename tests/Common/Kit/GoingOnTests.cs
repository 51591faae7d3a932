using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of a finger that has done its work and stays down.</summary>
public class GoingOnTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(40)] // it rubs the table
    public void Who_has_brought_the_milk_and_does_not_know_how_to_go_on_is_shown_it_and_then_stirs(float rubs)
    {
        var host = new HeadlessHost().Start("Snack").Run(0.5f).Tap("Teapot").Run(2.2f);
        var (milk, cup) = (host.Find("Milk"), HeadlessHost.PlaceOf(host.Find("Cup")));
        var stirring = host.Find("Cup").GetBelow<MixUpProcessModel>()!;
        host.Press(HeadlessHost.PlaceOf(milk)).Move(cup).Run(0.5f);
        for (var frame = 0; frame < 720; frame++) host.Move(cup + new Vector2(rubs * MathF.Sin(frame / 9f), rubs == 0 ? 0 : -250));
        Assert.Equal((true, 0f), (host.Scene.Root.Find("MixHint") is { Active: true }, stirring.Percent.Value));
        for (var x = 0; x < 60; x++) host.Move(cup + new Vector2(x, 0));
        Assert.Null(host.Scene.Root.Find("MixHint"));
        Assert.InRange(stirring.Percent.Value, 0.1f, 0.6f);
    }

    [Fact]
    public void A_bowl_in_which_the_child_has_stirred_waits_for_a_new_press()
    {
        var host = Stage.Start();
        var camera = host.Scene.Root.Add("Camera").Add<Camera>();
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        var node = host.Scene.Root.Add("Bowl");
        node.Add(new BoxCollider(4, 4));
        var bowl = DragToZone.AddTo(node);
        var spoon = node.Add("Stir");
        spoon.Add(new MixUpProcessModel(spoon.Add<DragEventObserver>(), 1));
        host.Step();
        host.Press(camera.ToScreen(default));
        Pointer.SetFree();
        bowl.Enable();
        for (var time = 0f; time < 2; time += host.FrameSeconds) host.Move(camera.ToScreen(new(4 * MathF.Sin(9 * time), 0)));
        Assert.False(bowl.DragNDrop.IsDragged);
        host.Release(camera.ToScreen(new(4, 0))).Press(camera.ToScreen(default)).Step();
        Assert.True(bowl.DragNDrop.IsDragged);
    }

    /// <summary>A soap is on the tray. When it is used up, the next tool lies there, and the finger is still on the face.</summary>
    [Theory]
    [InlineData(false, 0.4f, true, false)] // it hasn't been seen yet
    [InlineData(false, 2, false, false)] // the finger rests
    [InlineData(false, 2, true, true)]
    [InlineData(true, 2, true, false)] // a lipstick
    public void The_next_tool_comes_to_a_finger_that_goes_on_once_it_was_seen(bool isChosen, float after, bool moves, bool comes)
    {
        var host = Stage.Start();
        var camera = host.Scene.Root.Add("Camera").Add<Camera>();
        Sponge Add(bool isChosen) => host.Scene.Root.Add("Tool", new(5, 0)).Add(new Sponge { ComesToFinger = true, IsChosen = isChosen });
        var soap = Add(isChosen: false);
        host.Step();
        host.Press(camera.ToScreen(default));
        Assert.True(soap.IsHeld);
        soap.Node.Active = false;
        var next = Add(isChosen);
        host.Run(after - 0.2f);
        for (var x = 0f; x < 1; x += 0.1f)
            if (moves) host.Move(camera.ToScreen(new(x, 0)));
            else host.Step();
        Assert.Equal(comes, next.IsHeld);
        host.Release(camera.ToScreen(default)).Step();
        Assert.False(next.IsHeld);
    }
}
