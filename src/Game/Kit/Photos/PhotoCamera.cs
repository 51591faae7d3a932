namespace Game.Kit.Photos;

/// <summary>Photographs the player's work into a collection, as long as there is room.</summary>
public sealed class PhotoCamera : Component
{
    const int MostPictures = 30;

    /// <summary>For things that should not be seen on any photo.</summary>
    public static event Action? OnBeforePhoto, OnAfterPhoto;

    public required CollectionType CollectionType { get; set; }

    /// <summary>In pixels.</summary>
    public required (int Width, int Height) Size { get; init; }

    public PhotoCollectEffect? PhotoCollectEffect { get; init; }

    /// <summary>A full collection is no error: play goes on without a photo.</summary>
    public void TryToDoPhoto() => Run(() => Take(MostPictures));

    public void DoPhoto() => Run(() => Take(int.MaxValue));

    /// <summary>The photo is of this moment; it is drawn and written on worker threads.</summary>
    async Task Take(int most)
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
        var encoder = work.ContinueWith(done => SavedPicture.Encoder(done.Result), TaskContinuationOptions.ExecuteSynchronously);
        var hasRoom = SpritesRepository.AddToRepository(CollectionType, () => encoder.Result(), most);
        await encoder;
        var photo = await work;
        if (await hasRoom && PhotoCollectEffect != null) PhotoCollectEffect.Play(photo);
        else
        {
            photo.Dispose();
            if (!await hasRoom) PhotoCollectEffect?.Skip();
        }
    }
}
