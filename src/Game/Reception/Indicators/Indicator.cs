/*
 * Passes the clicks of one button on to its listeners, and hands the set-up values to the listed
 * components, which do the moving and drawing.
 */
namespace Game.Reception.Indicators;

/// <summary>A button on the screen that points at something of the floor. Its components decide how it moves and looks.</summary>
public sealed class Indicator : Component
{
    public required IReadOnlyList<Component> _components { get; init; }
    public required Button _button { get; init; }
    public required AlphaGroup _canvasGroup { get; init; }

    public event Action? OnButtonPressed;

    protected override void OnCreate() => _button.Clicked += Press;

    protected override void OnDestroy() => _button.Clicked -= Press;

    void Press() => OnButtonPressed?.Invoke();

    public void Initialize(IndicationParams indication, IndicatorBorders borders, PositionBind bind)
    {
        // A component may take any mix of the three values, or none: a cast that doesn't fit gives
        // null, and its call is skipped. One that takes several gets the indication first and the
        // side last.
        foreach (var component in _components)
        {
            (component as IInitializer<IndicationParams>)?.Initialize(indication);
            (component as IInitializer<IndicatorBorders>)?.Initialize(borders);
            (component as IInitializer<PositionBind>)?.Initialize(bind);
        }
    }

    public void SetInteractable(bool interactable) => _canvasGroup.Interactable = interactable;
}
