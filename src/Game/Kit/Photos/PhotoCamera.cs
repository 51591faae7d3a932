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
    public void TryToDoPhoto()
    {
        if (SpritesRepository.GetTextureCount(CollectionType) < MostPictures) DoPhoto();
        else PhotoCollectEffect?.Skip();
    }

    public void DoPhoto()
    {
        OnBeforePhoto?.Invoke();
        try
        {
            var photo = Node.Require<Camera>().Capture(Size.Width, Size.Height);
            SpritesRepository.AddToRepository(CollectionType, photo);
            if (PhotoCollectEffect != null) PhotoCollectEffect.Play(photo);
            else photo.Dispose();
        }
        finally
        {
            OnAfterPhoto?.Invoke();
        }
    }
}
