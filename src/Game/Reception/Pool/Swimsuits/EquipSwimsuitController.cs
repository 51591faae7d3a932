using Game.Characters;
using Game.Kit.Panels;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>Six swimsuits to choose from, and the doll that tries them on.</summary>
public sealed class EquipSwimsuitController : Component
{
    const float ButtonSeconds = 0.2f;

    bool swimsuitSet;

    /// <summary>The doll of that number has its swimsuit.</summary>
    public static event Action<int>? equipFinished;

    public required DollsSkinController skinsController { get; init; }

    /// <summary>Each with the outfit that it stands for.</summary>
    public required IReadOnlyList<(Button Button, string Skin)> items { get; init; }
    public required Button _completeButton { get; init; }

    public int targetDollSkinIndex { get; private set; } = -1;

    protected override void OnCreate()
    {
        foreach (var (button, skin) in items) button.Clicked += () => Choose(button, skin);
        _completeButton.Clicked += FinishEquip;
    }

    public void SetTargetDollSkinIndex(int index)
    {
        targetDollSkinIndex = index;
        skinsController.SetSkinIndex(index);
        skinsController.Equip(SkinVariant.Nothing, ItemType.Shoes);
        swimsuitSet = false;
        _completeButton.Node.Scale = default;
        foreach (var (button, _) in items) button.Node.Require<SelectedIconChanger>().SetSelected(false);
    }

    void Choose(Button button, string skin)
    {
        if (!swimsuitSet) _completeButton.Node.ScaleTo(1, ButtonSeconds).With(Ease.InOutSine);
        swimsuitSet = true;
        AudioController.PlaySound("cloth");
        skinsController.Equip(skin, ItemType.Dress);
        skinsController.SwimsuitSkin = skin;
        skinsController.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(Chance.Pick([Feeling.Cheer, Feeling.Laugh, Feeling.Jump]), PersonagePosition.STAY);
        foreach (var (other, _) in items) other.Node.Require<SelectedIconChanger>().SetSelected(other == button);
    }

    public void FinishEquip()
    {
        if (!swimsuitSet) return;
        swimsuitSet = false;
        _completeButton.Node.ScaleTo(0, ButtonSeconds).With(Ease.InOutSine);
        MainGameController.Instance?.SetCurrentDollData(skinsController.SkinIndex, skinsController.SwimsuitSkin);
        equipFinished?.Invoke(targetDollSkinIndex);
    }
}
