using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

public enum MassageChairActionType { Heating, Massage, Aroma }

/// <summary>Changes what the chair is doing. If the same thing is chosen again, it starts anew.</summary>
sealed class ChairStateController(Chair chair, PanelController panels, MassageChairCharacter guest) : Component
{
    /// <summary>The first of the three lights on the chair's arm, from the chair's foot, and the room that a finger has for each.</summary>
    static readonly Vector2 light = new(-1.05f, 1.78f), lightRoom = new(0.45f, 0.9f);

    readonly EnumStateMachine<MassageChairActionType> machine = new(
        (MassageChairActionType.Heating, new ChairActionStateHeating(chair, panels)),
        (MassageChairActionType.Massage, new ChairActionStateMassage(chair, panels, guest)),
        (MassageChairActionType.Aroma, new ChairActionStateAroma(chair, panels)));

    protected override void OnCreate()
    {
        foreach (var action in Enum.GetValues<MassageChairActionType>())
            LetChoose(chair.Node.Add($"Light{(int)action}", light + new Vector2((int)action * lightRoom.X, 0)), action, lightRoom);
    }

    /// <summary>Makes something on stage do the same as a button of the first panel, also while the child is choosing something else.</summary>
    /// <param name="room">The room that a finger has; none: the thing's picture.</param>
    public void LetChoose(Node thing, MassageChairActionType action, Vector2 room = default)
    {
        thing.Add(new BoxCollider(room.X, room.Y) { IsTrigger = true });
        thing.Add<PointerClickHandler>().OnClick(_ =>
        {
            if (panels.IsChoosing) SetState(action);
        });
    }

    public void SetState(MassageChairActionType action) => machine.SwitchToState(action);
}
