using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Swimsuits;

/// <summary>The cabin with the swimsuits: a doll that the player carries there may choose another one.</summary>
sealed class SwimsuitTaker : ActivityTaker
{
    public SwimsuitTaker() => (TakerType, IsForAvatarUsed) = (TakerType.NONE, false);

    /// <summary>Null, so that only the finger counts: who is put down beside the cabin wants no other swimsuit.</summary>
    public override Vector2? HeartFor(Activity guest) => null;

    /// <summary>Refuses a doll that was only tapped, and one that has just chosen because it came from the row.</summary>
    public override bool IsCanBeStanded(Activity target) => target is PersonageActivity { PersonageController: { IsOnDraging: true } }
        && ScriptsController.Instance?.hitChecker.IsTap == false;

    public override void SetActivity(Activity target)
    {
        var doll = ((PersonageActivity)target).PersonageController;
        doll.ActivateBlockingMode();
        doll.SwimsuitSettings.OnCustomSuitSelect();
    }
}
