namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>A nozzle that comes down over the glass and fills it with water or gas.</summary>
/// <param name="name">The beginning of the names of its picture and its points.</param>
sealed class MachineNozzle(string name, Spout spout) : Component
{
    const float MoveTime = 0.5f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 down = art.Point("water-machine", name + "_nozzle"), up = new(0, art.Number("water-machine", "nozzle_up") / 100);
    Particles tank = null!;

    protected override void OnCreate()
    {
        Node.Position = down + up;
        art.Put(Node, name + "-nozzle", order: SodaDepth.Machine);
        Node.Add("Spout").Add(spout);
        tank = Node.Parent!.Add("Tank", art.Point("water-machine", name + "_tank"))
            .Add(new Particles(DrinkEffects.Tank, SodaDepth.MachineButtons) { StartsByItself = false });
    }

    public Tween ComeDown() => Node.MoveLocalTo(down, MoveTime).With(Ease.InOutSine);

    /// <summary>Lifts the nozzle, so that umbrellas and straws have room.</summary>
    public Tween GoUp() => Node.MoveLocalTo(down + up, MoveTime).With(Ease.InOutSine);

    public void Open(SodaDrink into)
    {
        spout.Open(into.Liquid);
        tank.Play();
        AudioController.PlaySound("bubbles");
    }

    public void Close()
    {
        spout.Close();
        tank.Stop();
    }
}
