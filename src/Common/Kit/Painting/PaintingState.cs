/*
 * Numbers the kinds of painting work, one of which a tool reports through
 * IPaintProcess.GetProcessType.
 */
namespace Common.Kit.Painting;

/// <summary>What a tool does, or what is being painted.</summary>
public enum PaintingState
{
    NONE = 0,
    /// <summary>
    /// The values can't be combined as flags: 1 | 2 gives 3, which is STICKERS.
    /// </summary>
    NAIL_POLISH = 1, TRAFARETS = 2, STICKERS = 3, SMUDGE = 4, NAIL_POLISH_STICKERS = 5, SPRAY = 6, CLEANER = 7, NAIL_POLISH_STARS = 8,
    SPRAY_STARS = 9, STONES = 10,
    EYESHADOWS = 11, MASCARA = 12, EYELINER = 13, LIPSTICK = 14, EYEBROWS = 15, MASK = 16, CREMA = 17,
    HAIR = 18,
    DRESS = 19, CUTTING_PART = 20, BOWS = 21, TOP = 22, STRIPS = 23, MASKS = 24,
}
