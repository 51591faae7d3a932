namespace Common.Characters.Roster;

/// <summary>Asks before something is lost, with the doll itself in the middle: throw it away, or keep it?</summary>
public sealed class TestAskPanel : Component
{
    const float Seconds = 0.5f;

    Action? confirmed, cancelled;
    Tween? toggleTween, fadeTween;
    DollsSkinController? doll;

    public required Image Background { get; init; }
    public required Node Panel { get; init; }
    public required Label Title { get; init; }
    public required Button ConfirmButton { get; init; }
    public required Button CancelButton { get; init; }

    /// <summary>The place of the doll that the question is about.</summary>
    public required Node Stage { get; init; }

    FadesAway Whole => field ??= Node.Add(new FadesAway { Seconds = Seconds });

    protected override void OnCreate()
    {
        ConfirmButton.Clicked += () => Answer(confirmed);
        CancelButton.Clicked += () => Answer(cancelled);
        Node.Active = false;
    }

    /// <summary>Shows a message that only has one button, which closes it.</summary>
    public void Show(string title) => Show(title, Nothing, null);

    public void Show(string title, Action confirm) => Show(title, confirm, Nothing);

    static void Nothing() { }

    /// <summary>Asks a question. While the panel is open, further calls are ignored.</summary>
    /// <param name="cancel">What the button for "no" does; if null, only the other button shows, in the middle.</param>
    /// <param name="dollId">The number of the doll that the question is about, if it is about one.</param>
    public void Show(string title, Action confirm, Action? cancel, int? dollId = null)
    {
        if (Whole.IsOpen) return;
        Whole.Open();
        (confirmed, cancelled, Title.Text) = (confirm, cancel, title);
        CancelButton.Node.Active = cancel != null;
        ConfirmButton.Node.X = cancel == null ? 0 : -CancelButton.Node.X;
        Stage.Parent!.Active = dollId != null;
        doll = dollId is { } id ? Stage.AddDoll(id, front: true, size: 0.46f) : null;
        doll?.Doll.Play("sad", loop: true);
        Toggle(1, 0.4f, Ease.OutCubic, Ease.OutCirc);
    }

    public void Hide()
    {
        AudioController.PlaySound("sfx_button_open_bottom_panel");
        (confirmed, cancelled) = (null, null);
        Toggle(0, 0, Ease.InCubic, Ease.InCirc);
        var gone = doll;
        Run(async () =>
        {
            await Whole.Close();
            gone?.Node.Destroy();
        });
    }

    void Answer(Action? action)
    {
        if (action == null) return;
        if (action == cancelled) doll?.Doll.Play("cheer");
        Hide();
        action();
    }

    void Toggle(float scale, float dim, Ease ease, Ease fade)
    {
        AudioController.PlaySound("sfx_bottom_panel_appearance");
        toggleTween?.Kill();
        fadeTween?.Kill();
        if (scale > 0) (Panel.Scale, Background.Tint) = (Vector2.Zero, Background.Tint.WithAlpha(0));
        fadeTween = Background.FadeTo(dim, Seconds).With(fade).InRealTime();
        toggleTween = Panel.ScaleTo(scale, Seconds).With(ease).InRealTime();
    }
}
