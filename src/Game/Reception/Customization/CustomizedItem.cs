namespace Game.Reception.Customization;

/// <summary>
/// A thing of a hall that can have other looks, see <see cref="Looks"/>: all its pictures, under the name by which the player's choice is
/// saved. Things with the same name share one choice.
/// </summary>
public sealed class CustomizedItem : Component
{
    /// <summary>The look in which things are drawn in their hall.</summary>
    public const int DefaultID = 0;

    /// <summary>Raised when the player wants to choose another look for a thing.</summary>
    public static event Action<CustomizedItem>? OnPressed;

    /// <summary>Raised when a thing has begun to wait for the pictures of its saved look.</summary>
    public static event Action? OnStartedLoadingView;

    /// <summary>Raised when a waiting thing wears its saved look, or can't have it.</summary>
    public static event Action? OnCompletedLoadingView;

    /// <summary>
    /// The weight of the distance to a piece's edge against that to its middle, so that a piece that covers a place counts as the nearest.
    /// </summary>
    const float Far = 100;

    const float OutOfSight = 1.5f;

    readonly List<CustomizationData> loaded = [];
    Picture[] coming = [];
    Routine? loading;
    bool isIgnoreSelect;

    /// <summary>Raised when all looks of the thing are loaded and can be shown at once.</summary>
    public event Action? OnLoadedData;

    /// <summary>Raised when the player has chosen a look; not for the saved one that comes back with the scene.</summary>
    public event Action? OnChangedView;

    /// <summary>Raised with the number of the look at each <see cref="SetView"/>.</summary>
    public event Action<int>? LookChanged;

    public required Item Item { get; init; }
    public required ItemCategory ItemCategory { get; init; }

    /// <summary>
    /// The thing's nodes, each with pictures below it. Most things are one node. Walls and floors lie in several pieces, and some things
    /// stand there twice.
    /// </summary>
    public required IReadOnlyList<Node> Parts { get; init; }

    public IReadOnlyList<Sprite> SpriteRenderers => [.. Parts.SelectMany(part => part.AllBelow<Sprite>())];

    /// <summary>The number of the present look.</summary>
    public int ID { get; private set; }

    /// <summary>What the player touches to choose a look; null where looks can't be chosen.</summary>
    public OpenCustomizationButton? OpenButton
    {
        get;
        set
        {
            field = value;
            value?.OnPressed += Select;
        }
    }

    /// <summary>The areas that the thing's pieces cover in the world.</summary>
    public IEnumerable<Box> Areas => Parts.Select(part => part.Require<Sprite>().WorldBounds);

    /// <summary>The area of the piece that is nearest to a place.</summary>
    public Box AreaNear(Vector2 place) =>
        Areas.MinBy(area => Vector2.Distance(Vector2.Clamp(place, area.Min, area.Max), place) * Far + Vector2.Distance(area.Center, place));

    /// <summary>
    /// Loads the picture in the present look of the thing to which the node belongs, for parts that change their pictures by themselves.
    /// </summary>
    public static Picture Load(Node node, string picture) =>
        Picture.Load(Looks.In(picture, (node.GetInParents<CustomizedItem>() ?? node.GetInParents<OutlyingPart>()?.Whole)?.ID ?? DefaultID));

    protected override void OnPlaced()
    {
        foreach (var part in Parts)
            if (part != Node && part.Get<OutlyingPart>() == null) part.Add(new OutlyingPart(this));
    }

    /// <summary>
    /// Gives the thing the look that the player has chosen once, or the usual one if that doesn't exist any more. Called while the hall is
    /// built, so that the look's pictures are made along with the others. If they take longer, the hall begins without them, and they
    /// appear when they are there.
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

    /// <summary>Shows the pictures of the present look; the usual ones if one of them can't be read.</summary>
    void Wear()
    {
        if (Array.Exists(coming, picture => picture.IsBroken)) ID = DefaultID;
        foreach (var (sprite, name) in Changes()) sprite.Picture = Picture.Load(name);
        coming = [];
    }

    /// <summary>The pictures that the present look needs and that aren't shown yet.</summary>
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

    /// <summary>Loads all looks that the thing can have.</summary>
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

    /// <summary>Shows a look that was loaded; does nothing for any other.</summary>
    public void SetViewFromLoadedData(int id)
    {
        if (!loaded.Exists(look => look.ID == id)) return;
        SetView(id);
        OnChangedView?.Invoke();
    }

    public void SaveCurrentCustomization() => SaveManager.SetCustomizationSettings(Item, ID);

    /// <summary>Frees the pictures of all looks but the present one, as soon as they are out of sight.</summary>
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

    /// <summary>Marks a picture that stands elsewhere in the hall and changes together with the whole thing.</summary>
    sealed class OutlyingPart(CustomizedItem whole) : Component
    {
        public CustomizedItem Whole => whole;
    }
}
