namespace Game.Reception.Hub.Cabinets;

/// <summary>Where the Play button of a cabinet appears.</summary>
public sealed record PlayButtonData(CabinetType cabinet, Node position);

/// <summary>Brings up the Play button above a doll that sits down at a cabinet, and leads into the cabinet.</summary>
public sealed class PlayButtonActivatorController : Component
{
    const float FirstLook = 0.5f;

    /// <summary>Above a doll's feet.</summary>
    const float Height = 4.8f;

    public required CabinetPlayButton playButtonController { get; init; }

    /// <summary>Elsewhere it appears above the doll.</summary>
    public IReadOnlyList<PlayButtonData> playButtonData { get; set; } = [];

    static ScriptsController Scripts => ScriptsController.Instance!;

    protected override void OnCreate() => playButtonController.Pressed += Enter;

    /// <param name="delay">After so many seconds the game begins by itself.</param>
    public void ShowButton(CabinetType cabinet, DollsSkinController doll, float delay) => Run(ShowSoon(cabinet, doll, delay));

    IEnumerator ShowSoon(CabinetType cabinet, DollsSkinController doll, float delay)
    {
        yield return Wait.Seconds(FirstLook);
        LeaveOnlyTheButton();
        playButtonController.Init(cabinet, doll, delay);
        playButtonController.Above = playButtonData.LastOrDefault(entry => entry.cabinet == cabinet)?.position ?? OverHead(doll);
        playButtonController.Show();
    }

    static Node OverHead(DollsSkinController doll)
    {
        const string name = "Over head";
        return doll.Node.Find(name) ?? doll.Node.Add(name, new(0, Height / doll.Node.Scale.Y));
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
