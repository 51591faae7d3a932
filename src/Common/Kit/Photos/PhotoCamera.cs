namespace Common.Kit.Photos;

/// <summary>Photographs the player's work into a collection, as long as there is room.</summary>
public sealed class PhotoCamera : Component
{
    const int MostPictures = 30;

    /// <summary>Called before and after a photo is taken, so that things can hide from it.</summary>
    public static event Action? OnBeforePhoto, OnAfterPhoto;

    public required CollectionType CollectionType { get; set; }

    /// <summary>The size of the photos in pixels.</summary>
    public required (int Width, int Height) Size { get; init; }

    public PhotoCollectEffect? PhotoCollectEffect { get; init; }

    /// <summary>Takes a photo if the collection has room. If it is full, nothing happens.</summary>
    public void TryToDoPhoto() => Run(() => Take(MostPictures));

    public void DoPhoto() => Run(() => Take(int.MaxValue));

    /// <summary>Takes the photo of this moment. It is drawn and written on worker threads.</summary>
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
        var photo = await work;
        var isStored = await SpritesRepository.AddToRepository(CollectionType, SavedPicture.Encoder(photo), most);
        if (isStored && PhotoCollectEffect != null) PhotoCollectEffect.Play(photo);
        else
        {
            photo.Dispose();
            if (!isStored) PhotoCollectEffect?.Skip();
        }
    }
}
