namespace Common.Kit.Motion;

/// <summary>Gives the node's sprite a random one of several pictures each time that the scene is built.</summary>
public sealed class SpriteRandomizer(params Picture[] sprites) : Component
{
    protected override void OnCreate() => Node.Require<Sprite>().Picture = Chance.Pick(sprites);
}
