namespace Ovra;

/// <summary>Asks whether to leave the game when Escape is pressed; a second Escape closes the question.</summary>
public class QuitMenu : Component
{
    public string localizationKey { get; init; } = "quit_dialogue";
    public string defaultMessage { get; init; } = "Do you want to quit ?";

    /// <summary>The panel with the question while it is open.</summary>
    protected WarningPanel? panel { get; private set; }

    protected override void OnEnable() => KeyListener.AddKey(Key.Escape, OnKey);

    protected override void OnDisable() => KeyListener.OnKeyPressed -= OnKey;

    void OnKey(Key key)
    {
        if (key == Key.Escape && MayAsk) ShowOrHideQuitDialogue();
    }

    protected virtual bool MayAsk => true;

    public void ShowOrHideQuitDialogue()
    {
        if (panel.Is()) HideDialogue();
        else ShowQuitDialogue();
    }

    public virtual void ShowQuitDialogue() => panel = WarningPanel
        .Show(LocalizationManager.GetString(localizationKey, defaultMessage), layer_above_fade: false)
        .OnAccept(World.Quit, close_on_accept: false)
        .OnCancel(HideDialogue)
        .OnFadeClick();

    public virtual void HideDialogue()
    {
        panel?.HideMessage();
        panel = null;
    }
}
