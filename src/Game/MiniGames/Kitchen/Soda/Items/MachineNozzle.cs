namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>Comes down over the glass, and lets water or gas flow into it.</summary>
/// <param name="name">With which the names of its picture and its points begin.</param>
/// <param name="pouring">The picture of what flows.</param>
/// <param name="width">Of what flows, in units.</param>
sealed class MachineNozzle(string name, string pouring, float width) : Component
{
    const float MoveTime = 0.5f, FallSpeed = 14, LongestStream = 4;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 down = art.Point("water-machine", name + "_nozzle"), up = new(0, art.Number("water-machine", "nozzle_up") / 100);
    Node stream = null!, window = null!;
    Particles tank = null!;
    Particles? spray;
    Drink? drink;
    float reach;

    /// <summary>What flows splashes where it meets the drink.</summary>
    public bool Splashes { get; init; }

    protected override void OnCreate()
    {
        Node.Position = down + up;
        art.Put(Node, name + "-nozzle", order: Depth.Machine);
        window = Node.Add("Window");
        var flow = art.Put(Node, pouring, order: Depth.Stream);
        flow.Mask = window.Add(Mask.Rectangle(new(width, LongestStream), 0.12f));
        stream = flow.Node;
        stream.Active = false;
        tank = Node.Parent!.Add("Tank", art.Point("water-machine", name + "_tank")).Add(new Particles(DrinkEffects.Tank, Depth.MachineButtons) { StartsByItself = false });
        if (!Splashes) return;
        spray = Node.Add("Spray").Add(new Particles(DrinkEffects.Spray, Depth.Stream) { StartsByItself = false, Tint = Drink.Foaming });
        spray.Node.Add("Churning", new(0, 0.12f)).Add(new Particles(DrinkEffects.Churning, Depth.Stream) { StartsByItself = false, Tint = Drink.Foaming });
    }

    public Tween ComeDown() => Node.MoveLocalTo(down, MoveTime).With(Ease.InOutSine);

    /// <summary>So that umbrellas and straws have room.</summary>
    public Tween GoUp() => Node.MoveLocalTo(down + up, MoveTime).With(Ease.InOutSine);

    public void Open(Drink into)
    {
        (drink, reach, stream.Position, stream.Active) = (into, 0, default, true);
        tank.Play();
        AudioController.PlaySound("bubbles");
    }

    /// <summary>The last of the stream falls into the drink.</summary>
    public void Close()
    {
        tank.Stop();
        stream.MoveYTo(-reach, reach / FallSpeed).With(Ease.InQuad).OnDone(() =>
        {
            (drink, stream.Active) = (null, false);
            spray?.Stop();
        });
    }

    /// <summary>The stream reaches down to the drink, however high that stands.</summary>
    protected override void OnUpdate()
    {
        if (drink == null) return;
        var depth = -Node.FromWorld(drink.Surface).Y;
        reach = MathF.Min(depth, reach + FallSpeed * Time.Delta);
        window.Y = LongestStream / 2 - reach;
        if (spray == null) return;
        spray.Node.WorldPosition = drink.Surface;
        if (reach == depth && !spray.IsRunning) spray.Play();
    }
}
