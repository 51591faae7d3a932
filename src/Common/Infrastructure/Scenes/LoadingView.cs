/*
 * Draws the loading screen and fades it in while a level loads. OnCreate builds the layers from
 * back to front: background, jewel, bar. Components on the parts show the progress, and
 * FadeScreenSetter picks the sunrise or a feast's picture. Enabling resets the clock to zero, and
 * OnUpdate advances it through Show, which derives the opacity and the jewel's pulse from it.
 */
namespace Common.Infrastructure;

/// <summary>The loading screen: a sunrise with a bar. It shows only when loading takes longer than a moment.</summary>
sealed class LoadingView : Component
{
    const float ShortWait = 0.3f;
    const float AppearSeconds = 0.3f;

    AlphaGroup look = null!;
    Node jewel = null!;
    float time;

    protected override void OnCreate()
    {
        look = Node.Add<AlphaGroup>();
        AddBackground(Node.AddFilling("Background").Node);
        AddJewel();
        AddBar();
    }

    /// <summary>
    /// The loaders join the node while the setter's properties are being filled, so they are in
    /// place before the setter itself is added. Their order is that of the enum, and the setter
    /// takes the first that can load.
    /// </summary>
    static void AddBackground(Node node) => node.Add(new FadeScreenSetter
    {
        _defaultAssetReferenceLoader = node.Add(new LocalAssetReferenceLoader { Asset = ShowSunrise }),
        _eventAssetReferenceLoaders = [.. Enum.GetValues<Event>().Where(feast => feast != Event.None)
            .Select(feast => node.Add(new EventAssetReferenceLoader(feast) { Asset = view => ShowFeast(view, feast.Pack) }))],
    });

    static void ShowSunrise(Node view)
    {
        view.Add(Frame.Filling());
        view.AddImage("ui/loading/background").Node.Add<CoversParent>();
    }

    /// <summary>Shows the feast's picture in several pieces side by side, wide enough for every screen.</summary>
    static void ShowFeast(Node view, string art)
    {
        const int pieces = 4;
        const float size = 1.5f;
        // Comes first, because it gives the view its frame and lies behind the feast's pieces.
        ShowSunrise(view);
        // Places nine pieces of each kind around the middle: garlands 480 apart, out to 1920 on
        // either side, and ground 720 apart, out to 2880.
        for (var i = -pieces; i <= pieces; i++)
        {
            Show("garland", new(i * 320 * size, -75 * size), At.Top);
            Show("ground", new(i * 480 * size, 60 * size), At.Bottom);
        }
        Show("stand-0", new(330, -5), At.BottomLeft, stands: true);
        Show("stand-1", new(-330, -5), At.BottomRight, stands: true);

        void Show(string piece, Vector2 place, Vector2 at, bool stands = false)
        {
            var picture = Picture.Load($"{art}/{piece}");
            // Raises the picture by half its scaled height, so that place.Y means its foot: a
            // picture 200 high moves up by 150.
            if (stands) place.Y += picture.Size.Y * size / 2;
            view.AddImage(picture, place, picture.Size * size, at);
        }
    }

    void AddJewel()
    {
        // The pale diamond is the empty shape. The full one is its child, so both pulse together
        // when the jewel is scaled.
        var pale = Node.AddImage("ui/counters/diamond", new(0, 70), new(260, 260));
        pale.Tint = Color.White with { A = 0.35f };
        jewel = pale.Node;
        var full = jewel.AddImage("ui/counters/diamond", size: new(260, 260));
        (full.Mode, full.FillFrom) = (ImageMode.Filled, FillFrom.Bottom);
        full.Node.Add<LoadingIndicator>();
    }

    void AddBar()
    {
        var (bar, fill) = Node.AddLoadingBar(new(0, -190), 760);
        fill.Node.Add<LoadingProgressRect>();
        fill.Node.AddImage("ui/win/star", size: new(110, 110), at: At.Right);
        var percent = bar.AddLabel("", new(0, -30), 40, Color.White, box: new(200, 60), at: At.Bottom);
        (percent.Outline, percent.OutlineWidth) = (Label.Ink, 5);
        percent.Node.Add<LoadingPercent>();
    }

    protected override void OnEnable() => Show(0);

    protected override void OnUpdate()
    {
        // Counts real seconds, so a changed or halted game time doesn't hold up the fade. Outside
        // of loading the look stays as it was.
        if (SceneLoaderBase.IsLoadingLevel()) Show(time + Time.RealDelta);
    }

    void Show(float seconds)
    {
        time = seconds;
        // Invisible up to 0.3 seconds, half visible at 0.45 and fully visible from 0.6 on.
        look.Alpha = Math.Clamp((time - ShortWait) / AppearSeconds, 0, 1);
        // Swings between 0.94 and 1.06 of the size, about once in 1.6 seconds.
        jewel.Scale = new(1 + 0.06f * MathF.Sin(time * 4));
    }
}
