using Game.Reception.Halls;

namespace Game.Reception.Customization;

/// <summary>The whole of a thing, and a brush on it: whoever touches one of them wants to choose its look.</summary>
public sealed class OpenCustomizationButton : Component, IPointerClick
{
    const float BrushSize = 0.4f, BrushTouch = 0.9f, LongestTap = 0.04f;

    readonly List<Node> brushes = [];

    public event Action? OnPressed;

    /// <summary>
    /// The brush to which a lesson points. A thing can have pieces all over the hall, so it is the brush nearest to the middle of the view.
    /// </summary>
    public Node Brush => BrushNear(Camera.Main!.Node.WorldPosition);

    public Node BrushNear(Vector2 place) => brushes.MinBy(brush => Vector2.Distance(brush.WorldPosition, place))!;

    /// <summary>False while the thing's look is being chosen.</summary>
    public bool IsShown { get; private set; } = true;

    /// <param name="brushPlace">Where the brush lies on a piece of the thing, in the world; null for none.</param>
    public static OpenCustomizationButton AddTo(CustomizedItem item, Func<Sprite, Vector2?> brushPlace)
    {
        var button = item.Node.Add("Open").Add(new OpenCustomizationButton());
        foreach (var part in item.Parts)
        {
            button.AddTouch(part);
            if (brushPlace(part.Require<Sprite>()) is { } place) button.AddBrush(part, place);
        }
        return button;
    }

    /// <summary>Passes touches of a piece to this button, wherever the piece is the top-most thing.</summary>
    void AddTouch(Node part)
    {
        var area = part.Require<Sprite>().WorldBounds;
        var place = part.Add("Touch");
        place.WorldPosition = area.Center;
        var size = area.Size / place.WorldScale;
        place.Add(new BoxCollider(MathF.Abs(size.X), MathF.Abs(size.Y)) { IsTrigger = true });
        place.Add(new Passed(this));
    }

    /// <summary>Adds a brush, which lies over everything else in the hall.</summary>
    void AddBrush(Node part, Vector2 brushPlace)
    {
        var brush = part.Add("Brush");
        (brush.WorldPosition, brush.Scale) = (brushPlace, new Vector2(BrushSize) / part.WorldScale);
        brush.Add(new Sprite("ui/buttons/round-neutral", FloorDepth.Cloud));
        brush.Add("Icon", new(0, 0.06f)).Add(new Sprite("icons/paintbrush", FloorDepth.Cloud + 1)).Node.Scale = new(4.2f);
        brush.Add(new BoxCollider(BrushTouch / BrushSize, BrushTouch / BrushSize) { IsTrigger = true });
        brush.Add(new Passed(this));
        brushes.Add(brush);
    }

    public void Show() => Show(true);

    public void Hide() => Show(false);

    void Show(bool isShown)
    {
        IsShown = isShown;
        ShowBrushes(isShown);
    }

    /// <summary>Hides the brushes while a look is being chosen. The things themselves can still be touched.</summary>
    public void ShowBrushes(bool areShown)
    {
        foreach (var brush in brushes) brush.Active = areShown;
    }

    /// <summary>Ignores a finger that has pulled the hall along: it means no thing.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (!Pointer.WasTap && Vector2.Distance(e.Start, e.Position) > LongestTap * Screen.Height) return;
        AudioController.PlaySound("Button - Click");
        OnPressed?.Invoke();
    }

    /// <summary>Passes touches of a piece on to the whole thing's button, also when the finger slips off the piece.</summary>
    sealed class Passed(OpenCustomizationButton button) : Component, IPointerClick, IDragStart
    {
        bool IDragStart.WasSlip => Pointer.WasTap;

        void IDragStart.OnDragStart(PointerEvent e) { }

        public void OnPointerClick(PointerEvent e) => button.OnPointerClick(e);
    }
}
