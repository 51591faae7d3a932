namespace Engine.Interface;

/// <summary>Reacts at once to a press and bounces when released. Pictures named "NAME-pressed" are shown while it is held.</summary>
public sealed class Button : Component, IPointerDown, IPointerUp, IPointerClick, IGroupLook
{
    const float BounceSeconds = 0.18f;

    Picture? normal;
    float swell = 1;

    public event Action? Clicked;

    /// <summary>False: pale, and deaf to touches, which it still keeps from what lies below.</summary>
    public bool Interactable { get; set; } = true;

    public Image? Image { get; private set; }

    /// <summary>Shown while it is held.</summary>
    public Picture? Pressed { get; set; }

    /// <summary>The part of the picture that carries symbol and text; it moves when the button is pressed.</summary>
    public Frame? Face { get; set; }

    public bool IsHeld { get; private set; }

    float IGroupLook.Alpha => Interactable ? 1 : 0.45f;

    float IGroupLook.Swell => swell;

    protected internal override void OnPlaced() => Image = Node.Get<Image>();

    public void OnPointerDown(PointerEvent e)
    {
        if (!Interactable || IsHeld) return;
        IsHeld = true;
        if (Pressed == null || Image == null) return;
        normal = Image.Picture;
        Show(Pressed);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!IsHeld) return;
        LetGo();
        Run(Bounce());
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (Interactable) Clicked?.Invoke();
    }

    /// <summary>As if it had been tapped.</summary>
    public void Click() => Clicked?.Invoke();

    protected internal override void OnDisable()
    {
        LetGo();
        swell = 1;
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
            var share = time / BounceSeconds;
            swell = share < 0.5f ? float.Lerp(0.94f, 1.06f, share * 2) : float.Lerp(1.06f, 1, share * 2 - 1);
            yield return null;
        }
        swell = 1;
    }
}
