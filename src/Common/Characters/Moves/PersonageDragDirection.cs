namespace Common.Characters.Moves;

/// <summary>To which side the legs of a hanging doll swing: against the way in which it is pulled.</summary>
public enum PersonageDragDirection { LEFT = 0, RIGHT = 1, STAY = 2 }
