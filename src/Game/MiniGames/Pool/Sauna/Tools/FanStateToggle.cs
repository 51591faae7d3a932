/*
 * Holds the fan's on or off state and turns its blades. A tap and a call from other code both go
 * through Switch, which updates the knob and the sound and then passes the new state to OnSwitch.
 */
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>The fan's head, which a tap switches on or off.</summary>
sealed class FanStateToggle : Component, IPointerClick
{
    const float FullSpeed = 900;

    Node blades = null!;
    Sprite knob = null!;
    float speed;

    public event Action<bool>? OnSwitch;

    public bool IsActive { get; private set; }

    protected override void OnCreate()
    {
        blades = Art.Put(Node, "fan-blades", order: Layers.Fan + 1).Node;
        Art.Put(Node, "fan-grid", order: Layers.Fan + 2);
        knob = Art.Put(Node, "fan-knob-off", order: Layers.Fan + 3);
    }

    public void OnPointerClick(PointerEvent e) => Switch();

    public void Switch()
    {
        IsActive = !IsActive;
        knob.Picture = Picture.Load(Art[IsActive ? "fan-knob-on" : "fan-knob-off"]);
        knob.Node.PunchScale(0.2f, 0.3f, 2);
        AudioController.PlaySound(IsActive ? "sfx_turn_on_fan" : "sfx_turn_off_fan");
        OnSwitch?.Invoke(IsActive);
    }

    protected override void OnUpdate()
    {
        // Covers a part of the remaining gap in each frame, so the blades speed up and run down
        // softly. The cap of 1 keeps a frame longer than a third of a second from overshooting.
        speed = float.Lerp(speed, IsActive ? FullSpeed : 0, Math.Min(1, Time.Delta * 3));
        blades.Rotation -= speed * Time.Delta;
    }
}
