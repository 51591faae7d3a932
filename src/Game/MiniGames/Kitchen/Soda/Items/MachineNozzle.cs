using Game.Kit.Kitchen;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>Comes down over the glass, and lets water or gas flow into it.</summary>
/// <param name="name">With which the names of its picture and its points begin.</param>
sealed class MachineNozzle(string name, Spout spout) : Component
{
    const float MoveTime = 0.5f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 down = art.Point("water-machine", name + "_nozzle"), up = new(0, art.Number("water-machine", "nozzle_up") / 100);
    Particles tank = null!;

    protected override void OnCreate()
    {
        Node.Position = down + up;
        art.Put(Node, name + "-nozzle", order: Depth.Machine);
        Node.Add("Spout").Add(spout);
        tank = Node.Parent!.Add("Tank", art.Point("water-machine", name + "_tank"))
            .Add(new Particles(DrinkEffects.Tank, Depth.MachineButtons) { StartsByItself = false });
    }

    public Tween ComeDown() => Node.MoveLocalTo(down, MoveTime).With(Ease.InOutSine);

    /// <summary>So that umbrellas and straws have room.</summary>
    public Tween GoUp() => Node.MoveLocalTo(down + up, MoveTime).With(Ease.InOutSine);

    public void Open(Drink into)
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
