using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// The glass of a mirror, around its node. While a doll is right before it, it shows that doll, with whoever stands beside it.
/// </summary>
public sealed class CameraToSpriteMirror : Component
{
    /// <summary>The layer of everything that is seen in mirrors.</summary>
    public const int Layer = 20;

    /// <summary>The size of a mirrored figure, how much higher it is for each unit of its distance, and the greatest distance.</summary>
    const float Smaller = 0.74f, Rise = 0.12f, Sight = 3.5f;

    CameraPicture picture = null!;
    Camera mirrorCam = null!;
    Sprite spriteToUpdate = null!;

    /// <summary>The size of the glass, in the node's own units.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The radius of the corners at the glass's upper end.</summary>
    public required float CornerRadius { get; init; }

    public required int SortingOrder { get; init; }

    protected override void OnCreate()
    {
        picture = new((int)(Size.X * 100), (int)(Size.Y * 100));
        mirrorCam = Node.Scene!.Root.Add("Mirror's view")
            .Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false, Size = Size.Y * Node.WorldScale.Y / Smaller / 2 });
        var opening = Node.Add("Opening", new(0, -CornerRadius)).Add(Mask.Rectangle(Size + new Vector2(0, 2 * CornerRadius), CornerRadius));
        spriteToUpdate = Node.Add("Reflection")
            .Add(new Sprite(picture.Picture, SortingOrder)
            {
                Mask = opening, MaskMode = MaskMode.Inside, Tint = Color.White.WithAlpha(0.7f),
                Enabled = false
            });
    }

    protected override void OnDestroy() => picture.Dispose();

    protected override void OnLateUpdate()
    {
        var guest = Camera.Main is { } camera && camera.View.Contains(Node.WorldPosition) ? Nearest() : null;
        spriteToUpdate.Enabled = guest != null;
        if (guest == null) return;
        var (foot, place) = (Node.WorldPosition.Y - Size.Y * Node.WorldScale.Y / 2, guest.WorldPosition);
        var height = MathF.Max(0, foot - place.Y) * Rise / Smaller;
        mirrorCam.Node.WorldPosition = new((Node.WorldPosition.X + place.X) / 2, place.Y - height + mirrorCam.Size);
        picture.Take(mirrorCam, Color.Clear);
    }

    Node? Nearest()
    {
        if (ScriptsController.Instance?.floorController is not { } floor) return null;
        return floor.dolls.Select(doll => doll.Node).Where(doll => doll.IsLive && Distance(doll) < Sight).MinBy(Distance);
    }

    float Distance(Node doll) => MathF.Abs(doll.WorldPosition.X - Node.WorldPosition.X);
}
