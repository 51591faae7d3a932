namespace Game.MiniGames.Fashion.Photo;

/// <summary>One backdrop for a photo.</summary>
/// <param name="Price">The price in diamonds; 0 for an open backdrop.</param>
sealed record BackgroundTile(int ID, string image, int Price = 0)
{
    string Key => $"PhotoRoomBackground_{ID}";

    /// <summary>Whether the backdrop is free or was bought, which lasts for good.</summary>
    public bool IsFree => Price == 0 || Preferences.HasKey(Key);

    /// <summary>The backdrop's node; null until it was first shown.</summary>
    public Node? RoomInstance { get; set; }
    public bool IsLoading { get; set; }

    public void Open() => Preferences.SetInt(Key, 1);

    public static BackgroundTile[] All() =>
        [new(0, "scene-0"), new(1, "scene-1"), new(2, "scene-2"), new(3, "scene-3", 15), new(4, "scene-4", 20), new(5, "scene-5", 25)];
}
