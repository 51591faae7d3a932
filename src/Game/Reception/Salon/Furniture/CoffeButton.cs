/*
 * Turns a press into a sound, a short light and the Pressed event, through which
 * CoffeGameController learns of it. While enabled it hears every startTap, and goes on only if the
 * hit checker's targetCoffeButton is this very button.
 */
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>A button of the drinks machine. It answers to the press, not to the release.</summary>
public sealed class CoffeButton : Component, ITapIndexPrioryty.IPointerClickHandler
{
    const float Flash = 0.2f;

    Routine? flash;

    public event Action? Pressed;

    public int HitIndexTap => 3;

    /// <summary>The button's rim of light.</summary>
    public required Node Light { get; init; }

    protected override void OnEnable()
    {
        Light.Active = false;
        HitChecker.startTap += OnTap;
    }

    protected override void OnDisable() => HitChecker.startTap -= OnTap;

    void OnTap()
    {
        if (ScriptsController.Instance?.hitChecker.targetCoffeButton != this) return;
        AudioController.PlaySound("sfx_button_drink_glass");
        Node.PunchScale(new Vector2(-0.1f), 0.3f);
        // Without this, a second press within 0.2 seconds would have its light put out early by
        // the older routine.
        flash?.Stop();
        flash = Run(ShowFlash());
        Pressed?.Invoke();
    }

    IEnumerator ShowFlash()
    {
        Light.Active = true;
        yield return Wait.Seconds(Flash);
        Light.Active = false;
    }
}
