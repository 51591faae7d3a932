namespace Game.Reception.Hub;

/// <summary>The data of a ride, which lead from one floor's scene into another's.</summary>
public static class ElevatorFloorsDataService
{
    /// <summary>The floor on which the last ride began.</summary>
    public static int PreviousFloorIndex { get; private set; }

    /// <summary>The direction of the ride that is under way.</summary>
    public static ElevatorMoveDirection LastMoveDirection { get; set; }

    public static Scenes CurrentSceneFloor => SceneLoader.GetCurrentScene();

    public static bool CanMoveUp => GetCurrentFloorIndex() + 1 < SceneFloors.All.Count;
    public static bool CanMoveDown => GetCurrentFloorIndex() - 1 >= 0;

    /// <summary>The index of the present floor; -1 in a scene that is no floor.</summary>
    public static int GetCurrentFloorIndex() => GetFloorIndex(CurrentSceneFloor);

    public static int GetFloorIndex(Scenes scene) => SceneFloors.All.ToList().IndexOf(scene);

    public static Scenes GetSceneFloorByIndex(int index) => SceneFloors.All[index];

    public static int GetPreviousFloorIndex() => PreviousFloorIndex;

    public static void SetPreviousFloorIndex(int index) => PreviousFloorIndex = index;

    public static void SetMoveDirection(ElevatorMoveDirection direction) => LastMoveDirection = direction;

    public static void ResetMoveDirection() => LastMoveDirection = ElevatorMoveDirection.None;

    public static ElevatorMoveDirection GetMoveDirectionTargetFloorIndex(int target) =>
        GetCurrentFloorIndex() < target ? ElevatorMoveDirection.Up : ElevatorMoveDirection.Down;

    public static Scenes GetMoveUpScene() => GetSceneFloorByIndex(GetCurrentFloorIndex() + 1);

    public static Scenes GetMoveDownScene() => GetSceneFloorByIndex(GetCurrentFloorIndex() - 1);

    public static int GetNextFloorIndexByMoveDirection(ElevatorMoveDirection direction) => GetCurrentFloorIndex() + Step(direction);

    public static int GetPrevFloorIndexByMoveDirection(ElevatorMoveDirection direction) => GetCurrentFloorIndex() - Step(direction);

    static int Step(ElevatorMoveDirection direction) => direction switch
    {
        ElevatorMoveDirection.Up => 1,
        ElevatorMoveDirection.Down => -1,
        _ => 0,
    };
}
