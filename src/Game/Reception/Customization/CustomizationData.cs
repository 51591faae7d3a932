namespace Game.Reception.Customization;

/// <summary>One look of a thing.</summary>
/// <param name="ID">The number under which the look is saved.</param>
/// <param name="Sprites">The pictures of all its parts, the main one first.</param>
public sealed record CustomizationData(int ID, IReadOnlyList<Picture> Sprites)
{
    /// <summary>The feast to which the look belongs. Its walls look as usual but for the decoration on them.</summary>
    public Event Feast { get; private init; }

    /// <summary>The pictures that lie over each other when the thing is shown by itself, such as a seat's back and front.</summary>
    public IEnumerable<Picture> Portrait =>
        Sprites.Where(picture => picture == Sprites[0] || picture.Name == Sprites[0].Name.Replace("-back", "-front"));

    public bool IsReady => Sprites.All(picture => picture.IsReady);

    /// <summary>True if a picture can't be read; the look can't be chosen then.</summary>
    public bool IsBroken => Sprites.Any(picture => picture.IsBroken);

    public void Unload()
    {
        foreach (var picture in Sprites) picture.GiveBack();
    }

    /// <summary>All looks that a thing can have today, the usual one first.</summary>
    public static IEnumerable<CustomizationData> All(CustomizedItem item)
    {
        string[] parts = [.. item.SpriteRenderers.Where(sprite => sprite.Picture != null)
            .Select(sprite => Looks.Usual(sprite.Picture!.Name)).Distinct()];
        string[] drawn = [.. parts.Where(part => Looks.All.Any(look => Looks.In(part, look) != part))];
        foreach (var look in Looks.All.Prepend(CustomizedItem.DefaultID))
            yield return new(look, [.. drawn.Select(part => Picture.LoadForLater(Looks.In(part, look)))]);
        if (EventsDataProvider.GetCurrentEvent() is { HasContent: true } feast
            && EventStateHandler.LookOf(item.Item, feast) is > 0 and var own)
            yield return new(own, [.. drawn.Select(Picture.LoadForLater)]) { Feast = feast };
    }
}
