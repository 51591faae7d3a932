namespace Ovra;

// Each of these methods adds a part and returns the panel.
public sealed partial class WarningPanel
{
    const float PaleImage = 0.25f;

    Action? clickOnFade;
    Tween? endlessProgress;

    public WarningPanel SetTitle(string message) => SetText(tigle_text, message);

    public WarningPanel SetMessage(string message) => SetText(warning_text, message);

    WarningPanel SetText(Label? label, string message)
    {
        if (label == null) return this;
        label.Node.Active = true;
        label.Text = message;
        return this;
    }

    public WarningPanel OnAccept(Action? on_accept = null, bool close_on_accept = true) => Add(accept_button, on_accept, close_on_accept);

    public WarningPanel OnCancel(Action? on_cancel = null, bool cloase_on_cancel = true) => Add(cancel_button, on_cancel, cloase_on_cancel);

    WarningPanel Add(Button? button, Action? clicked, bool closes)
    {
        if (button == null) return this;
        button.Node.Active = true;
        if (clicked != null) button.Clicked += clicked;
        if (!closes) return this;
        button.Clicked -= HideMessage;
        button.Clicked += HideMessage;
        return this;
    }

    /// <summary>Handles a tap beside the panel.</summary>
    public WarningPanel OnFadeClick(Action? on_fade_click = null, bool close_on_click = true)
    {
        clickOnFade -= HideMessage;
        clickOnFade += on_fade_click;
        if (close_on_click) clickOnFade += HideMessage;
        return this;
    }

    public WarningPanel SetToggle(string toggle_message, Action<bool>? on_toggle = null, bool def_value = true)
    {
        if (toggle == null) return this;
        toggle.Node.Active = toggle_message != "";
        if (toggle_text != null) toggle_text.Text = toggle_message;
        toggle.Set(def_value);
        if (on_toggle != null) toggle.Changed += on_toggle;
        return this;
    }

    public bool TryGetToggleValue(out bool value) => (value = toggle is { On: true }) || toggle != null;

    /// <summary>Adds a picture.</summary>
    /// <param name="accepts">Whether a tap on it works like the button that accepts, or like the one that cancels.</param>
    public WarningPanel SetImage(Picture sprite, bool isBlinking = false, bool accepts = true)
    {
        if (image == null) return this;
        image.Node.Active = true;
        image.Picture = sprite;
        if (image.Node.Get<PointerClickHandler>() == null)
            image.Node.Add<PointerClickHandler>().OnClick(_ => (accepts ? accept_button : cancel_button)?.Click());
        if (isBlinking) image.FadeTo(PaleImage, 1 - PaleImage).With(Ease.Linear).Loop(mode: LoopMode.BackAndForth).InRealTime();
        return this;
    }

    /// <summary>Adds a progress bar for work of unknown length.</summary>
    public WarningPanel SetEndlessProgress(bool with_rotation = true)
    {
        if (process_indicator is not { } ring || endlessProgress != null) return this;
        ring.Node.Active = true;
        if (with_rotation) ring.Node.Add<EndlessRotation>();
        endlessProgress = Tween.Value(0, 1, 1, value => ring.Fill = value).With(Ease.Linear).Loop(mode: LoopMode.BackAndForth)
            .InRealTime().BoundTo(Node).OnLoop(() => ring.Node.Scale *= new Vector2(-1, 1));
        return this;
    }

    /// <summary>Sets the progress bar, 0 to 1.</summary>
    public WarningPanel SetProgress(float percent)
    {
        if (process_indicator == null) return this;
        HideProgressIndicator();
        process_indicator.Node.Active = true;
        process_indicator.Fill = percent;
        return this;
    }

    public WarningPanel HideProgressIndicator()
    {
        if (process_indicator == null) return this;
        process_indicator.Node.Get<EndlessRotation>()?.Destroy();
        endlessProgress?.Kill();
        endlessProgress = null;
        process_indicator.Node.Active = false;
        return this;
    }

    /// <summary>Closes the panel after so many seconds of real time.</summary>
    public WarningPanel HideMessage(float delay)
    {
        closing.Kill();
        closing = DelayedCallHandler.DelayedCall(HideMessage, delay);
        return this;
    }

    /// <summary>Closes the panel. Half a second later, the panels that it hid are shown again.</summary>
    public void HideMessage()
    {
        if (disposed) return;
        disposed = true;
        if (Instance == this) Instance = null;
        if (Node.IsLive) Motion.Move(false, HideSeconds);
        closing.Kill();
        closing = DelayedCallHandler.DelayedCall(Remove, GoneAfter);
    }

    void Remove()
    {
        this.RemoveView();
        Node.Destroy();
    }

    /// <summary>Called when a newer panel hides this one, and when this one is on top again.</summary>
    public void OnVisibilityChanged(bool visible)
    {
        Node.Active = visible;
        if (visible && !disposed) Instance = this;
    }
}
