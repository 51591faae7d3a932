using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Hub;

/// <summary>Where everything on a floor finds what the whole floor shares. There is one in each floor's scene.</summary>
public sealed class ScriptsController : Component
{
    /// <summary>Of the present floor; none in other scenes.</summary>
    public static ScriptsController? Instance { get; private set; }

    public required ReceptionController floorController { get; init; }
    public required HitChecker hitChecker { get; init; }
    public required CameraMoving cameraMoving { get; init; }
    public required CameraFollow cameraFollow { get; init; }
    public ReceptionUIController UIController { get; init; } = null!;
    public TestDollList dollListController { get; set; } = null!;
    public PlayButtonActivatorController playButtonActivatorController { get; set; } = null!;

    /// <summary>None on floors whose rooms are all open.</summary>
    public CabinetsActivationController? cabinetsActivationController { get; set; }

    /// <summary>Where dolls stand when they come back from a cabinet.</summary>
    public BackFromSalonDataHolder avatarBackFromSalonDataHolder { get; set; } = null!;

    public PositionsExceptionController positionsExceptionController { get; set; } = null!;

    public FreePlaces? freePlaces { get; init; }

    public PersonsWishesController? personsWishesController { get; set; }
    public DollsLifeTimerActivator? dollsLifetimeActivator { get; set; }

    /// <summary>The latest touch found that thing on top.</summary>
    public static bool CheckTapToObject(Node target) => Instance?.hitChecker.firstActionObject == target;

    protected override CreateOrder Order => CreateOrder.Early;

    /// <summary>The first one stays; any other takes itself away.</summary>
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
