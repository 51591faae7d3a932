namespace Common.Kit.Seasons;

/// <summary>The place of all games of the feasts. It opens the one that was chosen on the floor.</summary>
[SceneName(nameof(Scenes.EventScene))]
public sealed class EventScene : Scene
{
    protected override IEnumerable BuildInParts() =>
        AddressableSceneLoader.MakeScene() is { } game ? BuildGuest(game) : base.BuildInParts();
}
