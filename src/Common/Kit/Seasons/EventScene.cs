namespace Common.Kit.Seasons;

/// <summary>The scene for all games of the feasts. It opens the game that was chosen on the floor.</summary>
[SceneName(nameof(Scenes.EventScene))]
public sealed class EventScene : Scene
{
    protected override IEnumerable BuildInParts() =>
        AddressableSceneLoader.MakeScene() is { } game ? BuildGuest(game) : base.BuildInParts();
}
