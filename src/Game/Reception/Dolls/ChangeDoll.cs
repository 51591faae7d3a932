using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>
/// Shows the served doll, with its place among those of the hall. The arrows beside its face choose another one. A press on the face leads
/// the view to it.
/// </summary>
public sealed class ChangeDoll : Component
{
    static readonly Color shown = Color.Hex("#FF3D8B"), other = Color.Hex("#C9BCE6"), empty = Color.Hex("#F1ECFB");

    readonly List<PersonageController> personageControllers = [];
    readonly List<Image> dots = [];
    Routine? refreshing;

    public required Button left { get; init; }
    public required Button right { get; init; }
    public required Button current { get; init; }
    public required AvatarVisualComponent avatarVisual { get; init; }

    /// <summary>Shown in place of a face while nobody is here.</summary>
    public required Node Nobody { get; init; }

    public required Label visualText { get; init; }

    /// <summary>The place of the served doll among those of the hall.</summary>
    public int Index => Math.Max(0, IndexOf(MainGameController.Instance?.currentDollSkin));

    /// <summary>The doll to which the view is on its way.</summary>
    public PersonageController? TargetDoll { get; set; }

    static ScriptsController Floor => ScriptsController.Instance!;

    static IReadOnlyList<DollsSkinController> Dolls => Floor.floorController.ActiveDollsInReception;

    /// <summary>True during the lessons, which hold the view and are given with the served doll.</summary>
    public static bool IsOnTutorial => !CameraMoving.MayMove;

    static int IndexOf(int? skinIndex) => Dolls.ToList().FindIndex(doll => doll.SkinIndex == skinIndex);

    /// <summary>Adds the buttons beside the button of the settings.</summary>
    public static ChangeDoll AddTo(Node root)
    {
        const float size = 108, step = 101;
        var holder = root.AddCanvas("Who is here")
            .Node.AddFrame("Dolls of the hall", CornerPlace.Right(2.05f), new(2 * step + size, size), At.TopRight).Node;
        Button Arrow(int side)
        {
            var button = holder.AddButton("ui/buttons/round-neutral", "ui/symbols/arrow", position: new(side * step, 0), size: new(96, 102),
                name: side < 0 ? "Previous doll" : "Next doll");
            button.StepsOn = true;
            if (side < 0) button.Face!.Node.Children[0].Rotation = 180;
            return button;
        }
        var face = holder.AddButton("ui/buttons/round-primary", position: default, size: new(size * 1.1f, size * 1.17f),
            name: "Doll shown");
        var avatar = face.Face!.Node.AddAvatar(SkinVariant.Default, size: 88);
        var nobody = face.Face.Node.AddFrame("Nobody", default, new(88)).Node;
        nobody.Add(new FrameMask { Radius = 44 });
        nobody.Add(new Image { Tint = empty, TakesTouches = false });
        nobody.AddImage("ui/roster/silhouette", new(0, -5), new(90)).KeepsShape = true;
        var plate = holder.AddImage("ui/counters/pill", new(0, -74), new(124, 66));
        plate.TakesTouches = false;
        return holder.Add(new ChangeDoll
        {
            left = Arrow(-1), right = Arrow(1), current = face, avatarVisual = avatar, Nobody = nobody,
            visualText = plate.Node.AddLabel("", new(0, 12), 23),
        });
    }

    protected override void OnCreate()
    {
        left.Clicked += LeftButton;
        right.Clicked += RightButton;
        current.Clicked += FocusOnCurrentDoll;
    }

    protected override void OnEnable()
    {
        ReceptionController.dollAdd += UpdateAddDolls;
        PersonageController.onHide += OnDollRemove;
        CameraFollow.movementFinished += Greet;
        Refresh();
    }

    protected override void OnDisable()
    {
        ReceptionController.dollAdd -= UpdateAddDolls;
        PersonageController.onHide -= OnDollRemove;
        CameraFollow.movementFinished -= Greet;
        UnsubcribleDollsDrag();
    }

    public void UpdateAddDolls(PersonageController doll, bool initialized) => Refresh();

