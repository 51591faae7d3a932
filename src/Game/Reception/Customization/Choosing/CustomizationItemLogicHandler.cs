/*
 * Runs the choice of a look, from the tap on a thing to the closing of the panel. Choose lets go
 * of the previous thing, highlights the new one and starts two loads, one in the item and one in
 * the panel. Each reports back through an event, in either order, and ShowLooks goes on only when
 * both are done. A category button takes the same way by selecting the nearest thing of its kind.
 * LetGo undoes it all when the panel hides.
 */
using Game.Reception.Seasons;

namespace Game.Reception.Customization.Choosing;

/// <summary>
/// Leads from a touched thing to its new look: the thing stays in the light while everything else darkens, its looks are loaded, and the
/// panel opens as soon as they are there.
/// </summary>
public sealed class CustomizationItemLogicHandler : Component
{
    const float DrumSeconds = 1, DrumScatter = 0.04f;

    CustomizedItem? _current;
    (Vector2 Place, double Time) touched = (default, double.NegativeInfinity);
    bool _panelLoaded, _itemLoaded;

    public required CameraMoving CameraMoving { get; init; }
    public required CustomizationPanel Panel { get; init; }
    public required Highlighter Highlighter { get; init; }

    public required SeasonalRooms Seasons { get; init; }

    /// <summary>All things of the hall whose look can be chosen.</summary>
    public required IReadOnlyList<CustomizedItem> CustomizedItems { get; init; }

    protected override void OnEnable()
    {
        CustomizedItem.OnPressed += Choose;
        Panel.OnLoaded += PanelLoaded;
        Panel.OnCategorySelected += ChooseNearest;
        Panel.OnHidePanel += LetGo;
    }

    protected override void OnDisable()
    {
        // OnPressed is static and outlives the scene, so a handler left on it would go on
        // answering.
        CustomizedItem.OnPressed -= Choose;
        Panel.OnLoaded -= PanelLoaded;
        Panel.OnCategorySelected -= ChooseNearest;
        Panel.OnHidePanel -= LetGo;
    }

    void Choose(CustomizedItem item)
    {
        // IsDrumming is asked first because it also records the tap, which has to happen even when
        // the same thing is touched again.
        if (IsDrumming() || item == _current) return;
        (_panelLoaded, _itemLoaded) = (false, false);
        // Has to run before _current is replaced, since it unsubscribes from the old thing.
        Forget();
        _current = item;
        ShowBrushes(false);
        Highlighter.Highlight([.. item.SpriteRenderers, .. Seasons.DecorationOf(item.Item)]);
        item.OnSelect();
        // Subscribed before the load starts, so that a load that finishes at once is still heard.
        item.OnLoadedData += ItemLoaded;
        item.LoadAllCustomizationData();
        Panel.LoadButtons(item);
    }

    /// <summary>
    /// Whether the finger goes on tapping where it has chosen a thing. The view glides meanwhile, so something else may lie there.
    /// </summary>
    bool IsDrumming()
    {
        if (Pointer.IsOnInterface) return false;
        var before = touched;
        // Each tap replaces the last one, so quick tapping can go on for longer than a second in
        // all. On a screen 1080 high, taps less than 43.2 pixels apart count as the same place.
        touched = (Pointer.Position, Time.RealNow);
        return _current != null && touched.Time - before.Time < DrumSeconds
            && Vector2.Distance(touched.Place, before.Place) < DrumScatter * Screen.Height;
    }

    void Forget()
    {
        if (_current is not { } before) return;
        before.OnDeselect();
        before.UnloadAllNotUsableCustomizationData();
        before.OnLoadedData -= ItemLoaded;
        _current = null;
    }

    void PanelLoaded()
    {
        _panelLoaded = true;
        ShowLooks();
    }

    void ItemLoaded()
    {
        _itemLoaded = true;
        ShowLooks();
    }

    void ShowLooks()
    {
        // The thing may have been let go while the panel was still loading; then _current is null
        // and nothing opens.
        if (!_panelLoaded || !_itemLoaded || _current == null) return;
        Panel.Show(_current);
        var area = _current.AreaNear(CameraMoving.Node.WorldPosition);
        CameraMoving.Uncover(area, Panel.Share, Panel.ShowState._tweenDuration);
        if (!CameraMoving.SeesWell(area)) CameraMoving.LookAt(area.Center.X);
    }

    void LetGo()
    {
        Forget();
        ShowBrushes(true);
        Highlighter.SetAllToDefaultState();
        CameraMoving.Uncover(null, 0, Panel.ShowState._tweenDuration);
    }

    void ShowBrushes(bool areShown)
    {
        foreach (var item in CustomizedItems) item.OpenButton!.ShowBrushes(areShown);
    }

    void ChooseNearest(ItemCategory category)
    {
        var camera = CameraMoving.Node.WorldPosition;
        // The distance is measured to the part of a thing nearest the view. If the hall has
        // nothing of this kind, nothing changes.
        if (CustomizedItems.Where(item => item.ItemCategory == category)
            .MinBy(item => Vector2.Distance(item.AreaNear(camera).Center, camera)) is not { } nearest) return;
        var x = nearest.AreaNear(camera).Center.X;
        nearest.Select();
        // Comes after Select, so this glide replaces one that may have been started on the way.
        CameraMoving.LookAt(x);
    }
}
