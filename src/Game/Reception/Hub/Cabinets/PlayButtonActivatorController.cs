namespace Game.Reception.Hub.Cabinets;

/// <summary>The place where the Play button of a cabinet appears.</summary>
public sealed record PlayButtonData(CabinetType cabinet, Node position);

/// <summary>Brings up the Play button beside a doll that sits down at a cabinet, and leads into the cabinet.</summary>
public sealed class PlayButtonActivatorController : Component
{
    const float FirstLook = 0.5f;

    /// <summary>The button's offset from a doll's feet: beside its face, so that the doll and its master are both seen.</summary>
    public static readonly Vector2 BesideFace = new(-1.8f, 2.3f);

    public required CabinetPlayButton playButtonController { get; init; }

    /// <summary>The places for the button. In other cabinets it appears beside the doll.</summary>
    public IReadOnlyList<PlayButtonData> playButtonData { get; set; } = [];

    static ScriptsController Scripts => ScriptsController.Instance!;

    protected override void OnCreate() => playButtonController.Pressed += Enter;

    /// <param name="delay">The seconds after which the game begins by itself.</param>
    public void ShowButton(CabinetType cabinet, DollsSkinController doll, float delay) => Run(ShowSoon(cabinet, doll, delay));

    IEnumerator ShowSoon(CabinetType cabinet, DollsSkinController doll, float delay)
    {
        yield return Wait.Seconds(FirstLook);
        LeaveOnlyTheButton();
        playButtonController.Init(cabinet, doll, delay);
        playButtonController.Place = playButtonData.LastOrDefault(entry => entry.cabinet == cabinet)?.position ?? Beside(doll);
        playButtonController.Show();
    }

    /// <summary>
    /// Returns the place to the left of the doll's face. At the left end of the floor, where the button would cover the face, it is to the
    /// right. Over the face of a friend on the next seat it stands higher.
    /// </summary>
    static Node Beside(DollsSkinController doll)
    {
        const string name = "Beside";
        const float half = 1.3f, ring = 1.5f;
        var place = BesideFace;
        if (Camera.Main is { } camera && doll.Node.WorldPosition.X + place.X - half < camera.View.Min.X) place.X = -place.X;
        var feet = doll.Node.WorldPosition;
        var friends = Scripts.floorController.GetAllDolls().Select(friend => friend.SkinsController).Where(friend => friend != doll);
        foreach (var face in friends.Select(friend => friend.Face).OrderBy(face => face.Max.Y))
            if (face.Overlaps(Box.Around(feet + place, new(2 * half)))) place.Y = face.Max.Y - feet.Y + ring;
        var node = doll.Node.Find(name) ?? doll.Node.Add(name);
        node.Position = place / doll.Node.Scale;
        return node;
    }

    static void LeaveOnlyTheButton()
    {
        Scripts.UIController.ShowUIElements(false);
        Scripts.hitChecker.isActive = false;
        Scripts.floorController.elevatorController?.ShowUIPanel(false);
    }

    static void Enter(CabinetType cabinet, DollsSkinController doll) =>
        Scripts.floorController.SetNextCabinet(cabinet, doll.SkinIndex, doll.SwimsuitSkin);
}
