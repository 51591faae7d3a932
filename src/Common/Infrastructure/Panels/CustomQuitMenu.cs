namespace Common.Infrastructure;

/// <summary>Asks in the main menu whether to leave the game when Escape is pressed. The game is paused meanwhile.</summary>
public sealed class CustomQuitMenu : QuitMenu
{
    Routine? watch;

    public static CustomQuitMenu? Instance { get; private set; }

    public event Action<bool>? OnMenuShowed;

    /// <summary>False, because Escape may close something else first: <see cref="Kit.Navigation.CustomBackToPrevScene"/> decides.</summary>
    protected override bool MayAsk => false;

    /// <summary>Keeps the first instance only; any other destroys itself.</summary>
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
        panel.accept_button!.Node.Add<SeenFirst>();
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

    /// <summary>Ends the pause when the question was closed by a tap beside it, which calls neither answer.</summary>
    static IEnumerator GoOnWithout(WarningPanel question)
    {
        while (question.Is()) yield return null;
        PauseManager.SetPause(false);
    }

    /// <summary>Adds a waving doll to the question, for children who can't read it.</summary>
    static void AddGreeter(Node panel)
    {
        var doll = panel.AddStage("Greeter", new(0, -60), At.Top).Add("Doll").Add(new Skeleton("doll", "front") { InRealTime = true });
        doll.Node.Scale = new(0.6f);
        doll.Node.Parent!.SiblingIndex = 0;
        doll.Play("wave");
    }
}
