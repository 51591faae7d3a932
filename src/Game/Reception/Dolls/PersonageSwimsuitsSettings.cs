using Game.Reception.Hub;
using Game.Reception.Pool.Swimsuits;

namespace Game.Reception.Dolls;

/// <summary>Changes the doll into a swimsuit and back into what it wore.</summary>
public sealed class PersonageSwimsuitsSettings : Component
{
    string? oldDressSkin, oldShoes;

    /// <summary>Raised when a doll wears its own clothes again.</summary>
    public static event Action? onBackInOldDress;

    /// <summary>Raised with the number of a doll that is about to choose a swimsuit.</summary>
    public static event Action<int>? onCustomEquipSelected;

    PersonageController Doll => field ??= Node.Require<PersonageController>();
    DollsSkinController Look => Doll.SkinsController;

    public bool IsInOldSwimsuit { get; private set; } = true;

    protected override void OnEnable() => EquipSwimsuitController.equipFinished += OnEquipFinished;

    protected override void OnDisable() => EquipSwimsuitController.equipFinished -= OnEquipFinished;

    /// <summary>Called when the wardrobe is done with a doll.</summary>
    public void OnEquipFinished(int skinIndex)
    {
        if (skinIndex != Doll.GetSkinIndex()) return;
        ShowMagicEffect();
        SetCustomSwimsuit();
        Doll.ActivateSimpleMode();
        ScriptsController.Instance?.floorController.Serve(Doll);
    }

    /// <summary>Puts on the swimsuit that was chosen on the panel.</summary>
    public void SetCustomSwimsuit()
    {
        Look.SwimsuitSkin = MainGameController.Instance?.currentDollSwimsuitSkin;
        SetCustomSwimsuit(Look.SwimsuitSkin);
    }

    public void SetCustomSwimsuit(string? newSwimsuit)
    {
        if (IsInOldSwimsuit)
            (oldDressSkin, oldShoes) = (Look.GetCurrentSkinByItemType(ItemType.Dress), Look.GetCurrentSkinByItemType(ItemType.Shoes));
        IsInOldSwimsuit = false;
        if (string.IsNullOrEmpty(newSwimsuit)) return;
        Look.Equip(newSwimsuit, ItemType.Dress);
        Look.Equip(SkinVariant.Nothing, ItemType.Shoes);
    }

    public void OnCustomSuitSelect() => onCustomEquipSelected?.Invoke(Doll.GetSkinIndex());

    /// <summary>Lets the doll come in the swimsuit that it wore last; the first time, in one that suits it.</summary>
    public void OnRandomSuitSelect()
    {
        Look.SwimsuitSkin = Swimwear.Of(Doll.GetSkinIndex(), Look.GetCurrentSkinByItemType(ItemType.Dress));
        if (MainGameController.Instance is { } game && game.currentDollSkin == Doll.GetSkinIndex())
            game.SetCurrentSwimsuitSkin(Look.SwimsuitSkin);
        SetCustomSwimsuit(Look.SwimsuitSkin);
        Doll.ActivateSimpleMode();
    }

    public void OnBackInDress()
    {
        if (IsInOldSwimsuit) return;
        IsInOldSwimsuit = true;
        ShowMagicEffect();
        if (oldDressSkin != null) Look.Equip(oldDressSkin, ItemType.Dress);
        if (oldShoes != null) Look.Equip(oldShoes, ItemType.Shoes);
        onBackInOldDress?.Invoke();
    }

    void ShowMagicEffect() => Particles.Show(Effects.Stars, Node.WorldPosition + new Vector2(0, 2), order: Halls.FloorDepth.Carried);
}
