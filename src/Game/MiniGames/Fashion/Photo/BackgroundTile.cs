namespace Game.MiniGames.Fashion.Photo;

/// <summary>One place for a photo.</summary>
/// <param name="Price">In diamonds; 0 for one that is open.</param>
sealed record BackgroundTile(int ID, string image, int Price = 0)
{
    string Key => $"PhotoRoomBackground_{ID}";

    /// <summary>What was bought once stays open.</summary>
    public bool IsFree => Price == 0 || Preferences.HasKey(Key);

    /// <summary>Once it has been made.</summary>
    public Node? RoomInstance { get; set; }
    public bool IsLoading { get; set; }

    public void Open() => Preferences.SetInt(Key, 1);

    public static BackgroundTile[] All() =>
        [new(0, "scene-0"), new(1, "scene-1"), new(2, "scene-2"), new(3, "scene-3", 15), new(4, "scene-4", 20), new(5, "scene-5", 25)];
}
