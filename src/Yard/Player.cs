namespace Yard;

/// <summary>Runs a task as soon as the scene has started.</summary>
sealed class Player(Func<Task> story) : Component
{
    protected override void OnStart() => Run(story);
}
