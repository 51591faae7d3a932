/*
 * Shows and hides the wardrobe. StartEquipDoll is reached in two ways, by a direct call for a doll
 * that has just arrived and by onCustomEquipSelected for one that wants another swimsuit. It hides
 * the floor's interface, passes the doll's number to EquipSwimsuitController and lets the board
 * pop up. That controller's equipFinished then runs Hide, which undoes the first step.
 */
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>Opens the wardrobe of swimsuits for a doll, and closes it when the doll has one.</summary>
public sealed class TestSwimsuitEquip : Component
{
    const float ShowSeconds = 0.32f;

    public required Node swimsuitEquip { get; init; }
    public required Node Board { get; init; }
    public required EquipSwimsuitController equipSwimSuitController { get; init; }

    /// <summary>The floor's interface, which would be in the way while the wardrobe is open.</summary>
    public required ReceptionUIController ObjectsToHide { get; init; }

    FadesAway Whole => field ??= swimsuitEquip.Add<FadesAway>();

    /// <summary>
    /// Closed from the start, without the fading that Whole does later.
    /// </summary>
    protected override void OnCreate() => swimsuitEquip.Active = false;

    protected override void OnEnable()
    {
        PersonageSwimsuitsSettings.onCustomEquipSelected += StartEquipDoll;
        EquipSwimsuitController.equipFinished += Hide;
    }

    protected override void OnDisable()
    {
        PersonageSwimsuitsSettings.onCustomEquipSelected -= StartEquipDoll;
        EquipSwimsuitController.equipFinished -= Hide;
    }

    public void StartEquipDoll(int skinIndex)
    {
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        Whole.Open();
        ObjectsToHide.ShowUIElements(false);
        equipSwimSuitController.SetTargetDollSkinIndex(skinIndex);
        Board.ScaleTo(1, ShowSeconds).From(new(0.7f)).With(Ease.OutBack).InRealTime();
        VoicePlayer.Play(VoiceType.ON_START_CHOOSE_SWIMSUIT);
    }

    /// <summary>
    /// Ignores the number, since there is one wardrobe for every doll.
    /// </summary>
    void Hide(int skinIndex)
    {
        Whole.Close();
        ObjectsToHide.ShowUIElements(true);
    }
}
