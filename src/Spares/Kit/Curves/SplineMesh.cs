namespace Spares.Kit.Curves;

/// <summary>Draws a picture as a strip along a curve: belts, ropes, rivers.</summary>
public static class SplineMesh
{
    /// <param name="lineWidth">Half the width of the strip, in units.</param>
    /// <param name="pictureLength">
    /// The length of curve that one copy of the picture covers; if null, the picture keeps its proportions.
    /// </param>
    public static Line AddTo(Node node, Spline path, Picture picture, float lineWidth = 0.1f, float? pictureLength = null,
        int divisionsPerCurve = 30) =>
        node.Add("Strip").Add(new Line(path.GetPoints(path.CurveCount * divisionsPerCurve + 1))
        {
            Picture = picture, PictureLength = pictureLength, Width = 2 * lineWidth, HasRoundEnds = false,
        });
}
