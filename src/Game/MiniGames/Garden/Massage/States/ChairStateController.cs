using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

public enum MassageChairActionType { Heating, Massage, Aroma }

/// <summary>Changes what the chair is doing. If the same thing is chosen again, it starts anew.</summary>
sealed class ChairStateController(Chair chair, PanelController panels, MassageChairCharacter guest) : Component
{
    readonly EnumStateMachine<MassageChairActionType> machine = new(
        (MassageChairActionType.Heating, new ChairActionStateHeating(chair, panels)),
        (MassageChairActionType.Massage, new ChairActionStateMassage(chair, panels, guest)),
        (MassageChairActionType.Aroma, new ChairActionStateAroma(chair, panels)));

    public void SetState(MassageChairActionType action) => machine.SwitchToState(action);
}
