using Game.Reception.Visitors;

namespace Game.Reception.Activities;

/// <summary>A doll as the one who is given things.</summary>
public sealed class PersonageTaker : ActivityTaker
{
    public PersonageTaker() => (TakerType, HitIndexDrop, activitiesNotReplacable) = (TakerType.PERSONAGE, 1, []);

    /// <summary>Where it carries things while it does something else.</summary>
    public Node? backgroundItemActivityPosition { get; init; }

    public void KillAllMovements() { }
}
