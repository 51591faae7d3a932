namespace Yard;

/// <summary>Plays a story as soon as the scene is on.</summary>
sealed class Player(Func<Task> story) : Component
{
    protected override void OnStart() => Run(story);
}
