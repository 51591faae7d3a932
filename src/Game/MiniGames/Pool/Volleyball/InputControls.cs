/*
 * Pairs the left and right hold buttons, each also bound to an arrow key and a letter key, so that
 * other components can read them and switch both on or off together.
 */
namespace Game.MiniGames.Pool.Volleyball;

/// <summary>The two buttons at the lower corners, and the arrow keys.</summary>
sealed class InputControls(HoldButton left, HoldButton right) : Component
{
    public HoldButton Left => left;
    public HoldButton Right => right;

    public bool Interactable
    {
        // The left button answers for both, since the setter gives them the same value.
        get => left.Interactable;
        set => left.Interactable = right.Interactable = value;
    }

    public static InputControls AddTo(Node canvas)
    {
        var frame = canvas.AddFilling("Inputs").Node;
        var left = HoldButton.AddTo(frame, "ui/symbols/back", new(150, 140), At.BottomLeft, "Left", Key.Left, Key.A);
        var right = HoldButton.AddTo(frame, "ui/symbols/next", new(-150, 140), At.BottomRight, "Right", Key.Right, Key.D);
        return frame.Add(new InputControls(left, right));
    }
}
