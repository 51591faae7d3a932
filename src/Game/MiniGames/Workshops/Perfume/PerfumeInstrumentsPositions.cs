/*
 * Fixes the stage points between which the steps move the instruments, each made once from pixels
 * of the stage by StageArt.At. Steps import the class statically and pass a point to Show, MoveTo
 * or JumpTo.
 */
using static Common.Kit.Art.StageArt;

namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The places of the instruments on the bench or over it. The "breaker" is the beaker.</summary>
static class PerfumeInstrumentsPositions
{
    /// <summary>
    /// Points that belong together share a coordinate: the flask in the burner keeps the burner's x
    /// of 1060 and stands 196 pixels higher (960 - 764), and FlaskUpPosition is 74 higher still.
    /// </summary>
    public static readonly Vector2
        FlaskShowPosition = At(1130, 950),
        FlaskShowForGlassPosition = At(880, 950),
        FlaskToCanDragBurnerPosition = At(645, 950),
        FlaskInBurnerPosition = At(1060, 764),
        FlaskUpPosition = At(1060, 690),
        BreakerShowPosition = At(1378, 955),
        BreakerDropPosition = At(1196, 955),
        GlassShowPosition = At(1250, 955),
        GlassPourPosition = At(1168, 486),
        BoardShowPosition = At(720, 975),
        BoardHidePosition = At(-700, 975),
        BowlShowPosition = At(1420, 955),
        BowlMixPosition = At(930, 955),
        BowlCanDragPosition = At(600, 955),
        BowlDropPosition = At(790, 423),
        BurnerShowPosition = At(1060, 960),
        BurnerHidePosition = At(2300, 960),
        BottleShowPosition = At(900, 955),
        BottlePreviewPosition = At(940, 965);
}
