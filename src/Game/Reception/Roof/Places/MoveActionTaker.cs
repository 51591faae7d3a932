using Game.Reception.Activities.Places;

namespace Game.Reception.Roof.Places;

/// <summary>A stage on which a doll walks up and down until somebody takes it away.</summary>
public sealed class MoveActionTaker : Place
{
    public required MoveActionAnimationData AnimationData { get; init; }
}
