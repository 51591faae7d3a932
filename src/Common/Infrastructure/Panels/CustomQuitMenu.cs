namespace Common.Infrastructure;

/// <summary>In the main menu, Escape asks whether to leave the game. The game stands still meanwhile.</summary>
public sealed class CustomQuitMenu : QuitMenu
{
    Routine? watch;

    public static CustomQuitMenu? Instance { get; private set; }

    public event Action<bool>? OnMenuShowed;

    /// <summary>Escape may close something else first: <see cref="Kit.Navigation.CustomBackToPrevScene"/> decides.</summary>
    protected override bool MayAsk => false;

    /// <summary>The first one stays; any other takes itself away.</summary>
    protected override void OnCreate()
    {
        if (Instance != null) Node.Destroy();
        else Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public override void ShowQuitDialogue()
    {
        base.ShowQuitDialogue();
        panel!.accept_button!.Wear("ui/buttons/round-danger", "ui/symbols/exit");
        panel.cancel_button!.Wear("ui/buttons/round-positive", "ui/symbols/play");
        panel.panel.Frame.Position = new(0, -130);
        AddGreeter(panel.panel);
        watch.Kill();
        watch = Run(GoOnWithout(panel));
        PauseManager.SetPause(true);
        OnMenuShowed?.Invoke(true);
    }

    public override void HideDialogue()
    {
        if (!panel.Is()) return;
        watch.Kill();
        base.HideDialogue();
        PauseManager.SetPause(false);
        OnMenuShowed?.Invoke(false);
    }

    /// <summary>A tap beside the question closes it without asking anybody.</summary>
    static IEnumerator GoOnWithout(WarningPanel question)
    {
        while (question.Is()) yield return null;
        PauseManager.SetPause(false);
    }

    /// <summary>Says goodbye, for those who can't read the question.</summary>
    static void AddGreeter(Node panel)
    {
        var doll = panel.AddStage("Greeter", new(0, -60), At.Top).Add("Doll").Add(new Skeleton("doll", "front") { InRealTime = true });
        doll.Node.Scale = new(0.6f);
        doll.Node.Parent!.SiblingIndex = 0;
        doll.Play("wave");
    }
}
