using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Salon;

namespace Game.Reception.Hub;

/// <summary>The part of a floor that knows the dolls in the hall, and the masters.</summary>
public partial class ReceptionController : IReceptionFloor
{
    int IReceptionFloor.MaxDollsInScene => MaxDollsInScene;

    /// <summary>The number of dolls for which the hall has room. With more, one of them has to go home.</summary>
    public int MaxDollsInScene { get; init; } = 5;

    public IReadOnlyList<MasterController> masters => field ??= [.. Node.Scene!.Root.AllBelow<MasterController>()];

    public IReadOnlyList<DollsSkinController> ActiveDollsInReception => dollsPositionInReception;

    public IReadOnlyList<MasterController> GetAllMasters() => masters;

    public MasterController? GetMaster(CabinetType cabinet) => masters.FirstOrDefault(master => master.GetCabinetType() == cabinet);

    public DollsSkinController? GetDollInReceptionByIndex(int skinIndex) =>
        dollsPositionInReception.Find(doll => doll.SkinIndex == skinIndex);

    public List<PersonageController> GetAllDolls() => dolls.FindAll(doll => doll.Node.IsLive);

    public bool IsPresentActiveDoll() => dolls.Exists(doll => doll.Node.IsLive);

    /// <summary>True if something with this area and sorting order covers the face of a doll.</summary>
    public bool IsFaceBehind(Box area, int order)
    {
        const float near = 4; // farther dolls needn't be posed
        foreach (var doll in dolls)
            if (doll.Node.IsLive && doll.Body.SortingOrder < order
                && MathF.Abs(doll.Node.WorldPosition.X - area.Center.X) < near && doll.SkinsController.Face.Overlaps(area)) return true;
        return false;
    }

    /// <summary>
    /// True if something with this area covers the cloud of a doll whose head is in view: two wishes on top of each other look like one.
    /// </summary>
    public bool IsCloudBehind(Box area)
    {
        foreach (var doll in dolls)
            if (doll.ControllerCloud is { isShowed: true, Node.IsLive: true } cloud
                && Camera.Main!.View.Contains(cloud.Node.WorldPosition) && cloud.Cloud.Area.Overlaps(area)) return true;
        return false;
    }

    /// <summary>
    /// The doll that the player has carried, brought or chosen last. It is the served one, unless that waits in the elevator.
    /// </summary>
    public PersonageController? LastTouched { get; set; }

    /// <summary>The doll that is being served; null if it isn't in the hall.</summary>
    public PersonageController? GetCurrentDoll()
    {
        var index = MainGameController.Instance?.currentDollSkin;
        var doll = dolls.Find(doll => doll.GetSkinIndex() == index);
        if (doll == null) Log.Error($"PersonageController whit index {index} not found");
        return doll is { Node.IsLive: true } ? doll : null;
    }

    /// <param name="place">A point of the world; of the screen for one that comes <paramref name="byDrag"/>.</param>
    public void SetDoll(int skinIndex, Vector2 place, bool byDrag, bool needInitialization, DollTypeBuy dollTypeBuy)
    {
        if (GetDollInReceptionByIndex(skinIndex) != null) return;
        var doll = dolls.Find(doll => doll.GetSkinIndex() == skinIndex && !doll.Node.Active) ?? AddDoll();
        doll.Node.WorldPosition = byDrag ? GetScreen.FindCamera().ToWorld(place) : place;
        var guest = doll.ActivityComponent;
        guest.Goal = byDrag ? HitChecker.CheckTaker(guest) ?? HitChecker.CheckGuest(guest)?.currentTaker : null;
        if (byDrag) OnDollAddWithPanel?.Invoke(doll, false);
        doll.Node.Active = true;
        doll.SkinsController.SetSkinIndex(skinIndex);
        if (byDrag) Serve(doll);
        doll.PriorityController.SetPriorityIndex(ScriptsController.Instance?.dollsLifetimeActivator?.GetCurrentIndex() ?? 1);
        if (needInitialization)
        {
            doll.Initialize();
            doll.CheckMode();
        }
        doll.MovementController.CorrectPosition();
        if (!byDrag) doll.MovementController.ComeInView(doll.Node.WorldPosition);
        else if (guest.Goal == null) doll.MovementController.StandInSight();
        doll.SkinsController.SetBuyDollType(dollTypeBuy);
        dollsPositionInReception.Add(doll.SkinsController);
        dollAdd?.Invoke(doll, needInitialization);
    }

    /// <summary>
    /// Makes a doll that the player has brought from the row, or chosen by its face, the served one, as if it had been carried about the
    /// hall: taps and the elevator mean it from now on. Only a chosen one takes the place of a doll that waits in the elevator.
    /// </summary>
    public void Serve(PersonageController doll, bool isChosen = false)
    {
        LastTouched = doll;
        if (!isChosen && elevatorController is { KeepsServed: true }) return;
        MainGameController.Instance?.SetCurrentDollData(doll.GetSkinIndex(), doll.SkinsController.SwimsuitSkin);
        doll.MovementController.SettleHere();
        foreach (var other in GetAllDolls().Where(other => other != doll)) other.ShowShine(false);
        doll.ShowShine(doll.Shadow.IsShown);
    }

    public void ShowPlaceFor(Vector2? feet)
    {
        var guest = feet is { } place ? new HangingDoll { Feet = GetScreen.FindCamera().ToWorld(place) } : null;
        ScriptsController.Instance?.hitChecker.Light.Show(guest == null ? null : HitChecker.CheckTaker(guest), guest);
    }

    /// <summary>Stands for a doll that hangs from the finger over the row, as the floor's own doll is not there yet.</summary>
    sealed class HangingDoll : Activity
    {
        public HangingDoll() => ActivityType = ActivityType.PERSONAGE;

        public required Vector2 Feet { get; init; }

        public override Box Outline => PersonageActivity.OutlineAt(Feet);

        public override void Action(ActivityTaker? taker) { }

        public override void BreakAction(ActivityTaker? taker) { }
    }

    PersonageController AddDoll()
    {
        var doll = parentForDollPerfab.AddFloorDoll();
        dolls.Add(doll);
        return doll;
    }

    /// <summary>Removes a doll from the hall. If it was the served one, the doll that came last takes its place.</summary>
    public void RemoveDoll(int skinIndex)
    {
        dollsPositionInReception.RemoveAll(doll => doll.SkinIndex == skinIndex);
        if (MainGameController.Instance?.currentDollSkin != skinIndex) return;
        if (dolls.FindLast(doll => dollsPositionInReception.Contains(doll.SkinsController)) is { } next) Serve(next);
    }
}
