using Game.Kit.Photos;

namespace Game.Yard;

/// <summary>A button that photographs what the camera sees; the photo flies into the album.</summary>
static class PhotoCorner
{
    public static void Build(Node corner, Node canvas, Camera camera)
    {
        List<Picture> album = [];
        var photographer = camera.Node.Add(new PhotoCamera
        {
            Size = (640, 400),
            GetTextureCount = () => album.Count,
            AddToRepository = album.Add,
            PhotoCollectEffect = corner.Add<PhotoCollectEffect>(),
        });
        canvas.AddButton("ui/buttons/round-primary", "ui/symbols/camera", position: new(120, -126), at: At.TopLeft, name: "Photo", clicked: photographer.TryToDoPhoto);
    }
}
