using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

/// <summary>One thing that the chair can do.</summary>
abstract class ChairActionState(Chair chair, PanelController panels) : IState
{
    bool isInitialized;

    protected Chair Chair => chair;
    protected PanelController Panels => panels;

    public void Enter()
    {
        if (!isInitialized) Initialize();
        isInitialized = true;
        EnterChairState();
    }

    public void Exit() => ExitChairState();

    /// <summary>Called before the first use.</summary>
    protected virtual void Initialize() { }

    /// <summary>Undoes <see cref="Initialize"/>.</summary>
    public virtual void Deinitialize() { }

    protected abstract void EnterChairState();

    protected abstract void ExitChairState();
}

/// <summary>Lets the child pick a zone, which warms up at once, and choose its level.</summary>
sealed class ChairActionStateHeating(Chair chair, PanelController panels) : ChairActionState(chair, panels)
{
    protected override void Initialize() => Chair.OnSelectedHeatingZone += AskForLevel;

    public override void Deinitialize() => Chair.OnSelectedHeatingZone -= AskForLevel;

    void AskForLevel(MassageChairHeatingZone zone) => Panels.SelectLevelPanel.SetSelectedActionByLevel(zone, canApply: true);

    protected override void EnterChairState()
    {
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(true);
        Panels.ActionChairPanel.PanelMover.HidePanel();
        Panels.SelectLevelPanel.Hide();
        Panels.SelectLevelPanel.OnApplySelectedLevel += Panels.ActionChairPanel.Show;
        Panels.ChairZonesSelectorPanel.OnSelectedZone += Chair.SelectHeatingZone;
    }

    protected override void ExitChairState()
    {
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(false);
        Panels.SelectLevelPanel.OnApplySelectedLevel -= Panels.ActionChairPanel.Show;
        Panels.ChairZonesSelectorPanel.OnSelectedZone -= Chair.SelectHeatingZone;
        Panels.SelectLevelPanel.Hide();
    }
}

/// <summary>Lets the child pick a zone, which is then kneaded for a while.</summary>
sealed class ChairActionStateMassage(Chair chair, PanelController panels, MassageChairCharacter guest) : ChairActionState(chair, panels)
{
    protected override void EnterChairState()
    {
        Panels.ActionChairPanel.PanelMover.HidePanel();
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(true);
        Panels.ChairZonesSelectorPanel.OnSelectedZone += Chair.SelectVibroZone;
        guest.OnCompleteMassageAnimation += Panels.ActionChairPanel.Show;
    }

    protected override void ExitChairState()
    {
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(false);
        Panels.ChairZonesSelectorPanel.OnSelectedZone -= Chair.SelectVibroZone;
        guest.OnCompleteMassageAnimation -= Panels.ActionChairPanel.Show;
    }
}

/// <summary>Lets the child pick a scent, and see it rise for two seconds.</summary>
sealed class ChairActionStateAroma(Chair chair, PanelController panels) : ChairActionState(chair, panels)
{
    const float Seconds = 2;

    protected override void Initialize() => Panels.SelectAromaPanel.OnSelectAroma += Release;

    public override void Deinitialize() => Panels.SelectAromaPanel.OnSelectAroma -= Release;

    protected override void EnterChairState()
    {
        Panels.SelectAromaPanel.Show();
        Panels.ActionChairPanel.PanelMover.HidePanel();
    }

    void Release(Aroma aroma)
    {
        Chair.SetAromaParticle(aroma);
        Panels.SelectAromaPanel.Hide();
        Chair.Invoke(ExitChairState, Seconds);
    }

    protected override void ExitChairState()
    {
        Panels.SelectAromaPanel.Hide();
        Panels.ActionChairPanel.Show();
    }
}
