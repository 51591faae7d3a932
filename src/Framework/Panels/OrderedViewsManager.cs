namespace Ovra;

/// <summary>Shows only the panels of the highest order, so that none overlap. The others are shown again when these have gone.</summary>
public static class OrderedViewsManager
{
    sealed class Entry(IOrderedView view, int order)
    {
        public readonly IOrderedView View = view;
        public readonly int Order = order;
        public bool? Visible;

        public bool IsGone => View is Component { IsAlive: false };
    }

    /// <summary>All views, from the lowest order to the highest.</summary>
    static readonly List<Entry> views = [];
    static bool global_visible = true;

    public static bool IsVisibilityAny => global_visible && views.Count > 0;

    public static int GetNextOrder() => views.Count == 0 ? 1 : views[^1].Order + 1;

    /// <summary>Adds a view. Order 0 puts it above all others; views of the same order are shown together.</summary>
    public static void AddView(this IOrderedView view, int order = 0)
    {
        AdsInterop.OnFullscreenAdVisibilityChanged += OnFullscreenAdVisibilityChanged;
        var listed = views.Find(entry => entry.View == view);
        if (listed != null && listed.Order == (order == 0 ? views[^1].Order : order)) return;
        if (listed != null) views.Remove(listed);
        var added = new Entry(view, order == 0 ? GetNextOrder() : order);
        views.Insert(views.FindLastIndex(entry => entry.Order <= added.Order) + 1, added);
        Refresh();
    }

    /// <summary>Removes a view, without a call to the view itself.</summary>
    public static void RemoveView(this IOrderedView view)
    {
        if (views.RemoveAll(entry => entry.View == view) > 0) Refresh();
    }

    /// <summary>Hides all views, as during an advert, or shows them again.</summary>
    public static void SetVisibility(bool visible)
    {
        global_visible = visible;
        Refresh();
    }

    static void OnFullscreenAdVisibilityChanged(bool adVisible) => SetVisibility(!adVisible);

    /// <summary>
    /// Shows and hides views by their order. A view may add or remove others when it is called, so the search starts again after each call.
    /// </summary>
    static void Refresh()
    {
        foreach (var lost in views.FindAll(entry => entry.IsGone))
        {
            Log.Warning(
                $"Ordered Views: The view with order {lost.Order} was removed from memory before `this.RemoveView()` was called.\n" +
                "Please check if you forgot to call `this.RemoveView()` in the view's life cycle.");
            views.Remove(lost);
        }
        while (views.FindLast(entry => entry.Visible != IsTop(entry)) is { } changed)
        {
            changed.Visible = IsTop(changed);
            if (!Utils.Try(() => changed.View.OnVisibilityChanged(changed.Visible.Value), "Ordered View")) views.Remove(changed);
        }
    }

    static bool IsTop(Entry entry) => global_visible && entry.Order == views[^1].Order;
}
