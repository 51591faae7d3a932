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

    /// <summary>What covers a place counts as nearer than what has its middle there.</summary>
    const float Far = 100;

    const float OutOfSight = 1.5f;

    readonly List<CustomizationData> loaded = [];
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

    /// <summary>Most things are one node, with all pictures below it. Walls and floors lie in several pieces, and some things stand there twice.</summary>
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
    public Box AreaNear(Vector2 place) => Areas.MinBy(area => Vector2.Distance(Vector2.Clamp(place, area.Min, area.Max), place) * Far + Vector2.Distance(area.Center, place));

    /// <summary>For things that change their pictures by themselves: the one that fits the present look.</summary>
    public static Picture Load(Node node, string picture) =>
        Picture.Load(Looks.In(picture, (node.GetInParents<CustomizedItem>() ?? node.GetInParents<Piece>()?.Whole)?.ID ?? DefaultID));

    protected override void OnPlaced()
    {
        foreach (var part in Parts)
            if (part != Node && part.Get<Piece>() == null) part.Add(new Piece(this));
    }

    /// <summary>
    /// Gives it the look that the player has chosen once, or the usual one if that doesn't exist any more. Called while the hall is built, it is
    /// part of what the scene waits for.
    /// </summary>
    public void Restore()
    {
        var saved = SaveManager.GetCustomizationSettings(Item, DefaultID);
        SetView(Looks.All.Contains(saved) || EventStateHandler.FeastOf(Item, saved).HasContent ? saved : DefaultID);
    }

    public void SetView(int id)
    {
        ID = id;
        foreach (var sprite in SpriteRenderers)
            if (sprite.Picture is { } picture && Looks.In(picture.Name, id) is var name && name != picture.Name) sprite.Picture = Picture.Load(name);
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
