using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>
/// A master with the things of the trade: the player may hand one over, and now and then, when the master comes into view again, it takes
/// one by itself. It shows what can be done with it and puts it back.
/// </summary>
public sealed class MasterTaker : ActivityTaker
{
    MasterRoutine? next, last;
    bool isNeedToPlayActivity = true;

    public MasterTaker(MasterRole role)
    {
        (TakerType, HitIndexDrop, IsForAvatarUsed, CabinetType) = (TakerType.MASTER, 1, false, role.Cabinet);
        activitiesTypes = [.. role.Routines.Select(routine => routine.Item)];
        activitiesNotReplacable = [];
    }

    MasterController Master => field ??= Node.Require<MasterController>();

    protected override void OnEnable() => CameraMoving.fixEnd += OnCameraFixed;

    protected override void OnDisable() => CameraMoving.fixEnd -= OnCameraFixed;

    /// <summary>Chooses a thing while the master is out of view, and shows it as soon as the master is seen.</summary>
    void OnCameraFixed()
    {
        if (!Master.CanPlayActivity) return;
        if (!Master.IsVisible)
        {
            Choose();
            isNeedToPlayActivity = true;
        }
        else if (isNeedToPlayActivity)
        {
            isNeedToPlayActivity = false;
            if (next != null && Find(next.Item) is { } thing) SetActivity(thing);
        }
    }

    void Choose()
    {
        MasterRoutine[] others = [.. Master.Role.Routines.Where(routine => routine != last)];
        if (others.Length > 0) next = last = Chance.Pick(others);
    }

    MovableActivity? Find(ActivityType type) =>
        Node.Parent!.AllBelow<MovableActivity>(inactiveToo: false)
            .FirstOrDefault(thing => thing.ActivityType == type && thing.currentTaker == null && !thing.isThisObject);

    public override void Action(Activity target)
    {
        if (Array.Find(Master.Role.Routines, routine => routine.Item == target.ActivityType) is not { } routine) return;
        StopRoutines();
        Master.KillAllMovements();
        Master.IsWithActivity = true;
        Master.SetSkin(routine.Skin, target.ID);
        Master.StartFun(routine.Fun, loop: false);
        if (routine.Item == ActivityType.COOKIE) AudioController.PlaySound("sfx_eat_cookies");
        Run(GiveBackSoon(Master.GetFunAnimationDuration(routine.Fun)));
    }

    IEnumerator GiveBackSoon(float seconds)
    {
        yield return Wait.Seconds(seconds);
        BreakAction(null);
        Master.StartRandomMoving();
    }

    protected override void Left(Activity target)
    {
        StopRoutines();
        Master.SetSkin(MasterSkins.None);
        Master.IsWithActivity = false;
    }
}
