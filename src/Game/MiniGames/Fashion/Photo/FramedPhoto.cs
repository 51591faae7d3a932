namespace Game.MiniGames.Fashion.Photo;

/// <summary>Makes one picture of a photo and its frame.</summary>
sealed class FramedPhoto : Component
{
    /// <summary>In pixels, as the frames are drawn.</summary>
    public static readonly (int Width, int Height) Size = (840, 1040);

    public required Sprite Photo { get; init; }
    public required Sprite Frame { get; init; }
    public required Camera Camera { get; init; }

    /// <summary>Puts it into the collection, too.</summary>
    public required PhotoCamera PhotoCamera { get; init; }

    public Task<Picture> Make(Picture photo, Picture frame)
    {
        (Photo.Picture, Frame.Picture) = (photo, frame);
        PhotoCamera.TryToDoPhoto();
        return Camera.CaptureAsync(Size.Width, Size.Height);
    }
}
