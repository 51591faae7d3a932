namespace Common.Kit.Painting.Markers;

/// <summary>Provides the markers of one kind. All choices share one marker object, which changes with each choice.</summary>
public abstract class DrawableMarkerProvider(params IReadOnlyList<DrawableMarkerData> markers)
{
    public bool IsContain(int id) => markers.Any(marker => marker.ID == id);

    /// <summary>Loads all patterns ahead, so that no choice has to wait.</summary>
    public void LoadAhead()
    {
        foreach (var pattern in markers.OfType<PatternData>()) Picture.Load(pattern.Sprite);
    }

    protected T GetMarkerData<T>(int id) where T : DrawableMarkerData =>
        markers.FirstOrDefault(marker => marker.ID == id) as T
            ?? throw new ArgumentException($"{GetType().Name} has no {typeof(T).Name} {id}.");

    public abstract DrawableMarker ConfirmMarker(int id);
}

/// <param name="gloss">The gloss of all pens, see <see cref="DrawableMarker.Gloss"/>.</param>
public sealed class PenProvider(IReadOnlyList<PenData> pens, float gloss = 0) : DrawableMarkerProvider(pens)
{
    readonly Pen pen = new(gloss);

    public override DrawableMarker ConfirmMarker(int id)
    {
        pen.Color = GetMarkerData<PenData>(id).Color;
        return pen;
    }
}

public sealed class PatternProvider(IReadOnlyList<PatternData> patterns) : DrawableMarkerProvider(patterns)
{
    readonly Pattern pattern = new();

    public override DrawableMarker ConfirmMarker(int id)
    {
        pattern.Sprite = Picture.Load(GetMarkerData<PatternData>(id).Sprite);
        return pattern;
    }
}

/// <summary>All markers of a scene.</summary>
public sealed class DrawableMarkersProvider(params DrawableMarkerProvider[] providers)
{
    public void LoadAhead() => Array.ForEach(providers, provider => provider.LoadAhead());

    public DrawableMarker Select(int id) =>
        (Array.Find(providers, provider => provider.IsContain(id)) ?? throw new ArgumentException($"There is no marker {id}."))
            .ConfirmMarker(id);
}
