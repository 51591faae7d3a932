/*
 * Puts a Play button and a row of faces on a canvas of its own and keeps the two in step. Whether
 * the row is open is held only in the active state of its node: the button toggles it, while a tap
 * on the floor or the panel event closes it. The target cabinet is chosen when the canvas is built
 * and waits in the row's loader until a face is pressed.
 */
namespace Game.Reception.Hub.QuickEntry;

/// <summary>
/// A short cut into the floor's game: a Play button opens a row of faces, and the doll whose face is pressed goes there at once.
/// </summary>
public sealed class QuickEntryGameController : Component
{
    const int CanvasOrder = 28;

    /// <summary>The cabinet to which the short cut of each floor leads.</summary>
    static readonly Dictionary<CabinetType, CabinetType> ways = new()
    {
        [CabinetType.RECEPTION_FLOOR_II] = CabinetType.GAME_ROOM, [CabinetType.RECEPTION_FLOOR_III] = CabinetType.POOL,
        [CabinetType.RECEPTION_FLOOR_IV] = CabinetType.PERFUME_CREATION, [CabinetType.RECEPTION_FLOOR_ROOF] = CabinetType.CARBONATED_DRINKS,
    };

    static readonly Vector2 place = new(126, 330);

    public required PlayButton playButton { get; init; }

    public required PersonsAvatarButtonsController personsAvatarButtonsController { get; init; }

    bool isTutorialFinished;

    public static bool IsEnableFBR() => FBRemoteConfig.IsOn(ConfigKey.AB_QuickEntryGames);

    /// <summary>
    /// Call this while the floor's cabinetType is still its own, because leaving overwrites it with
    /// the chosen cabinet. A floor that is missing from the table leads to NAILS.
    /// </summary>
    public static QuickEntryGameController AddTo(Node root, ReceptionController floor)
    {
        var canvas = root.AddCanvas("Quick entry", CanvasOrder).Node;
        return canvas.Add(new QuickEntryGameController
        {
            playButton = PlayButton.AddTo(canvas, place),
            personsAvatarButtonsController = PersonsAvatarButtonsController.AddTo(canvas, place + new Vector2(190, 0),
                floor.MaxDollsInScene, new() { nextCabinetType = ways.GetValueOrDefault(floor.cabinetType, CabinetType.NAILS) }),
        });
    }

    protected override void OnCreate() => personsAvatarButtonsController.HideGO();

    protected override void OnEnable()
    {
        playButton.OnClicked += ShowHidePersonsButtons;
        // This event and the next are static and can outlive the floor, so OnDisable has to take
        // the handlers off again, or they would go on calling this controller.
        TestShowButton.OnShowPanel += HidePersonsButtons;
        HitChecker.startTap += StartTap;
    }

    protected override void OnDisable()
    {
        playButton.OnClicked -= ShowHidePersonsButtons;
        TestShowButton.OnShowPanel -= HidePersonsButtons;
        HitChecker.startTap -= StartTap;
    }

    protected override void OnStart()
    {
        // Without a main controller the lessons count as unfinished, and taps then leave the row
        // open.
        isTutorialFinished = MainGameController.Instance?.IsTutorialFinidhed() == true;
        playButton.Node.Active = ScriptsController.Instance!.floorController.IsCabinetActive(
            personsAvatarButtonsController.quickSceneLoader.nextCabinetType);
    }

    /// <summary>Shows the button as soon as the first lessons are over.</summary>
    public void CheckTutorialCompleted() => playButton.Node.Active = MainGameController.Instance?.IsTutorialFinidhed() == true;

    public void ShowHidePersonsButtons()
    {
        if (personsAvatarButtonsController.Node.Active)
        {
            HidePersonsButtons();
            return;
        }
        personsAvatarButtonsController.ShowGO();
        playButton.SetCloseImage();
    }

    /// <summary>
    /// Also runs when the row is already closed, since StartTap doesn't check; it then only sets
    /// the same state again.
    /// </summary>
    public void HidePersonsButtons()
    {
        personsAvatarButtonsController.HideGO();
        playButton.SetPlayImage();
    }

    void StartTap()
    {
        if (isTutorialFinished) HidePersonsButtons();
    }
}
