/*
 * Names the two positions of a doll, with fixed numbers.
 */
namespace Game.Reception.Visitors;

public enum PersonagePosition { STAY = 0, SIT = 1 }
