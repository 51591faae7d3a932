namespace Game.Reception.Hub;

/// <summary>A button that leads to the gallery: from a floor as into a cabinet, from anywhere else at once.</summary>
public sealed class TransitionButton : Component
{
    /// <summary>The collection that is shown first; none for the one to which the player has added a picture last.</summary>
    public CollectionType _collectionType { get; init; }

    protected override void OnCreate() => Node.Require<Button>().Clicked += OnClick;

    void OnClick()
    {
        StaticData.SelectedCollection = _collectionType == CollectionType.None ? SpritesRepository.Newest : _collectionType;
        if (ScriptsController.Instance is { } floor) floor.floorController.SetNextCabinet(CabinetType.COLLECTIONS);
        else SceneLoader.SwitchToScene(Scenes.Collections);
    }
}
