using SkiaSharp;

namespace Game.MiniGames.Fashion.Photo;

/// <summary>A print that the child can choose, by tapping or pulling it.</summary>
sealed class Photo : Component, IDragEnd
{
    const float GrowSeconds = 1, TurnSeconds = 0.5f;

    public event Action<int>? Choise;

    /// <summary>The print was tapped; the others can't be chosen any more.</summary>
    public event Action? Tapped;

    public required int ID { get; init; }
    public required FramePhoto Print { get; init; }

    /// <summary>Whether the print ignores touches.</summary>
    public bool Ignore { get; set; }

    /// <summary>Whether the print shows a picture that is stored in the preferences under <see cref="keyPhoto"/>.</summary>
    public bool inCanvas { get; init; }
    public string keyPhoto { get; init; } = "";

    protected override void OnCreate() => Node.Add(new Button()).Clicked += Tap;

    public void Init()
    {
        if (inCanvas) SetPhoto(keyPhoto);
    }

    public void SetPhoto(Picture picture) => Print.SetPhoto(picture);

    /// <summary>Shows a stored picture. If there is none, the print stays as it is.</summary>
    public void SetPhoto(string key)
    {
        var text = Preferences.GetString(key);
        var png = new byte[text.Length];
        if (!Convert.TryFromBase64String(text, png, out var length) || length == 0) return;
        if (SKImage.FromEncodedData(png.AsSpan(0, length)) is { } image) SetPhoto(Picture.From(image, key));
    }

    public void SetFrameSprite(Picture frame) => Print.SetFrame(frame);

    public Picture GetFrame() => Print.frame.Picture!;

    void IDragEnd.OnDragEnd(PointerEvent e) => Tap();

    void Tap()
    {
        if (Ignore) return;
        Tapped?.Invoke();
        AudioController.PlaySound("sfx_image_selection");
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        Node.KillTweens();
        Node.TurnTo(0, TurnSeconds);
        Node.Frame.MoveTo(default, GrowSeconds).With(Ease.InOutSine);
        Node.ScaleTo(2, GrowSeconds).With(Ease.InOutSine).OnDone(() => Choise?.Invoke(ID));
    }
}
