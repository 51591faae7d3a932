using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Hub;

/// <summary>The place where everything on a floor finds what the whole floor shares. There is one in each floor's scene.</summary>
public sealed class ScriptsController : Component
{
    /// <summary>The component of the present floor; null in other scenes.</summary>
    public static ScriptsController? Instance { get; private set; }

    public required ReceptionController floorController { get; init; }
    public required HitChecker hitChecker { get; init; }
    public required CameraMoving cameraMoving { get; init; }
    public required CameraFollow cameraFollow { get; init; }
    public ReceptionUIController UIController { get; init; } = null!;
    public TestDollList dollListController { get; set; } = null!;
    public PlayButtonActivatorController playButtonActivatorController { get; set; } = null!;

    /// <summary>The rooms that can be opened; null on floors whose rooms are all open.</summary>
    public CabinetsActivationController? cabinetsActivationController { get; set; }

    /// <summary>Where dolls stand when they come back from a cabinet.</summary>
    public BackFromSalonDataHolder avatarBackFromSalonDataHolder { get; set; } = null!;

    public PositionsExceptionController positionsExceptionController { get; set; } = null!;

    public FreePlaces? freePlaces { get; init; }

    public PersonsWishesController? personsWishesController { get; set; }
    public DollsLifeTimerActivator? dollsLifetimeActivator { get; set; }

    /// <summary>True while the player carries a doll, from the floor or from the row.</summary>
    public bool IsDollCarried => hitChecker.targetToDrag is PersonageActivity || dollListController?.Lifted.IsFromRow == true;

    /// <summary>True if the latest touch found this thing on top.</summary>
    public static bool CheckTapToObject(Node target) => Instance?.hitChecker.firstActionObject == target;

    protected override CreateOrder Order => CreateOrder.Early;

    /// <summary>Keeps the first one of a scene; any other destroys itself.</summary>
    protected override void OnCreate()
    {
        if (Instance == null) Instance = this;
        else Destroy();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
