namespace Game.Characters;

/// <summary>
/// Finds the parts in the skeleton's own art. What the art lacks shows as the usual part, so that no saved look breaks a doll.
/// </summary>
public sealed class SkinSetter(Skeleton doll) : ISkinSetter
{
    readonly Dictionary<string, string> parts = [];
    HairDye? dye, shownDye;

    public void SetSkin(string skin)
    {
        if (skin is SkinNames.Base or SkinVariant.Nothing) return;
        (skin, var colours) = HairDye.Split(skin);
        var (part, name) = SkinNames.Read(skin);
        if (part == "hair") dye = colours;
        foreach (var look in EyeMakeUp.Split(skin).Looks)
            if (EyeMakeUp.PartOf(look) is var layer && doll.Data.Names(layer).Contains(look)) parts[layer] = look;
        if (!doll.Data.DefaultSkin.TryGetValue(part, out var usual))
        {
            OvraDebug.Game.Warning($"A doll has nothing called \"{skin}\"");
            return;
        }
        if (!doll.Data.Names(part).Contains(name))
        {
            OvraDebug.Game.Warning($"There is no \"{skin}\" any more; the doll wears \"{usual}\" instead");
            name = usual;
        }
        parts[part] = name;
    }

    public void ApplySkin()
    {
        if (parts.ContainsKey("head")) parts["eyes"] = SkinNames.EyesFor(parts.GetValueOrDefault("hair", ""));
        foreach (var part in doll.Data.DefaultSkin.Keys) doll.Wear(part, parts.GetValueOrDefault(part, ""));
        Dye();
    }

    /// <summary>Only another dye has to be mixed anew.</summary>
    void Dye()
    {
        if (dye?.ToString() == shownDye?.ToString()) return;
        if (dye == null) doll.Repaint("hair", null);
        else dye.Show(doll);
        shownDye?.Dispose();
        shownDye = dye;
    }

    public void ReleaseAllSkins()
    {
        parts.Clear();
        dye = null;
    }
}
