/*
 * Sends a doll that arrives in its old swimsuit to the wardrobe before it does anything else.
 * StartEquip remembers the doll, clears the interface and, after a pause, opens the wardrobe
 * through swimsuitEquip. The static event equipFinished leads back to FinishEquip, which releases
 * the doll. Between the two, _currentEquipCharacter holds the doll, and IsDressing reads it.
 */
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>Dolls that the player brings from the row choose a swimsuit first, once during a visit.</summary>
public sealed class DollsIIIFloorEquipFromSwimsuitService : Component
{
    const float LookAround = 1;

    PersonageController? _currentEquipCharacter;

    public required TestSwimsuitEquip swimsuitEquip { get; init; }

    protected override void OnEnable()
    {
        ReceptionController.OnDollAddWithPanel += StartEquip;
        EquipSwimsuitController.equipFinished += FinishEquip;
    }

    protected override void OnDisable()
    {
        ReceptionController.OnDollAddWithPanel -= StartEquip;
        EquipSwimsuitController.equipFinished -= FinishEquip;
    }

    /// <summary>True while the wardrobe is open for this doll, or about to open.</summary>
    public bool IsDressing(PersonageController doll) => doll == _currentEquipCharacter;

    void StartEquip(PersonageController doll, bool initialized)
    {
        // A second event for the same doll ends here, so its wardrobe is not opened twice.
        if (IsDressing(doll) || !doll.SwimsuitSettings.IsInOldSwimsuit) return;
        _currentEquipCharacter = doll;
        ScriptsController.Instance!.dollListController.Panel.Hide();
        ShowHiddenObjects(false);
        Run(Open());

        IEnumerator Open()
        {
            yield return Wait.RealSeconds(LookAround);
            swimsuitEquip.StartEquipDoll(doll.GetSkinIndex());
        }
    }

    void FinishEquip(int skinIndex)
    {
        // The event also comes when a doll chose at the cabin; then no doll is remembered, or the
        // number differs, and nothing here may change.
        if (_currentEquipCharacter is not { } doll || doll.GetSkinIndex() != skinIndex) return;
        ShowHiddenObjects(true);
        doll.ActivateSimpleMode();
        _currentEquipCharacter = null;
    }

    public void ShowHiddenObjects(bool show) => ScriptsController.Instance!.UIController.ShowUIElements(show);
}
