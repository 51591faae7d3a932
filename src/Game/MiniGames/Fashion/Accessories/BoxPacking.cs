namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Puts the accessory into a box behind a covered screen, and lets the box be closed and decorated.</summary>
sealed class BoxPacking : Component
{
    const float FadeSeconds = 0.5f, UntilPaper = 0.9f;

    const float SizeInBox = 0.4f;

    /// <summary>The height of the accessory's middle above the bottom of the box, from which most of it looks out.</summary>
    const float HeightInBox = 1.75f;

    static readonly Vector2 place = new(0.4f, -3.8f), photoPlace = new(-2.9f, -4.35f);

    static readonly ActionCameraPreset photoAndBox = ActionCameraPreset.Around(new(-1.5f, -1.3f), new(9, 7.4f));

    /// <summary>Photo and box, which stay in view beside the win panel.</summary>
    static readonly Box made = new(new(-4.95f, -5), new(2.8f, 2.4f));

    public required ActionCamera Camera { get; init; }
    public required Node Canvas { get; init; }

    /// <summary>The bench's board, which is removed.</summary>
    public required Node Board { get; init; }

    /// <summary>Packs the accessory. Ends when the bow is on the box.</summary>
    public async Task Pack(Accessory accessory)
    {
        await Delay.Until(() => !SceneLoaderBase.IsLoadingLevel()); // does nothing more if the child is leaving the scene
        GiftPacking? gift = null;
        SceneLoader.SimulateTransition(() => gift = PutInside(accessory), show_ads: false, FadeSeconds);
        await Delay.Until(() => gift != null);
        await Delay.Seconds(UntilPaper);
        await gift!.ActivateState(BoxState.ChainedPacking);
        await new BoxCustomizationUIControl(gift.Box, Canvas).Decorate();
        Camera.Subject = made;
        Camera.MoveByPreset(photoAndBox);
    }

    GiftPacking PutInside(Accessory accessory)
    {
        AddPhoto(accessory);
        Board.Active = false;
        var box = Node.Add("Gift", place);
        box.Scale = new(1.7f);
        var gift = GiftPacking.AddTo(box, order: 20);
        accessory.Node.SetParent(gift.Holder, keepPlace: false);
        (accessory.Node.Position, accessory.Node.Scale) = (new(0, HeightInBox), new(SizeInBox));
        Camera.SetPresetImmediate(Workshop.Whole);
        return gift;
    }

    /// <summary>Leans a photo of the accessory against the box, to show what is in it.</summary>
    void AddPhoto(Accessory accessory)
    {
        var photo = Workshop.Art.Put(Node, "photo", photoPlace, order: 25).Node;
        (photo.Rotation, photo.Scale) = (5, new(1.2f));
        var copy = photo.Add("Copy", Workshop.Art.Point("photo", "middle"));
        copy.Scale = new(0.37f);
        copy.Add(new SortingGroup { SortingOrder = 26 });
        foreach (var part in accessory.Node.Children.ToArray()) part.Copy(copy);
    }
}
