using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Hub;

namespace Game.Reception.Dolls.Wishes;

/// <summary>
/// The present wish of a doll: a kind of thing, or a kind of place. A wish that nobody meets fades, and after a pause the doll is ready for
/// the next one.
/// </summary>
public sealed class WishController : Component
{
    Routine? restartWishCoroutine, resetWishCoroutine;

    /// <summary>Raised when a wish is over, met or not; with null if the wish was for the other kind.</summary>
    public static event Action<ActivityTaker?>? wishedTakerFree;
    public static event Action<Activity?>? wishedActivityFree;

    public required CloudController Cloud { get; init; }

    /// <summary>How long a wish waits, in seconds: for a small child that has to look for the thing first.</summary>
    public float wishResetDelay { get; init; } = 40;

    public WishActivityType WishedActivityType { get; private set; }
    public Activity? ActivityObject { get; private set; }
    public WishTakerType WishedTakerType { get; private set; }
    public ActivityTaker? ActivityTakerObject { get; private set; }

    public WishActivityType LastWishedActivityType { get; private set; }
    public WishTakerType LastWishedTakerType { get; private set; }

    public Activity? UsedActivityObject { get; set; }
    public ActivityTaker? UsedTakerObject { get; set; }

    /// <summary>Dolls wish for something all the time, so only some of the wishes have a sound.</summary>
    public static bool MayBeHeard => AudioController.MayRepeat("wish", after: 15);

    /// <summary>True while the doll may be given a wish.</summary>
    public bool IsCanWish { get; set; }

    /// <summary>False in the elevator, where wishes aren't shown.</summary>
    public bool IsCanShowWish { get; set; } = true;

    /// <summary>True when the wish was met and is not paid yet.</summary>
    public bool WishCompleted { get; set; }

    public bool IsHasWishActivity => WishedActivityType != WishActivityType.NONE;
    public bool IsHasWishTaker => WishedTakerType != WishTakerType.NONE;
    public bool IsHasNoWish => !IsHasWishActivity && !IsHasWishTaker;

    public bool IsItWishedTaker(ActivityTaker taker) => IsHasWishTaker && taker.WishTakerType == WishedTakerType;

    /// <summary>
    /// True for a place that would meet the wish. Whoever wishes to sit down is content with any seat, also one for which nobody wishes.
    /// </summary>
    public bool IsMetOn(ActivityTaker place) => IsItWishedTaker(place)
        || (WishedTakerType == WishTakerType.SIT && PlaceKinds.Find(place.TakerType) is { Posture: not Posture.Stands });

    public bool IsItWishedActivity(Activity activity) => IsHasWishActivity && activity.WishActivityType == WishedActivityType;

    public void SetWishedActivity(Activity activity)
    {
        IsCanWish = WishCompleted = false;
        ActivityObject = activity;
        WishedActivityType = LastWishedActivityType = activity.WishActivityType;
        StartResetWish();
    }

    public void SetWishedTaker(ActivityTaker taker)
    {
        IsCanWish = WishCompleted = false;
        ActivityTakerObject = taker;
        WishedTakerType = LastWishedTakerType = taker.WishTakerType;
        StartResetWish();
    }

    void ResetWishValues()
    {
        wishedActivityFree?.Invoke(ActivityObject);
        wishedTakerFree?.Invoke(ActivityTakerObject);
        (WishedActivityType, ActivityObject, WishedTakerType, ActivityTakerObject) = (WishActivityType.NONE, null,
            WishTakerType.NONE, null);
    }

    /// <summary>Forgets the wish and is ready for another at once.</summary>
    public void StartWish()
    {
        StartRestartWish(false);
        HideWishCloud();
        IsCanWish = true;
    }

    /// <summary>Forgets the wish.</summary>
    /// <param name="needToRestart">True to make the doll ready for another wish after a pause.</param>
    public void StartRestartWish(bool needToRestart)
    {
        StopRestartWish();
        StopResetWish();
        ResetWishValues();
        if (needToRestart && Node.IsLive) restartWishCoroutine = Run(RestartWish());
    }

    IEnumerator RestartWish()
    {
        yield return Wait.Seconds(Chance.Range(3, 15));
        IsCanWish = true;
    }

    /// <summary>Lets the wish wait for its usual time from now on. In the first lesson it waits for ever.</summary>
    public void StartResetWish()
    {
        StopResetWish();
        if (MainGameController.Instance?.IsTutorialFinidhed() != false && Node.IsLive) resetWishCoroutine = Run(ResetWish());
    }

    IEnumerator ResetWish()
    {
        for (var left = wishResetDelay; left > 0; left -= Time.Delta)
        {
            if (IsBeingMet) left = wishResetDelay;
            yield return null;
        }
        HideWishCloud();
        StartRestartWish(true);
    }

    /// <summary>
    /// True while the player holds the doll or a thing that it wants. After a miss the wish waits for its whole time once more.
    /// </summary>
    bool IsBeingMet => ScriptsController.Instance?.hitChecker?.targetToDrag is { } held && (held.Node == Node || IsItWishedActivity(held));

    public void StopRestartWish() => restartWishCoroutine?.Stop();

    public void StopResetWish() => resetWishCoroutine?.Stop();

    public void HideWishCloud() => Cloud.HideWishCloud();

    public void ShowWishCloud(WishActivityType type)
    {
        if (IsCanShowWish) Cloud.ShowWish(type, ActivityObject?.Node);
    }

    public void ShowWishCloud(WishTakerType type)
    {
        if (IsCanShowWish) Cloud.ShowWish(type, ActivityTakerObject?.Node);
    }

    /// <summary>Shows the last wish once more, this time with a sound.</summary>
    public void ShowWishCloud()
    {
        if (!IsCanShowWish) return;
        if (MayBeHeard) AudioController.PlayUnlessPlaying("sfx_cloud_appearance");
        Cloud.ShowWishCloud();
    }

    /// <summary>Lets the doll speak in pictures.</summary>
    public void ShowEmoji(EmojiReactionData[]? phrase)
    {
        if (IsCanShowWish) Cloud.ShowEmoji(phrase);
    }
}
