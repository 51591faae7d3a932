namespace Game.MiniGames.Fashion.Accessories;

/// <summary>
/// Adds the accessories of one kind that come with a feast's content. The buttons that show them are loaded with their feasts.
/// </summary>
sealed class AccessoriesLoader : AssetLoader
{
    public required AccessoryKind Kind { get; init; }
    public required AccessoryCustomization _accessoryCustomization { get; init; }

    protected override IEnumerator OnRemoteAddressablesDownloaded()
    {
        var today = EventsDataProvider.GetCurrentEvent();
        var wanted = from feast in EventAccessories.All
                     from shape in feast.Shapes
                     where shape.Type == Kind.Type && Picture.Exists(shape.Pictures[0]) && (feast.Event == today || shape.IsBought)
                     select shape;
        foreach (var shape in wanted)
        {
            var load = Node.AddPart("Shape" + shape.FirstLook, _ =>
            {
                foreach (var picture in shape.Pictures) Picture.Load(Workshop.Art[picture]);
            });
            while (!load.IsCompleted) yield return null;
            load.Result.Layer = Node.Layer;     // the layer that the photo camera sees
            _accessoryCustomization.AddAccessory(load.Result.Add(Kind.MakeAccessory(shape)));
        }
        Finish();
    }
}
