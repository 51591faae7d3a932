namespace Game.Reception.Indicators;

/// <summary>Sorts the closed balls of a floor into those to the left and to the right of a point, the nearest to it first.</summary>
public sealed class ActiveMasterBallsContainer : Component
{
    public required Node _demarcationPoint { get; init; }

    public (List<MasterBallIndicationHelper> Left, List<MasterBallIndicationHelper> Right) GetAllMasterBalls()
    {
        var middle = _demarcationPoint.WorldPosition;
        var sides = MasterBallIndicationHelper.ActiveInstances.OrderBy(ball => Vector2.Distance(ball.Node.WorldPosition, middle))
            .ToLookup(ball => ball.Node.WorldPosition.X < middle.X);
        return ([.. sides[true]], [.. sides[false]]);
    }
}
