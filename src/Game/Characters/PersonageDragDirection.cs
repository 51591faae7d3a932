/*
 * Gives three drag directions fixed numbers, so reordering keeps their values.
 */
namespace Game.Characters;

public enum PersonageDragDirection { LEFT = 0, RIGHT = 1, STAY = 2 }
