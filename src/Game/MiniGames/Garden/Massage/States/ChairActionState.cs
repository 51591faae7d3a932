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
