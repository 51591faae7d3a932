namespace Engine.Interface;

/// <summary>Reacts at once to a press and bounces when released. Pictures named "NAME-pressed" are shown while it is held.</summary>
public sealed class Button : Component, IPointerDown, IPointerUp, IPointerClick, IGroupLook, IQuickTaps
{
    const float BounceSeconds = 0.18f;
    static readonly Sway small = new(default, 0, new(-1 / 16f)), large = new(default, 0, new(1 / 16f));

    Picture? normal;
    Sway added;
    Routine? bounce;

    public event Action? Clicked;

    /// <summary>Raised when the player taps any button. Subscribers stay when the scene changes.</summary>
    public static event Action? AnyClicked;

    /// <summary>False: the button is pale and doesn't react. It still keeps touches from what lies below.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>True for a button that steps on, such as an arrow: each tap counts, however quick they are.</summary>
    public bool StepsOn { get; set; }

    public Image? Image { get; private set; }

    /// <summary>The picture shown while the button is held.</summary>
    public Picture? Pressed { get; set; }

    /// <summary>The part of the picture that carries symbol and text; it moves when the button is pressed.</summary>
    public Frame? Face { get; set; }

    public bool IsHeld { get; private set; }

    bool IQuickTaps.TakesQuickTaps(Vector2 screen) => StepsOn;

    float IGroupLook.Alpha => Interactable ? 1 : 0.45f;

    protected internal override void OnPlaced() => Image = Node.Get<Image>();

    public void OnPointerDown(PointerEvent e) => Press();

    public void OnPointerUp(PointerEvent e) => Release();

    /// <summary>Makes the button look held from now on, also without a finger.</summary>
    public void Press()
    {
        if (!Interactable || IsHeld) return;
        IsHeld = true;
        if (Pressed == null || Image == null) return;
        normal = Image.Picture;
        Show(Pressed);
    }

    public void Release()
    {
        if (!IsHeld) return;
        LetGo();
        bounce?.Stop();
        bounce = Run(Bounce());
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!Interactable) return;
        AnyClicked?.Invoke();
        Clicked?.Invoke();
    }

    /// <summary>Raises <see cref="Clicked"/>, as a tap does.</summary>
    public void Click() => Clicked?.Invoke();

    protected internal override void OnDisable()
    {
        LetGo();
        Swell(default);
    }

    protected internal override void OnCopied(Component original)
    {
        added = default;
        LetGo();
    }

    void LetGo()
    {
        IsHeld = false;
        if (normal == null) return;
        Show(normal);
        normal = null;
    }

    void Show(Picture picture)
    {
        Image!.Picture = picture;
        Face?.Inset(picture.Padding * Image.RimScale);
    }

    IEnumerator Bounce()
    {
        for (var time = 0f; time < BounceSeconds; time += Time.RealDelta)
        {
            var share = 2 * time / BounceSeconds;
            Swell(share < 1 ? Sway.Between(small, large, share) : Sway.Between(large, default, share - 1));
            yield return null;
        }
        Swell(default);
    }

    void Swell(Sway by)
    {
        Node.Sway += by - added;
        added = by;
    }
}
