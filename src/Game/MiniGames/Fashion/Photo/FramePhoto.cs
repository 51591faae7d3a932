namespace Game.MiniGames.Fashion.Photo;

/// <summary>A photo in its frame, as a part of the interface.</summary>
sealed class FramePhoto : Component
{
    /// <summary>The photo's width, as a share of the frame's.</summary>
    const float Window = 720f / 840;

    const float Shape = 1040f / 840;

    public required Image photo { get; init; }
    public required Image frame { get; init; }

    public static FramePhoto AddTo(Node parent, string name, float width)
    {
        var node = parent.AddFrame(name, size: new(width, width * Shape)).Node;
        var photo = node.AddFrame("Photo", size: new Vector2(width, width * 900 / 720) * Window).Node.Add(new Image());
        var frame = node.AddFilling("Frame").Node.Add(new Image(Picture.Load(PhotoRoomScene.Art["print"])));
        return node.Add(new FramePhoto { photo = photo, frame = frame });
    }

    public void SetPhoto(Picture picture) => photo.Picture = picture;

    public void SetFrame(Picture picture) => frame.Picture = picture;
}
