namespace Game.Characters.Moves;

public enum PersonagePosition { STAY = 0, SIT = 1 }
