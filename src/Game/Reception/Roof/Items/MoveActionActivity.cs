using Game.Reception.Activities.Items;

namespace Game.Reception.Roof.Items;

/// <summary>Something that a doll takes along to a place where it can be used.</summary>
public sealed class MoveActionActivity : ItemActivity
{
    public required MoveActionAnimationData AnimationData { get; init; }
}
