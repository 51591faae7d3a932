namespace Common.Kit.Photos;

/// <summary>Photographs the player's work into a collection.</summary>
public sealed class PhotoCamera : Component
{
    const int MostPictures = 30;

    /// <summary>Called before and after a photo is taken, so that things can hide from it.</summary>
    public static event Action? OnBeforePhoto, OnAfterPhoto;

    public required CollectionType CollectionType { get; set; }

    /// <summary>The size of the photos in pixels.</summary>
    public required (int Width, int Height) Size { get; init; }

    public PhotoCollectEffect? PhotoCollectEffect { get; init; }

    /// <summary>Takes a photo. If the collection was full, the child chooses which picture leaves it.</summary>
    public void TryToDoPhoto() => Run(() => Take());

    /// <summary>Takes a photo, however full the collection is.</summary>
    public void DoPhoto() => Run(() => Take(int.MaxValue));

    /// <summary>
    /// Takes a photo of this moment. It is drawn and saved on worker threads before the child is asked which picture to throw away, so that
    /// it isn't lost if the game is closed.
    /// </summary>
    /// <returns>Whether the photo was kept; false if the child has thrown it away again.</returns>
    public async Task<bool> Take(int most = MostPictures)
    {
        OnBeforePhoto?.Invoke();
        Task<Picture> work;
        try
        {
            work = Node.Require<Camera>().CaptureAsync(Size.Width, Size.Height);
        }
        finally
        {
            OnAfterPhoto?.Invoke();
        }
        var photo = await work;
        var count = await SpritesRepository.AddToRepository(CollectionType, SavedPicture.Encoder(photo));
        if (count > 0 && count <= most && PhotoCollectEffect != null)
        {
            PhotoCollectEffect.Play(photo);
            return true;
        }
        var isKept = true;
        if (count > most)
        {
            PhotoCollectEffect?.Flash();
            isKept = await FullAlbum.MakeRoom(Node.Scene!.Root, CollectionType, photo);
        }
        photo.Dispose();
        PhotoCollectEffect?.Skip();
        return isKept;
    }
}
