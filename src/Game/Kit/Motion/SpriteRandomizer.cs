namespace Game.Kit.Motion;

/// <summary>Its sprite shows one of several pictures, another one each time that the scene is built.</summary>
public sealed class SpriteRandomizer(params Picture[] sprites) : Component
{
    protected override void OnCreate() => Node.Require<Sprite>().Picture = Chance.Pick(sprites);
}
