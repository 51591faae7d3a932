using Common.Characters.Fitting;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>Six swimsuits to choose from, and the doll that tries them on. The one that it wore last is chosen already.</summary>
public sealed class EquipSwimsuitController : Component
{
    const float ButtonSeconds = 0.2f;

    /// <summary>The seconds in which the child may look at the swimsuits before a hand points at the green button.</summary>
    const float Looking = 5;

    IReadOnlyList<SkinItemButton> items = [];
    bool swimsuitSet;

    /// <summary>Raised with the doll's number when the doll has its swimsuit.</summary>
    public static event Action<int>? equipFinished;

    public required DollsSkinController skinsController { get; init; }

    /// <summary>The node below which the buttons with the swimsuits lie.</summary>
    public required Node _itemsHolder { get; init; }
    public required Button _completeButton { get; init; }

    public int targetDollSkinIndex { get; private set; } = -1;

    DefaultHintService Hints => DefaultHintService.Of(Node);

    protected override void OnCreate()
    {
        items = [.. _itemsHolder.AllBelow<SkinItemButton>()];
        foreach (var item in items) item.OnSucceededClick += Choose;
        _completeButton.Clicked += FinishEquip;
    }

    public void SetTargetDollSkinIndex(int index)
    {
        targetDollSkinIndex = index;
        skinsController.SetSkinIndex(index);
        var usual = Swimwear.Of(index, skinsController.GetCurrentSkinByItemType(ItemType.Dress));
        skinsController.Equip(SkinVariant.Nothing, ItemType.Shoes);
        swimsuitSet = false;
        _completeButton.Node.Scale = default;
        foreach (var item in items) item.SetSelectedState(item.Skin == usual);
        PutOn(usual, ItemType.Dress);
        Hints.Patience = Looking;
        Hints.StartTapHint(_completeButton.Node);
    }

    void PutOn(string skin, ItemType type)
    {
        if (!swimsuitSet) _completeButton.Node.ScaleTo(1, ButtonSeconds).With(Ease.InOutSine);
        swimsuitSet = true;
        skinsController.Equip(skin, type);
        skinsController.SwimsuitSkin = skin;
    }

    void Choose(ItemType type, string skin)
    {
        AudioController.PlaySound("cloth");
        PutOn(skin, type);
        skinsController.Node.Require<PersonageAnimationController>()
            .FunAnimationThenIdle(Chance.Pick([Feeling.Cheer, Feeling.Laugh, Feeling.Jump]), PersonagePosition.STAY);
    }

    public void FinishEquip()
    {
        if (!swimsuitSet) return;
        swimsuitSet = false;
        Hints.CancelHint();
        _completeButton.Node.ScaleTo(0, ButtonSeconds).With(Ease.InOutSine);
        if (skinsController.SwimsuitSkin is { } chosen) Swimwear.Remember(targetDollSkinIndex, chosen);
        MainGameController.Instance?.SetCurrentSwimsuitSkin(skinsController.SwimsuitSkin);
        equipFinished?.Invoke(targetDollSkinIndex);
    }
}
