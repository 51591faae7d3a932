/*
 * Two poses with fixed numbers; STAY, being zero, is the default.
 */
namespace Game.Characters;

public enum PersonagePosition { STAY = 0, SIT = 1 }
