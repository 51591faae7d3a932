/*
 * Brings a doll to rest in the cabin by shutting off its wishes, life timer and shine before it
 * stands; LeaveElevatorState lets it wish again.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

/// <summary>A doll stands in the elevator, behind its doors, and wishes for nothing.</summary>
public sealed class ElevatorState(PersonageController doll) : ITakerState
{
    const string VoiceKey = "ElevatorVoicePlayed";

    public void Play(ActivityTaker place)
    {
        // The key is kept in the preferences, so the voice is heard on the first ride only, not
        // once for each doll.
        if (!Preferences.HasKey(VoiceKey))
        {
            VoicePlayer.Play(VoiceType.ELEVATOR);
            Preferences.SetInt(VoiceKey, 1);
        }
        var wishes = doll.WishesController;
        wishes.IsCanWish = wishes.IsCanShowWish = false;
        wishes.HideWishCloud();
        wishes.StopResetWish();
        wishes.StopRestartWish();
        doll.ShowLifeTimer(false);
        doll.BreakLifeTimer();
        doll.HideForMask();
        doll.ShowShine(false);
        doll.ActivityComponent.GoStand();
        doll.BreakCurrentActivity();
    }

    public void StopPlay() { }
}
