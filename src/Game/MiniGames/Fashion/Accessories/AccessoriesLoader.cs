namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Adds the accessories of one kind that aren't part of the program. Buttons that show them come with their feasts.</summary>
sealed class AccessoriesLoader : AssetLoader
{
    public required AccessoryKind Kind { get; init; }
    public required AccessoryCustomization _accessoryCustomization { get; init; }

    protected override IEnumerator OnRemoteAddressablesDownloaded()
    {
        foreach (var shape in EventAccessories.All.SelectMany(feast => feast.Shapes).Where(shape => shape.Type == Kind.Type))
        {
            var load = Node.AddPart("Shape" + shape.FirstLook, _ =>
            {
                foreach (var picture in shape.Pictures) Picture.Load(Workshop.Art[picture]);
            });
            while (!load.IsCompleted) yield return null;
            load.Result.Layer = Node.Layer;     // where the photo camera looks
            _accessoryCustomization.AddAccessory(load.Result.Add(Kind.MakeAccessory(shape)));
        }
        Finish();
    }
}
