/*
 * Keeps the backdrops behind the doll in step with the card in the middle of the list. A centred
 * card goes through ChangeBG to ActivateRoom, which builds the room on first use and then shows
 * it; a purchase takes the same way through ByedBack. The tiles hold the rooms and their loading
 * state. AddList must run before the other methods, as it creates the list they ask.
 */
namespace Game.MiniGames.Fashion.Photo;

/// <summary>The backdrops for a photo. An open one shows as soon as its card is in the middle; a locked one has to be bought.</summary>
sealed class BackgroundListBank : Component
{
    static readonly Vector2 cardSize = new(286, 290);

    readonly BackgroundTile[] tiles = BackgroundTile.All();
    CardList scrollingList = null!;

    public required Node parent { get; init; }
    public required PhotoRoomSounds _photoRoomSounds { get; init; }

    public int currentIndex { get; private set; }

    public PanelMover AddList(Node canvas)
    {
        (scrollingList, var mover) = CardList.AddColumn(canvas, tiles.Length, ShowTile, cardSize, "Places");
        scrollingList.OnCentred += ChangeBG;
        scrollingList.OnConfirmed += _ => scrollingList.MiddleCard.Get<BackgroundBox>()?.PointAtPrice();
        // The first room is built at once and stays active, so there is a backdrop before any card
        // is chosen.
        tiles[0].RoomInstance = parent.Add("Room0");
        Backdrops.Build(0)(tiles[0].RoomInstance!);
        return mover;
    }

    void ShowTile(Image picture, int number)
    {
        picture.Picture = Picture.Load(PhotoRoomScene.Art[tiles[number].image]);
        // The price box sits on the card, not on the picture, and is reused when the card shows
        // another place.
        var card = picture.Node.Parent!;
        (card.Get<BackgroundBox>() ?? card.Add(new BackgroundBox(this))).UpdateDisplayContent(tiles[number]);
    }

    /// <summary>
    /// This works because each tile's ID equals its index in the array.
    /// </summary>
    public bool IsCentred(BackgroundTile tile) => scrollingList.Centred == tile.ID;

    void ChangeBG(int index)
    {
        // Locked places count too: if room 1 finishes loading while locked card 3 is in the
        // middle, it stays hidden.
        currentIndex = index;
        if (tiles[index].IsFree) ActivateRoom(tiles[index]);
    }

    /// <summary>Called when a backdrop was bought. If its card is in the middle, it shows at once.</summary>
    public void ByedBack(BackgroundTile tile)
    {
        if (IsCentred(tile)) ActivateRoom(tile);
    }

    void ActivateRoom(BackgroundTile tile)
    {
        if (tile.RoomInstance is { } known) Show(known);
        else if (!tile.IsLoading) Run(Load);

        async Task Load()
        {
            // Keeps a second visit to the card from building the room twice.
            tile.IsLoading = true;
            var room = await parent.AddPart("Room" + tile.ID, Backdrops.Build(tile.ID));
            (tile.RoomInstance, tile.IsLoading) = (room, false);
            // Show returns at once for an active room, so the new one must be off first, or the
            // old room would stay visible.
            room.Active = false;
            if (currentIndex == tile.ID) Show(room);
        }

        void Show(Node room)
        {
            if (room.Active) return;
            foreach (var other in tiles) other.RoomInstance?.Active = false;
            room.Active = true;
            _photoRoomSounds.ChangeBackgroundSound();
            _photoRoomSounds.ChangeParticleSound(tile.ID);
        }
    }
}
