namespace Game.MiniGames.Fashion.Photo;

/// <summary>Makes one picture of a photo and its frame.</summary>
sealed class FramedPhoto : Component
{
    /// <summary>The size of the picture in pixels, which is that of the drawn frames.</summary>
    public static readonly (int Width, int Height) Size = (840, 1040);

    public required Sprite Photo { get; init; }
    public required Sprite Frame { get; init; }
    public required Camera Camera { get; init; }

    /// <summary>Takes the picture for the collection.</summary>
    public required PhotoCamera PhotoCamera { get; init; }

    /// <returns>The picture; null if the collection was full, and the child has thrown the new picture away.</returns>
    public async Task<Picture?> Make(Picture photo, Picture frame)
    {
        (Photo.Picture, Frame.Picture) = (photo, frame);
        var keeping = PhotoCamera.Take();
        var picture = await Camera.CaptureAsync(Size.Width, Size.Height);
        if (await keeping) return picture;
        picture.Dispose();
        return null;
    }
}
