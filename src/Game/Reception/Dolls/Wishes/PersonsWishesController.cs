using Common.Kit.Lessons;
using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Hub;
using Game.Reception.Lessons;

namespace Game.Reception.Dolls.Wishes;

/// <summary>
/// Gives the dolls of a floor their wishes, a few at a time. Dolls wish only for things and places that are there, free and in their part
/// of the floor.
/// </summary>
public sealed class PersonsWishesController : Component
{
    /// <summary>The kinds of things and places for which only one doll at a time may wish.</summary>
    static readonly HashSet<WishActivityType> dublicateActivitiesExceptions = [WishActivityType.TV, WishActivityType.HOT,
        WishActivityType.READ];

    static readonly HashSet<WishTakerType> dublicateTakersExceptions =
    [
        WishTakerType.BATH, WishTakerType.FOOT_BATH, WishTakerType.SOLARIUM, WishTakerType.BARBER, WishTakerType.MAKE_UP,
        WishTakerType.CREATE_DRESS, WishTakerType.NAILS, WishTakerType.FITTING, WishTakerType.CREATE_ACCESSORY,
    ];

    const float FirstPause = 3;

    readonly List<PersonageController> dolls = [];
    readonly HashSet<Activity> wishedActivities = [], usedActivities = [];
    readonly HashSet<ActivityTaker> wishedTakers = [], usedTakers = [];
    List<Activity> allActivities = [];
    List<ActivityTaker> allTakers = [];

    /// <summary>The seconds between two rounds of wishes.</summary>
    public float wishesInerval { get; init; } = 8;

    /// <summary>The most wishes of one round.</summary>
    public int wishesMaxCount { get; init; } = 2;

    /// <summary>The hand that shows the player what a doll wants.</summary>
    public AvatarFinger? AvatarFinger { get; init; }

    static bool IsTutorialFinished => MainGameController.Instance?.IsTutorialFinidhed() != false;

    protected override void OnEnable()
    {
        WishController.wishedActivityFree += WishedActivityFree;
        WishController.wishedTakerFree += WishedTakerFree;
        PersonageController.activityTaken += OnActivityTaken;
        PersonageController.activityFree += OnActivityFree;
        PersonageController.takerTaken += OnTakerTaken;
        PersonageController.takerFree += OnTakerFree;
        PersonageController.onHide += OnDollRemove;
        ReceptionController.dollAdd += OnDollAdd;
    }

    protected override void OnDisable()
    {
        WishController.wishedActivityFree -= WishedActivityFree;
        WishController.wishedTakerFree -= WishedTakerFree;
        PersonageController.activityTaken -= OnActivityTaken;
        PersonageController.activityFree -= OnActivityFree;
        PersonageController.takerTaken -= OnTakerTaken;
        PersonageController.takerFree -= OnTakerFree;
        PersonageController.onHide -= OnDollRemove;
        ReceptionController.dollAdd -= OnDollAdd;
    }

    void WishedActivityFree(Activity? item) { if (item != null) wishedActivities.Remove(item); }
    void WishedTakerFree(ActivityTaker? place) { if (place != null) wishedTakers.Remove(place); }
    void OnActivityTaken(Activity item) => usedActivities.Add(item);
    void OnActivityFree(Activity item) => usedActivities.Remove(item);
    void OnTakerTaken(ActivityTaker place) => usedTakers.Add(place);
    void OnTakerFree(ActivityTaker place) => usedTakers.Remove(place);
    void OnDollRemove(Node node) => dolls.RemoveAll(doll => doll.Node == node);

    void OnDollAdd(PersonageController doll, bool initialized)
    {
        if (!doll.Node.IsLive || dolls.Contains(doll)) return;
        dolls.Add(doll);
        if (!IsTutorialFinished && Preferences.HasKey(NewFingerTutorial.TutorialKey))
            GenerateWishForCurrentDoll(doll,
                NewFingerTutorial.Saved == TutorialSteps.SwipeAvatarToPositionInFirstZone ? WishTakerType.NAILS : WishTakerType.SIT);
    }

    protected override void OnStart() => Begin();

    void Begin()
    {
        LoadAllActivitiesAndTakers();
        Run(GenerateWishes());
    }

    public void LoadAllActivitiesAndTakers()
    {
        var floor = ScriptsController.Instance?.floorController;
        var hall = Node.Scene!.Root;
        allActivities = [.. hall.AllBelow<Activity>(inactiveToo: false)
            .Where(item => item is { IsForAvatarUsed: true, WishActivityType: not WishActivityType.NONE }
                && floor?.IsCabinetActive(item.CabinetType) != false && WishPictures.Has(item.WishActivityType))];
        allTakers = [.. hall.AllBelow<ActivityTaker>(inactiveToo: false)
            .Where(place => place is { IsForAvatarUsed: true, WishTakerType: not WishTakerType.NONE }
                && floor?.IsCabinetActive(PartOf(place)) != false && WishPictures.Has(place.WishTakerType))];
    }

    static CabinetType PartOf(ActivityTaker place) =>
        ScriptsController.Instance?.floorController.Plan.PartOf(place.CabinetType, place.Node.WorldPosition.X) ?? place.CabinetType;

