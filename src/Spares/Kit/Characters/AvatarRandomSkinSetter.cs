namespace Spares.Kit.Characters;

/// <summary>Dresses a doll at random, with one thing of each kind.</summary>
public sealed class AvatarRandomSkinSetter(params (ItemType Type, string[] Items)[] wardrobe) : Component
{
    protected override void OnStart()
    {
        var look = Node.Require<DollsSkinController>();
        foreach (var (type, items) in wardrobe) look.Equip(Chance.Pick(items), type);
    }
}
