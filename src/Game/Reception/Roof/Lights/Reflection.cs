namespace Game.Reception.Roof.Lights;

/// <summary>The light that a glow throws on the floor.</summary>
sealed class Reflection(Sprite glow) : Component
{
    Sprite floor = null!;

    protected override void OnCreate() => floor = Node.Require<Sprite>();

    protected override void OnLateUpdate() => floor.Tint = glow.Tint;
}
