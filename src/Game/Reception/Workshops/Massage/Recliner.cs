using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Workshops.Massage;

/// <summary>A place with a part that comes up or down for whoever lies there.</summary>
public sealed class Recliner : Place
{
    const float Seconds = 0.5f;

    public required Node Part { get; init; }

    /// <summary>The angle of the moving part while nobody lies there.</summary>
    public required float EmptyAngle { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        Part.Rotation = EmptyAngle;
    }

    public override void Action(Activity target)
    {
        base.Action(target);
        Part.TurnTo(0, Seconds);
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        Part.TurnTo(EmptyAngle, Seconds);
    }
}
