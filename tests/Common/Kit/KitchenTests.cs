using Tests.Engine;

namespace Tests.Common.Kit;

public class KitchenTests
{
    static readonly StageArt art = KitchenEffects.Art;

    readonly HeadlessHost host = new();
    readonly Node root;

    public KitchenTests()
    {
        SceneList.Add("Kitchen", typeof(Stage));
        root = host.Start("Kitchen").Scene.Root;
    }

    Liquid Fill(Node vessel, float level)
    {
        var liquid = Liquid.AddTo(vessel, art, "water-back", 1);
        liquid.Level = level;
        return liquid;
    }

    /// <summary>Without levelling, the water in a tilted bottle would stand like a wall.</summary>
    [Fact]
    public void A_liquid_lies_level_and_keeps_its_amount_however_the_bottle_leans()
    {
        var bottle = root.Add("Bottle", new(2, 1));
        var water = Fill(bottle, 0.5f);
        host.Run(0.5f);
        var upright = water.Surface;
        Assert.Equal(2, upright.X, 0.05f);
        bottle.Rotation = 90;
        host.Run(0.5f);
        Assert.InRange(water.Surface.Y, 0.8f, 1.3f);
        Assert.Equal(0.5f, water.Level);
        bottle.Rotation = 0;
        host.Run(0.5f);
        Assert.Equal(upright.Y, water.Surface.Y, 0.02f);
    }

    [Fact]
    public void What_is_poured_lands_first_then_rises_and_mixes_its_colour()
    {
        var milk = Pack.AddMilk(root, new(3, 0), new(12, 0), 10);
        var water = Fill(root.Add("Glass"), 0.3f);
        water.Tint = Color.Hex("#000000");
        milk.Node.Active = true;
        milk.Node.WorldPosition = new(1, 4);
        milk.Spout.Pour(water, 0.6f).Forget();
        host.Run(0.1f);
        Assert.False(milk.Spout.HasLanded);
        host.Run(2);
        Assert.True(milk.Spout.HasLanded);
        Assert.Equal(0.6f, water.Level, 0.001f);
        Assert.InRange(water.Tint.R, 0.4f, 0.6f);
        Assert.Null(root.Find("Stream"));
    }

    [Fact]
    public void A_scoop_takes_empties_and_takes_again()
    {
        var dipper = Scoop.AddDipper(root, default, 10);
        host.Run(0.1f);
        Assert.False(dipper.IsFull);
        for (var i = 0; i < 2; i++)
        {
            dipper.Take(Color.White).Forget();
            host.Run(1);
            Assert.True(dipper.IsFull);
            Assert.Equal(Vector2.One, dipper.Load.Node.Scale);
            dipper.Drop().Forget();
            host.Run(1);
            Assert.False(dipper.IsFull);
        }
    }

    /// <summary>The last twentieth can't be seen, and a child that has stopped would wait for nothing.</summary>
    [Fact]
    public void What_looks_stirred_is_stirred()
    {
        root.Add("Camera").Add<Camera>();
        var stirring = MixingBowl.AddTo(root, default, 10).Stirring;
        stirring.Node.Active = true;
        stirring.Enable(true);
        List<float> shares = [];
        stirring.Percent.OnValueChanged += shares.Add;
        var isDone = false;
        stirring.OnFullyMixed += () => isDone = true;
        var bowl = HeadlessHost.PlaceOf(stirring.Node);
        host.Press(bowl);
        for (var i = 0; i < 300 && !isDone; i++) host.Move(bowl + new Vector2(i % 20 * 5, 0));
        Assert.InRange(shares[^2], 0.9f, 0.95f);
        Assert.Equal((1, true), (shares[^1], isDone));
    }

    [Fact]
    public void A_blender_turns_pieces_into_one_colour_and_its_bar_ends_with_it()
    {
        var blender = KitchenBlender.AddTo(root, default, 10);
        blender.Liquid.Level = 0.5f;
        for (var i = 0; i < 4; i++) blender.Add("icons/strawberry", 1, new(0, 0.5f)).Forget();
        host.Run(2);
        var pink = Color.Hex("#FF80A0");
        var isOver = false;
        blender.Blend(pink).ContinueWith(_ => isOver = true, TaskContinuationOptions.ExecuteSynchronously);
        host.Run(3.4f);
        Assert.InRange(blender.Percent.Value, 0.9f, 0.99f);
        host.Run(0.6f);
        Assert.Equal(1, blender.Percent.Value);
        Assert.Equal(pink, blender.Liquid.Tint);
        Assert.Empty(root.AllBelow<FloatingPiece>());
        host.Run(0.5f);
        Assert.True(isOver);
    }

    /// <summary>The clock fills in step with the freezing; its last sector lights up exactly at the end.</summary>
    [Fact]
    public void A_freezer_works_for_three_seconds_and_its_clock_with_it()
    {
        var fridge = Fridge.AddTo(root, default);
        host.Run(0.1f);
        fridge.Open().Forget();
        fridge.Close().Forget();
        host.Run(0.5f);
        Assert.False(fridge.IsOpen);
        Assert.Equal((1, 0), (host.Find("fridge-door").Scale.X, host.Find("fridge-door-open").Scale.X));
        var isOver = false;
        fridge.Work().ContinueWith(_ => isOver = true, TaskContinuationOptions.ExecuteSynchronously);
        var clock = root.GetBelow<SectorTimer>()!;
        host.Run(0.36f + 1.55f);
        Assert.Equal(4, clock.Lit);
        host.Run(1.5f);
        Assert.Equal(8, clock.Lit);
        host.Run(0.4f);
        Assert.True(isOver);
        Assert.Equal(Vector2.Zero, clock.Node.Scale);
    }
}
