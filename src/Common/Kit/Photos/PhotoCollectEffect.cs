namespace Common.Kit.Photos;

/// <summary>The view flashes, then the photo shows in a frame and flies into the album, which looks in from the edge for it.</summary>
public sealed class PhotoCollectEffect : Component
{
    const int InFrontOfGame = 700;
    const float FlashSeconds = 0.1f, UntilCard = 0.3f, SlideSeconds = 1, FlySeconds = 1.5f;

    /// <summary>The number of flashes. More than three within a second, or brighter ones, can harm people with sensitive eyes.</summary>
    const int Flashes = 3;
    const float Brightness = 0.5f;

    const float Rim = 44;

    static readonly Vector2 largestPhoto = new(700, 520);
    static readonly Vector2 albumShown = new(-130, 130), albumHidden = new(-130, -160);

    Image flash = null!, photo = null!, album = null!;
    Node card = null!;
    Sequence? running;

    /// <summary>There is no photo to show, or another one is still flying.</summary>
    public event Action? OnSkip;
    public event Action? OnCompleted;

    protected override void OnCreate()
    {
        var canvas = Node.AddCanvas("Photo", InFrontOfGame).Node;
        card = canvas.AddImage("ui/panels/card", name: "Card").Node;
        photo = card.AddFilling("Photo", Rim).Node.Add(new Image { KeepsShape = true });
        album = canvas.AddImage("ui/buttons/round-primary", albumHidden, at: At.BottomRight, name: "Album");
        album.Node.AddImage("icons/framed-picture", new(0, 8), new(110));
        flash = canvas.AddCurtain(Color.White, "Flash");
        foreach (var image in canvas.AllBelow<Image>()) image.TakesTouches = false;
        (card.Active, flash.Node.Active) = (false, false);
    }

    public void Skip() => OnSkip?.Invoke();

    /// <summary>Plays only the flash and the click.</summary>
    public void Flash()
    {
        AudioController.PlaySound("sfx_camera");
        flash.Node.Active = true;
        MakeLight().OnDone(() => flash.Node.Active = false);
    }

    Tween MakeLight() => flash.FadeTo(Brightness, FlashSeconds).From(0).With(Ease.InOutSine).Loop(2 * Flashes, LoopMode.BackAndForth);

    /// <summary>Shows the photo. The effect disposes the picture when it is over.</summary>
    public void Play(Picture picture)
    {
        if (running is { IsOver: false })
        {
            picture.Dispose();
            Skip();
            return;
        }
        AudioController.PlaySound("sfx_camera");
        var scale = Math.Min(largestPhoto.X / picture.Size.X, largestPhoto.Y / picture.Size.Y);
        card.Frame.Size = picture.Size * scale + new Vector2(2 * Rim);
        (photo.Picture, card.Position, card.Scale, card.Rotation) = (picture, default, Vector2.One, 0);
        flash.Node.Active = true;
        var wayToAlbum = album.Node.Position + albumShown - albumHidden;
        running = new Sequence()
            .Insert(0, MakeLight())
            .Call(UntilCard, () => card.Active = true)
            .Insert(UntilCard, album.Frame.MoveTo(albumShown, SlideSeconds))
            .Append(card.MoveLocalTo(wayToAlbum, FlySeconds).With(Ease.InOutSine)).Join(card.ScaleTo(0, FlySeconds).With(Ease.InQuad))
            .Join(card.TurnBy(360, FlySeconds))
            .Call(() => album.Node.PunchScale(0.2f, 0.5f, 4))
            .Append(album.Frame.MoveTo(albumHidden, SlideSeconds).With(Ease.InBack))
            .OnDone(() =>
            {
                (card.Active, flash.Node.Active, photo.Picture) = (false, false, null);
                picture.Dispose();
                OnCompleted?.Invoke();
            });
    }
}
