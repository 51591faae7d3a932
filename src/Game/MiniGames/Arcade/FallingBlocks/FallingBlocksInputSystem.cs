namespace Game.MiniGames.Arcade.FallingBlocks;

enum InputType { Left = 0, Right = 1, Down = 2, Up = 3, Rotate = 4 }

/// <summary>The five buttons of the cabinet, and their keys. They act when they are pressed, not when they are released.</summary>
sealed class FallingBlocksInputSystem : Component
{
    static readonly (InputType Type, string Place, Key[] Keys)[] all =
    [
        (InputType.Left, "left", [Key.Left, Key.A]), (InputType.Right, "right", [Key.Right, Key.D]),
        (InputType.Down, "down", [Key.Down, Key.S]),
        (InputType.Up, "up", [Key.Up, Key.W]), (InputType.Rotate, "turn", [Key.Space]),
    ];

    readonly Dictionary<InputType, HoldButton> buttons = [];

    public event Action<InputType>? OnInput, OnPointerDown, OnPointerUp;

    /// <summary>A button was unlocked or locked.</summary>
    public event Action<HoldButton, bool>? OnInputStateChanged;

    public static FallingBlocksInputSystem AddTo(Node root)
    {
        var canvas = root.AddWorldCanvas("Buttons", default, new(1920, 1080), order: 40).Node;
        var system = canvas.Add(new FallingBlocksInputSystem());
        foreach (var (type, place, keys) in all)
        {
            var at = FallingBlocksScene.Art.Point("2-cabinet", place) * 100;
            var picture = FallingBlocksScene.Art["button-" + place];
            var button = canvas.AddButton(picture, position: at, name: type.ToString()).Node.Add(new HoldButton(keys));
            system.buttons[type] = button;
            button.Pressed += () => system.Press(type);
            button.Released += () => system.LetGo(type);
        }
        return system;
    }

    public void SetAllInteractable(bool state)
    {
        foreach (var button in buttons.Values) button.Interactable = state;
    }

    /// <summary>Locks or unlocks a button. If it is locked while it is held, it counts as released.</summary>
    public void SetInteractable(InputType type, bool state)
    {
        buttons[type].Interactable = state;
        OnInputStateChanged?.Invoke(buttons[type], state);
    }

    /// <summary>Does what the button does, and returns false if it is locked.</summary>
    public bool Touch(InputType type)
    {
        if (!buttons[type].Interactable) return false;
        Press(type);
        return true;
    }

    public void LetGo(InputType type) => OnPointerUp?.Invoke(type);

    void Press(InputType type)
    {
        OnPointerDown?.Invoke(type);
        OnInput?.Invoke(type);
    }
}
