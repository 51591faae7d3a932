using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Hub;

/// <summary>Lists the places where no doll should stop by itself: before the elevator, and where a game begins.</summary>
public sealed class PositionsExceptionController : Component
{
    const float Reach = 2, Before = 1;

    public List<Node> stopPositionsExceptions { get; } = [];

    protected override void OnStart()
    {
        foreach (var place in Node.Scene!.Root.AllBelow<ActivityTaker>())
            if (place.TakerType == TakerType.ELEVATOR || PlaceKinds.Find(place.TakerType) is { IsEntry: true })
                stopPositionsExceptions.Add(place.Node.Add("Keep free", new(0, -Before)));
    }

    /// <summary>True for a doll above such a place, or not far to its side.</summary>
    public bool IsInExceptionPosition(Node target)
    {
        var place = target.WorldPosition;
        return stopPositionsExceptions.Any(exception => place.Y > exception.WorldPosition.Y
            && MathF.Abs(place.X - exception.WorldPosition.X) < Reach);
    }
}
