namespace Game.Reception.Customization;

/// <summary>
/// A thing of a hall that can have other looks, see <see cref="Looks"/>: all its pictures, under the name by which the player's choice is
/// saved. Wherever the same name stands, the same choice is seen.
/// </summary>
public sealed class CustomizedItem : Component
{
    /// <summary>The look in which things are drawn in their hall.</summary>
    public const int DefaultID = 0;

    /// <summary>The player wants to choose another look for it.</summary>
    public static event Action<CustomizedItem>? OnPressed;

    /// <summary>Something in a scene has begun to wait for the look that the player has chosen for it.</summary>
    public static event Action? OnStartedLoadingView;

    /// <summary>It wears it, or can't have it.</summary>
    public static event Action? OnCompletedLoadingView;

    /// <summary>What covers a place counts as nearer than what has its middle there.</summary>
    const float Far = 100;

    const float OutOfSight = 1.5f;

    readonly List<CustomizationData> loaded = [];
    Picture[] coming = [];
    Routine? loading;
    bool isIgnoreSelect;

    /// <summary>All its looks can be shown at once from now on.</summary>
    public event Action? OnLoadedData;

    /// <summary>The player has chosen a look; not the one that comes back with the scene.</summary>
    public event Action? OnChangedView;

    /// <summary>Any other look, also the saved one.</summary>
    public event Action<int>? LookChanged;

    public required Item Item { get; init; }
    public required ItemCategory ItemCategory { get; init; }

    /// <summary>
    /// Most things are one node, with all pictures below it. Walls and floors lie in several pieces, and some things stand there twice.
    /// </summary>
    public required IReadOnlyList<Node> Parts { get; init; }

    public IReadOnlyList<Sprite> SpriteRenderers => [.. Parts.SelectMany(part => part.AllBelow<Sprite>())];

    /// <summary>The look that it has.</summary>
    public int ID { get; private set; }

    /// <summary>What the player touches to choose. Only there where looks are chosen.</summary>
    public OpenCustomizationButton? OpenButton
    {
        get;
        set
        {
            field = value;
            value?.OnPressed += Select;
        }
    }

    /// <summary>What its pieces cover in the world.</summary>
    public IEnumerable<Box> Areas => Parts.Select(part => part.Require<Sprite>().WorldBounds);

    /// <summary>The piece that is nearest to a place.</summary>
    public Box AreaNear(Vector2 place) =>
        Areas.MinBy(area => Vector2.Distance(Vector2.Clamp(place, area.Min, area.Max), place) * Far + Vector2.Distance(area.Center, place));

    /// <summary>For things that change their pictures by themselves: the one that fits the present look.</summary>
    public static Picture Load(Node node, string picture) =>
        Picture.Load(Looks.In(picture, (node.GetInParents<CustomizedItem>() ?? node.GetInParents<Piece>()?.Whole)?.ID ?? DefaultID));

    protected override void OnPlaced()
    {
        foreach (var part in Parts)
            if (part != Node && part.Get<Piece>() == null) part.Add(new Piece(this));
    }

    /// <summary>
    /// Gives it the look that the player has chosen once, or the usual one if that doesn't exist any more. Called while the hall is built,
    /// so that its pictures are made along with the others. If they take longer, the hall begins without them, and they appear when they
    /// are there.
    /// </summary>
    public void Restore()
    {
        var saved = SaveManager.GetCustomizationSettings(Item, DefaultID);
        ID = Looks.All.Contains(saved) || EventStateHandler.FeastOf(Item, saved).HasContent ? saved : DefaultID;
        coming = [.. Changes().Select(change => Picture.LoadWithoutWaiting(change.Name))];
        if (HasCome) Wear();
    }

    bool HasCome => Array.TrueForAll(coming, picture => picture.IsReady);

    protected override void OnStart()
    {
        if (HasCome) Wear();
        else Run(WearLater());
    }

    IEnumerator WearLater()
    {
        OnStartedLoadingView?.Invoke();
        while (!HasCome) yield return null;
        Wear();
        OnCompletedLoadingView?.Invoke();
    }

    /// <summary>A look that can't be read leaves it as it is.</summary>
    void Wear()
    {
        if (Array.Exists(coming, picture => picture.IsBroken)) ID = DefaultID;
        foreach (var (sprite, name) in Changes()) sprite.Picture = Picture.Load(name);
        coming = [];
    }

    /// <summary>The pictures that it needs for its look and doesn't show yet.</summary>
    IEnumerable<(Sprite Sprite, string Name)> Changes() =>
        from sprite in SpriteRenderers
        let now = sprite.Picture?.Name
        where now != null
        let name = Looks.In(now, ID)
        where name != now
        select (sprite, name);

    public void SetView(int id)
    {
        (ID, coming) = (id, []);
        Wear();
        LookChanged?.Invoke(id);
    }

    /// <summary>Prepares all looks that it can have.</summary>
    public void LoadAllCustomizationData()
    {
        loading?.Stop();
        loading = Run(Load());

        IEnumerator Load()
        {
            loaded.Clear();
            loaded.AddRange(CustomizationData.All(this));
            yield return Wait.Until(() => loaded.TrueForAll(look => look.IsReady));
            loaded.RemoveAll(look => look.IsBroken);
            OnLoadedData?.Invoke();
        }
    }

    /// <summary>Nothing happens if that look was not loaded.</summary>
    public void SetViewFromLoadedData(int id)
    {
        if (!loaded.Exists(look => look.ID == id)) return;
        SetView(id);
        OnChangedView?.Invoke();
    }

    public void SaveCurrentCustomization() => SaveManager.SetCustomizationSettings(Item, ID);

    /// <summary>Only the look that it wears keeps its pixels, as soon as the others are out of sight.</summary>
    public void UnloadAllNotUsableCustomizationData()
    {
        loading?.Stop();
        CustomizationData[] others = [.. loaded.Where(look => look.ID != ID)];
        loaded.RemoveAll(look => look.ID != ID);
        loading = Run(Unload());

        IEnumerator Unload()
        {
            yield return Wait.RealSeconds(OutOfSight);
            foreach (var look in others) look.Unload();
        }
    }

    public void Select()
    {
        if (!isIgnoreSelect) OnPressed?.Invoke(this);
    }

    public void SetIgnoreSelect(bool ignore) => isIgnoreSelect = ignore;

    public void OnSelect() => OpenButton?.Hide();

    public void OnDeselect() => OpenButton?.Show();

    /// <summary>Stands elsewhere, and changes with the whole.</summary>
    sealed class Piece(CustomizedItem whole) : Component
    {
        public CustomizedItem Whole => whole;
    }
}
