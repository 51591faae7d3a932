/*
 * Keys the sound table of ExclamationPlayer, whose lookup throws for a type without an entry.
 */
namespace Common.Characters.Voices;

/// <summary>What dolls exclaim.</summary>
public enum ExclamationType
{
    HELLO = 0, HI = 1, WELCOME = 2, YOU_WIN = 3, WELLDONE = 4, DELIGHT = 5, SLIGHT_FRIGHT = 6,
    SATISFIED = 7, LAUGH = 8, DISSATISFIED = 9, SO_BEAUTIFULL = 10, THOUGHTFUL = 11,
}
