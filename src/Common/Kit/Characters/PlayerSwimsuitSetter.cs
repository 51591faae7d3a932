namespace Common.Kit.Characters;

/// <summary>Dresses a doll as the one that the player has brought, in its swimsuit and barefoot.</summary>
public sealed class PlayerSwimsuitSetter : Component
{
    const string UsualSwimsuit = "outfit/swimsuit_0";

    protected override void OnStart()
    {
        var (game, look) = (MainGameController.Instance, Node.Require<DollsSkinController>());
        if (game != null) look.SetSkinIndex(game.GetCurrentSkinIndex());
        look.Equip(game?.GetCurrentSwimsuitSkin() is { Length: > 0 } own ? own : UsualSwimsuit, ItemType.Dress);
        look.Equip(SkinVariant.Nothing, ItemType.Shoes);
    }
}
