namespace Game.Reception.Indicators;

/// <summary>The side of the screen to which an indicator belongs.</summary>
public enum PositionBind { None = 0, Left = 1, Right = 2 }

/// <summary>A component that gets what it needs when an indicator is made.</summary>
public interface IInitializer<in T>
{
    void Initialize(T setUp);
}

/// <summary>What all indicators of a floor share.</summary>
/// <param name="UICamera">The canvas on which the indicators lie.</param>
/// <param name="LeftBottomCorner">The lower left corner of the area that buttons leave free.</param>
/// <param name="IndicatorParent">The node under which indicators are made.</param>
public sealed record IndicatorSpawnParams(Camera MainCamera, Canvas UICamera, Node LeftBottomCorner, Node RightTopCorner,
    Node IndicatorParent);

/// <param name="Target">What the indicator points at.</param>
public sealed record IndicationParams(Camera MainCamera, Canvas UICamera, Node Target)
{
    /// <summary>The target's place on the canvas.</summary>
    public Vector2 OnCanvas => ToCanvas(Target.WorldPosition);

    public bool IsTargetInView => MainCamera.View.Contains(Target.WorldPosition);

    public Vector2 ToCanvas(Vector2 world) => Interface.PlaceFor(UICamera.Node, MainCamera.ToScreen(world));

    /// <summary>The point of the floor that is seen at a place of the canvas.</summary>
    public Vector2 ToFloor(Vector2 canvas) =>
        MainCamera.ToWorld(Interface.PlaceOnScreen(UICamera.Node, canvas - UICamera.Node.WorldPosition));
}

/// <summary>The area of the screen in which indicators stay.</summary>
public sealed record IndicatorBorders(Node LeftBottomCorner, Node RightTopCorner)
{
    public Vector2 Clamp(Vector2 place) => Vector2.Clamp(place, LeftBottomCorner.WorldPosition, RightTopCorner.WorldPosition);
}
