using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Hub;

/// <summary>
/// The heart of a floor: it brings dolls into the hall, knows how far dolls may walk and the view may go, and is the only way out. Floors
/// differ in their measures and in a few habits, see <see cref="FloorIIController"/>.
/// </summary>
public partial class ReceptionController : Component
{
    /// <summary>The distance that dolls keep from closed rooms and from the end of the world.</summary>
    protected const float WallDistance = 1.5f;

    /// <summary>Raised with the new limit when a room was opened and dolls may walk farther.</summary>
    public static event Action<float>? changeMaxXPosition, changeMinXPosition;

    /// <summary>Raised when a doll has come; true if it has also been told to live its own life.</summary>
    public static event Action<PersonageController, bool>? dollAdd;

    /// <summary>Raised when a doll from the row was dropped on the floor and is about to come to life.</summary>
    public static event Action<PersonageController, bool>? OnDollAddWithPanel;

    /// <summary>The floor's own value; on the way out, the chosen cabinet.</summary>
    public CabinetType cabinetType { get; set; }

    public required FloorPlan Plan
    {
        get;
        init => (field, cabinetType) = (value, value.Floor);
    }

    public HallLayout Hall => Plan.Hall;

    /// <summary>The node below which the floor's dolls hang.</summary>
    public required Node parentForDollPerfab { get; init; }

    /// <summary>All dolls that this floor has made, also those that have gone home.</summary>
    public List<PersonageController> dolls { get; } = [];

    /// <summary>The looks of the dolls that are in the hall now.</summary>
    public List<DollsSkinController> dollsPositionInReception { get; } = [];

    public IReadOnlyList<CabinetPosess> cabinetPoses { get; init; } = [];

    public ElevatorController? elevatorController { get; set; }

    /// <summary>The scene to which the chosen way leads.</summary>
    public Scenes nextScene { get; private set; }

    public float yPersMAX => Hall.WalkTop;
    public float yPersMIN => Hall.WalkBottom;
    public float xPersMAX { get; private set; }
    public float xPersMIN { get; private set; }

    static CabinetsActivationController? Rooms => ScriptsController.Instance?.cabinetsActivationController;

    public CabinetType GetCabinetType() => cabinetType;
    public float GetMaxPersYPosition() => yPersMAX;
    public float GetMinPersYPosition() => yPersMIN;

    public virtual bool IsCabinetActive(CabinetType cabinet) => Rooms?.IsCabinetActive(cabinet) ?? true;

    /// <summary>The x range in which dolls may walk.</summary>
    public virtual float GetMaxPersXPosition() => (Rooms?.GetFirsRightBlockerPosition() ?? Hall.Right) - WallDistance;
    public virtual float GetMinPersXPosition() => (Rooms?.GetFirsLeftBlockerPosition() ?? Hall.Left) + WallDistance;

    public virtual void SetMaxXPersPosition(float x) => changeMaxXPosition?.Invoke(xPersMAX = x - WallDistance);
    public virtual void SetMinXPersPosition(float x) => changeMinXPosition?.Invoke(xPersMIN = x + WallDistance);

    /// <summary>The range for the middle of the view in which it shows nothing beyond the world.</summary>
    public float GetMaxXPosition() => Hall.Right - GetScreen.width / 2;
    public float GetMinXPosition() => Hall.Left + GetScreen.width / 2;
    public float GetMaxYPosition() => Hall.Top - GetScreen.height / 2;
    public float GetMinYPosition() => Hall.Bottom + GetScreen.height / 2;

    /// <summary>The nearest place for the middle of the view at which it shows nothing but the hall.</summary>
    /// <param name="size">Half the height that the view will show; null for the present one.</param>
    public Vector2 ClampView(Vector2 place, float? size = null)
    {
        var half = new Vector2(Screen.Aspect, 1) * (size ?? GetScreen.FindCamera().Size);
        var room = Hall.World;
        return new(Within(place.X, room.Min.X + half.X, room.Max.X - half.X), Within(place.Y, room.Min.Y + half.Y, room.Max.Y - half.Y));
    }

    static float Within(float value, float from, float to) => from > to ? (from + to) / 2 : Math.Clamp(value, from, to);

    /// <summary>The node of a cabinet, or of the floor's first one if the cabinet isn't here.</summary>
    public Node GetCabinetPose(CabinetType cabinet) => FindCabinetPose(cabinet) ?? cabinetPoses[0].position;

    /// <summary>The node to which the view goes for dolls that come from a cabinet; null if that isn't on this floor.</summary>
    public Node? FindCabinetPose(CabinetType cabinet) =>
        cabinetPoses.FirstOrDefault(pose => pose.type == cabinet)?.position ?? FindEntry(cabinet)?.Node;

    /// <summary>The place of this floor at which a cabinet's game is entered; null if there is none.</summary>
    public static ActivityTaker? FindEntry(CabinetType cabinet) =>
        GameRecords.Find(cabinet) is { Wish: not WishTakerType.NONE and var wish }
            ? World.Scene!.Root.AllBelow<ActivityTaker>(inactiveToo: true).FirstOrDefault(place => place.WishTakerType == wish) : null;

    public Vector2 GetCabinetPosition(CabinetType cabinet) => GetCabinetPose(cabinet).WorldPosition;
}
