namespace Game.Reception.Roof;

/// <summary>A doll walks to and fro inside a box and does something here and there.</summary>
/// <param name="ActionAnimation">The animations of which the doll plays one at each stop.</param>
public sealed record MoveActionAnimationData(string[] MoveAnimation, string[] ActionAnimation, Vector2 LeftBottomPoint,
    Vector2 RightTopPoint)
{
    public Vector2 GetBorderedMovePost() =>
        new(Chance.Range(LeftBottomPoint.X, RightTopPoint.X), Chance.Range(LeftBottomPoint.Y, RightTopPoint.Y));
}
