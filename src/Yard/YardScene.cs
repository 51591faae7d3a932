using Yard.Corners;
namespace Yard;

/// <summary>Every facility of the engine, one corner each, to be seen and tried by hand.</summary>
public sealed class YardScene : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#CFE8FF") });
        DollCorner.Build(Root, new(-8, -4));
        DrawingCorner.Build(Root, new(-8, 3.8f));
        ParticleCorner.Build(Root, new(-3, 0.3f));
        InterfaceCorner.Build(Root);
        PaintCorner.Build(Root, new(7.5f, -1.5f));
        PhysicsCorner.Build(Root, new(2.4f, -4.8f));
        TweenCorner.Build(Root, new(-9.2f, 1.2f));
    }
}