    /// <summary>Begins anew when a room was opened, because there is more to wish for.</summary>
    public void OnMasterBallController_open(CabinetType cabinet)
    {
        StopGenerate();
        Begin();
    }

    public void StopGenerate() => StopRoutines();

    IEnumerator GenerateWishes()
    {
        yield return Wait.Seconds(FirstPause);
        while (true)
        {
            yield return Wait.Seconds(wishesInerval);
            if (dolls.Count == 0 || !IsTutorialFinished || TutorialForElevator.IsTeaching) continue;
            for (var count = Math.Min(Chance.Range(1, dolls.Count), wishesMaxCount); count > 0; count--) GenerateWish();
        }
    }

    void GenerateWish()
    {
        if (Chance.Coin) _ = CheckActivity() ?? (object?)CheckTaker();
        else _ = CheckTaker() ?? (object?)CheckActivity();
    }

    /// <summary>Offers one free thing to the dolls. The first that may wish for it takes the wish.</summary>
    Activity? CheckActivity()
    {
        Chance.Shuffle(allActivities);
        var item = allActivities.Find(item => item.Node.IsLive && item is not ItemActivity { IsTakable: false } && !IsOn(item)
            && !wishedActivities.Contains(item) && !usedActivities.Contains(item));
        if (item == null) return null;
        var doll = dolls.Find(doll => CanWish(doll, item.CabinetType) && doll.WishesController is var wishes
            && wishes.LastWishedActivityType != item.WishActivityType
                && wishes.UsedActivityObject?.WishActivityType != item.WishActivityType
                && (item as ItemActivity)?.Kind.Use?.IsRefusedAt?.Invoke(doll.Node.WorldPosition) != true);
        if (doll == null) return item;
        doll.WishesController.SetWishedActivity(item);
        doll.WishesController.ShowWishCloud(item.WishActivityType);
        if (dublicateActivitiesExceptions.Contains(item.WishActivityType)) wishedActivities.Add(item);
        return item;
    }

    /// <summary>True for a device that runs already, or what controls it: the player could only switch it off.</summary>
    static bool IsOn(Activity item) => ((item as ItemActivity)?.Controls ?? item as StationaryActivity) is { isActive: true };

    ActivityTaker? CheckTaker()
    {
        Chance.Shuffle(allTakers);
        var place = allTakers.Find(place => place.Node.IsLive && !wishedTakers.Contains(place) && !usedTakers.Contains(place));
        if (place == null) return null;
        var part = PartOf(place);
        var doll = dolls.Find(doll => CanWish(doll, part) && doll.WishesController is var wishes
            && (place.WishTakerType != WishTakerType.SIT || !doll.IsOnTaker)
            && wishes.LastWishedTakerType != place.WishTakerType && wishes.UsedTakerObject?.WishTakerType != place.WishTakerType);
        if (doll == null) return place;
        doll.WishesController.SetWishedTaker(place);
        doll.WishesController.ShowWishCloud(place.WishTakerType);
        if (dublicateTakersExceptions.Contains(place.WishTakerType)) wishedTakers.Add(place);
        return place;
    }

    /// <summary>
    /// True if the doll may be given a wish. One that still enjoys the last wish, which is not paid yet, talks with a master or was sent
    /// elsewhere may not.
    /// </summary>
    static bool CanWish(PersonageController doll, CabinetType cabinet) =>
        doll is { Node.IsLive: true, IsOnDialog: false, IsEnjoying: false, MovementController.IsSent: false }
            && doll is { ActivityComponent.Collider.Enabled: true, WishesController.IsCanWish: true }
            && doll.CabinetPositionChecker.CabinetTypeIn == cabinet;

    /// <summary>
    /// Gives the doll the wish that a step of the first lesson is about. Until it is met, the doll always comes back to it.
    /// </summary>
    public void GenerateWishForCurrentDoll(PersonageController doll, WishTakerType type)
    {
        var lastStep = type == WishTakerType.NAILS ? TutorialSteps.SwipeAvatarToPositionInFirstZone : TutorialSteps.SwipeToWishPosition;
        Run(GenerateWishForTargetDoll());

        IEnumerator GenerateWishForTargetDoll()
        {
            yield return Wait.Seconds(FirstPause);
            while (doll.Node.IsLive && NewFingerTutorial.Saved <= lastStep)
            {
                if (doll is { IsOnTaker: false, IsOnDraging: false } && !IsInView(doll.WishesController.ActivityTakerObject))
                    WishFor(type, doll);
                yield return Wait.Seconds(1);
            }
        }
    }

    /// <summary>True if the place is in view. In the first lesson the player can't look for it elsewhere.</summary>
    static bool IsInView(ActivityTaker? place) => place != null && FromMiddle(place) < Camera.Main!.View.Width / 2;

    static float FromMiddle(ActivityTaker place) => MathF.Abs(place.Node.WorldPosition.X - Camera.Main!.Node.X);

    void WishFor(WishTakerType type, PersonageController doll)
    {
        if (allTakers.Where(place => place.WishTakerType == type).MinBy(FromMiddle) is not { } place) return;
        doll.WishesController.StartRestartWish(false);
        doll.WishesController.SetWishedTaker(place);
        doll.WishesController.ShowWishCloud(type);
    }
}
