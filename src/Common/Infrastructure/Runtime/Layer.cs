/*
 * Numbers the layers from 0 to 31, one for each bit of an int. ToMask shifts 1 by the number, so
 * UI = 5 becomes 32, and ToLayer turns that back into UI.
 */
namespace Common.Infrastructure;

/// <summary>The layers of nodes, by number.</summary>
public enum Layer
{
    Default = 0, TransparentFX = 1, IgnoreRaycast = 2, Layer3 = 3, Water = 4, UI = 5, Layer6 = 6, Layer7 = 7, Layer8 = 8, Layer9 = 9,
    Layer10 = 10, Layer11 = 11, Layer12 = 12, Layer13 = 13, Layer14 = 14, Layer15 = 15, Layer16 = 16, Layer17 = 17, Layer18 = 18,
    Layer19 = 19, Layer20 = 20, Layer21 = 21, Layer22 = 22, Layer23 = 23, Layer24 = 24, Layer25 = 25, Layer26 = 26, Layer27 = 27,
    Layer28 = 28, Layer29 = 29, Layer30 = 30, Layer31 = 31,
}
