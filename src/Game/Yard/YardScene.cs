namespace Game.Yard;

/// <summary>Every facility of the engine, one corner each, to be seen and tried by hand.</summary>
public sealed class YardScene : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#CFE8FF") });
        Root.Add("Sofa").Add(new Sprite("room/sofa-back"));
        Root.Add("Tinted", new(5, 0)).Add(new Sprite("room/plant") { Tint = Color.Hex("#FF88CC") });
        DollCorner.Build(Root, new(-8, -4));
    }
}
