namespace Game.Kit.Curves;

/// <summary>A strip of a picture that follows a curve: belts, ropes, rivers.</summary>
public static class SplineMesh
{
    /// <param name="lineWidth">From the middle of the strip to its rim.</param>
    /// <param name="pictureLength">What one copy of the picture covers of the way; without it, the picture keeps its proportions.</param>
    public static Line AddTo(Node node, CubicBezierSpline path, Picture picture, float lineWidth = 0.1f, float? pictureLength = null,
        int divisionsPerCurve = 30) =>
        node.Add("Strip").Add(new Line(path.GetPoints(path.CurveCount * divisionsPerCurve + 1))
        {
            Picture = picture, PictureLength = pictureLength, Width = 2 * lineWidth, HasRoundEnds = false,
        });
}