    void OnDollRemove(Node doll) => Refresh();

    void Refresh()
    {
        refreshing?.Stop();
        refreshing = Run(RefreshSoon());
    }

    /// <summary>Renews the list of dolls a frame later, when the floor itself knows who is there.</summary>
    IEnumerator RefreshSoon()
    {
        yield return null;
        UnsubcribleDollsDrag();
        personageControllers.AddRange(Floor.floorController.GetAllDolls());
        foreach (var doll in personageControllers) doll.ActivityComponent.onEndDrag += MovableActivity_onEndDrag;
        ChangeVisual(false);
    }

    void UnsubcribleDollsDrag()
    {
        foreach (var doll in personageControllers) doll.ActivityComponent.onEndDrag -= MovableActivity_onEndDrag;
        personageControllers.Clear();
    }

    public void ChangeVisual(bool needCamMove)
    {
        visualText.Node.Parent!.Active = avatarVisual.Node.Active = Dolls.Count > 0;
        Nobody.Active = Dolls.Count == 0;
        if (Dolls.Count == 0)
        {
            visualText.Text = "0/0";
            return;
        }
        if (needCamMove) Floor.cameraFollow.GoTo(Dolls[Index].Node);
        ClickLogic(Index);
    }

    public void ClickLogic(int index)
    {
        if (index >= Dolls.Count) return;
        avatarVisual.SetParams(Dolls[index].SkinIndex);
        visualText.Text = $"{index + 1}/{Dolls.Count}";
        ShowDots(index);
    }

    /// <summary>Shows the number of dolls for children who can't read: a dot for each doll, of which the present one is lit.</summary>
    void ShowDots(int index)
    {
        const float step = 19, small = 11, large = 16;
        while (dots.Count < Dolls.Count)
        {
            var dot = visualText.Node.Parent!.AddImage("ui/counters/dot", size: new(small), name: "Dot");
            dot.TakesTouches = false;
            dots.Add(dot);
        }
        for (var i = 0; i < dots.Count; i++)
        {
            dots[i].Node.Active = i < Dolls.Count;
            dots[i].Node.Frame.Position = new((i - (Dolls.Count - 1) / 2f) * step, -10);
            dots[i].Node.Frame.Size = new(i == index ? large : small);
            dots[i].Tint = i == index ? shown : other;
        }
    }

    public void LeftButton() => Step(-1);

    public void RightButton() => Step(1);

    void Step(int way) => Choose(Index + way + Dolls.Count);

    public void FocusOnCurrentDoll() => Choose(Index);

    /// <summary>Chooses a doll of the hall by its number.</summary>
    public void Show(int skinIndex)
    {
        if (IndexOf(skinIndex) is >= 0 and var index) Choose(index);
    }

    /// <summary>Makes a doll the served one, and leads the view to it.</summary>
    void Choose(int index)
    {
        if (IsOnTutorial || Dolls.Count == 0 || Floor.floorController.elevatorController is { IsRiding: true }) return;
        var doll = Dolls[index % Dolls.Count].Node.GetInParents<PersonageController>()!;
        Floor.floorController.Serve(doll, isChosen: true);
        TargetDoll = doll;
        Floor.cameraFollow.GoTo(doll.Node);
        ClickLogic(Index);
    }

    /// <summary>Shows the served doll, which is the one that was just carried, unless another one waits in the elevator.</summary>
    public void MovableActivity_onEndDrag(Activity activity)
    {
        if (activity is not PersonageActivity || activity.Node.Get<PersonageController>() is not { Node.IsLive: true } doll) return;
        TargetDoll = doll;
        ClickLogic(Index);
    }

    /// <summary>Lets a doll wave when the view has arrived at it and it has time.</summary>
    void Greet()
    {
        if (TargetDoll is { Node.IsLive: true, IsFreeToTalk: true, MovementController.IsSent: false } doll
            && !Floor.positionsExceptionController.IsInExceptionPosition(doll.Node)) doll.MovementController.StepIntoSight(doll.Hail);
        TargetDoll = null;
    }
}
