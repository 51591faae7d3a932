namespace Game.MiniGames.Fashion.Photo;

/// <summary>Shows the best photo, large, and the frames for it. The photo wears the frame in the middle of the list at once.</summary>
sealed class ChoiseFrameManager : Component
{
    const int Frames = 6;
    const float UntilFrames = 1.2f, UntilApply = 4, PhotoWidth = 740, GlideSeconds = 1;

    static readonly Vector2 cardSize = new(262, 300);

    Picture photo = null!;
    bool isOver;

    /// <summary>The child has chosen a frame. The task gives the photo in its frame as one picture.</summary>
    public event Action<Task<Picture?>>? ChoiseFrame;

    public required Node frameCanvas { get; init; }
    public required FramePhoto framePhoto { get; init; }
    public required PanelMover framePanelMover { get; init; }
    public required CardList scrollingList { get; init; }
    public required ApplyButton applyButton { get; init; }
    public required FramedPhoto Darkroom { get; init; }
    public required PhotoRoomSounds Sounds { get; init; }

    public static ChoiseFrameManager AddTo(Node canvas, FramedPhoto darkroom, PhotoRoomSounds sounds)
    {
        var own = canvas.AddFilling("Framing").Node;
        own.AddCurtain(Color.Hex("#3B1F63").WithAlpha(0.45f));
        var photo = FramePhoto.AddTo(own, "Chosen photo", PhotoWidth);
        var apply = ApplyButton.AddTo(own, "FrameApply");
        apply.Node.SiblingIndex = 2;
        var (cards, mover) = CardList.AddColumn(own, Frames, (card, i) => card.Picture = FrameOf(i), cardSize, "Frames");
        apply.StandBeside(mover.Panel.FullSize.X);
        own.Active = false;
        return canvas.Add(new ChoiseFrameManager
        {
            frameCanvas = own, framePhoto = photo, framePanelMover = mover, scrollingList = cards, applyButton = apply, Darkroom = darkroom,
            Sounds = sounds,
        });
    }

    static Picture FrameOf(int number) => Picture.Load(PhotoRoomScene.Art["frame-" + number]);

    protected override void OnCreate()
    {
        scrollingList.OnCentred += SetFrame;
        applyButton.OnClicked += Deactivate;
    }

    /// <summary>Shows the chosen print, which goes on growing from its place.</summary>
    public void Init(Picture chosen)
    {
        photo = chosen;
        frameCanvas.Active = true;
        framePhoto.SetPhoto(chosen);
        var node = framePhoto.Node;
        node.Scale = new(2 * BestPhotoController.PrintWidth / PhotoWidth);
        node.ScaleTo(1, GlideSeconds).With(Ease.InOutSine);
        node.Frame.MoveTo(new(-120, 0), GlideSeconds).With(Ease.InOutSine);
        Run(async () =>
        {
            await Delay.Seconds(UntilFrames);
            SetFrame(scrollingList.Centred);
            framePanelMover.ShowPanel();
            await Delay.Seconds(UntilApply - UntilFrames);
            applyButton.Show();
        });
    }

    void SetFrame(int number)
    {
        if (!frameCanvas.Active || isOver) return;
        Sounds.ChangeFrameSound();
        framePhoto.SetFrame(FrameOf(number));
        framePhoto.Node.PunchScale(0.03f, 0.3f, 3);
    }

    void Deactivate()
    {
        if (isOver) return;
        isOver = true;
        framePanelMover.HidePanel();
        applyButton.Hide();
        ChoiseFrame?.Invoke(Darkroom.Make(photo, framePhoto.frame.Picture!));
    }

    /// <summary>Hides the photo for the one that flies into the album. Returns its place in the world and its width.</summary>
    public (Vector2 Place, float Width) Close()
    {
        Vector2 At(float x) => Camera.Main!.ToWorld(Interface.PlaceOnScreen(framePhoto.Node, new(x, 0)));
        var (left, right) = (At(-PhotoWidth / 2), At(PhotoWidth / 2));
        frameCanvas.Active = false;
        return ((left + right) / 2, right.X - left.X);
    }
}
