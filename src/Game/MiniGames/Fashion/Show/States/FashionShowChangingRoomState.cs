namespace Game.MiniGames.Fashion.Show.States;

/// <summary>The framing of the doll while these categories are changed.</summary>
sealed record CameraPresetByChange(IReadOnlyList<FashionChangeCategory> changeCategories, ActionCameraPreset cameraPreset);

/// <summary>The room behind the stage, with a large mirror.</summary>
sealed class FashionShowChangingRoomState() : FashionShowState(FashionState.ChangingRoom, near)
{
    const float DollSize = 0.86f;

    static readonly Vector2 place = new(0, -4);

    static readonly ActionCameraPreset near = View(4.4f, 10.6f, left: 0.19f, width: 1.45f);

    static readonly CameraPresetByChange[] cameraPresetByChanges =
    [
        new([FashionChangeCategory.Clothes], View(3.8f, 9.2f, width: 1.6f)),
        new([FashionChangeCategory.Hair, FashionChangeCategory.Hat], View(6.3f, 6.6f)),
        new([FashionChangeCategory.Shoes], View(1.2f, 4.6f)),
        new([FashionChangeCategory.Brows, FashionChangeCategory.Lipstick], View(5.5f, 4.5f)),
    ];

    public Node playerPointContainer { get; private set; } = null!;

    public ActionCameraPreset defaultCameraPreset => near;

    protected override void OnPlaced()
    {
        if (playerPointContainer != null) return;
        var art = FashionShowScene.Art;
        LivingRoom.AddTo(Node, art, "backstage", ShowDepth.Sky, () => new Spectator { Leaves = true });
        art.Put(Node, "rug", place, ShowDepth.Floor);
        playerPointContainer = Node.Add("Place", place);
        playerPointContainer.Scale = new(DollSize);
    }

    public ActionCameraPreset GetCameraPresetByCategory(FashionChangeCategory category) =>
        cameraPresetByChanges.First(preset => preset.changeCategories.Contains(category)).cameraPreset;

    /// <summary>Frames the doll in the middle of what the panel at the right leaves free, and the wish at the left, if it shows.</summary>
    /// <param name="height">The height of the view's middle above the doll's feet.</param>
    /// <param name="left">How far the doll stands to the left of the view's middle, in proportion to its size.</param>
    static ActionCameraPreset View(float height, float size, float left = 0.04f, float width = 1.75f) =>
        ActionCameraPreset.Around(place + new Vector2(left * size, height), new(width * size, size), duration: 0.9f);
}
