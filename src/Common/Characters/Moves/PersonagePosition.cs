/*
 * Tells standing from sitting, by which controllers choose idle animations.
 */
namespace Common.Characters.Moves;

public enum PersonagePosition { STAY = 0, SIT = 1 }
