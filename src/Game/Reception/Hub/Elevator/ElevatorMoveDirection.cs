/*
 * Travel direction, where the default value None means neither up nor down.
 */
namespace Game.Reception.Hub;

public enum ElevatorMoveDirection { None = 0, Up = 1, Down = 2 }
