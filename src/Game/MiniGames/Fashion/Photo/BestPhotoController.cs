namespace Game.MiniGames.Fashion.Photo;

/// <summary>Fans out the prints, and lets the child tap the best one.</summary>
sealed class BestPhotoController : Component
{
    public const float PrintWidth = 390;

    const float Step = 446, SlideSeconds = 1, LeaveSeconds = 0.7f, Tilt = 4, Below = -1000;

    static readonly Color dusk = Color.Hex("#3B1F63");

    public event Action<int>? ChoisePhotoID;

    public required Node panel { get; init; }
    public required IReadOnlyList<Photo> photos { get; init; }

    public static BestPhotoController AddTo(Node canvas, int count)
    {
        var panel = canvas.AddFilling("Prints").Node;
        panel.AddCurtain(dusk.WithAlpha(0.45f));
        var photos = Enumerable.Range(0, count).Select(i =>
        {
            var print = FramePhoto.AddTo(panel, "Print" + i, PrintWidth);
            return print.Node.Add(new Photo { ID = i, Print = print });
        }).ToList();
        panel.Active = false;
        return canvas.Add(new BestPhotoController { panel = panel, photos = photos });
    }

    protected override void OnCreate()
    {
        foreach (var photo in photos)
        {
            photo.Choise += id => ChoisePhotoID?.Invoke(id);
            photo.Tapped += () => Take(photo);
        }
    }

    /// <summary>Lets the other prints leave as they came. All ignore touches now, because only the first tap counts.</summary>
    void Take(Photo chosen)
    {
        foreach (var photo in photos)
        {
            photo.Ignore = true;
            if (photo == chosen) continue;
            photo.Node.KillTweens(); // it may still be on its way in
            photo.Node.Frame.MoveTo(photo.Node.Frame.Position with { Y = Below }, LeaveSeconds).With(Ease.InBack);
        }
    }

    public void SetSprites(IReadOnlyList<Picture> pictures)
    {
        for (var i = 0; i < pictures.Count; i++) photos[i].SetPhoto(pictures[i]);
    }

    /// <summary>Shows the prints, which come in from below one after another.</summary>
    public void Init()
    {
        panel.Active = true;
        foreach (var photo in photos)
        {
            photo.Init();
            photo.Ignore = false;
            var place = new Vector2((photo.ID - (photos.Count - 1) / 2f) * Step, photo.ID % 2 == 0 ? 14 : -14);
            photo.Node.Frame.Position = place with { Y = Below };
            photo.Node.Frame.MoveTo(place, SlideSeconds + 0.15f * photo.ID).With(Ease.OutBack);
            photo.Node.TurnTo(photo.ID % 2 == 0 ? Tilt : -Tilt, SlideSeconds);
        }
        Pointer.SeesAnew();
        AudioController.PlaySound("photo-prints");
    }

    public void Deactivate() => panel.Active = false;
}
