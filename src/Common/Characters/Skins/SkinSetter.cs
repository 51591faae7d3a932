namespace Common.Characters.Skins;

/// <summary>
/// Dresses a skeleton from its own art, or else from the clothes that are stored apart. A name that neither has shows as the default part,
/// so that no saved look breaks a doll.
/// </summary>
public sealed class SkinSetter(Skeleton doll, ISkinProvider apart) : ISkinSetter
{
    readonly Dictionary<string, string> parts = [];
    readonly List<SkinData> loaded = [];
    string[] repainted = [];
    HairDye? dye, shownDye;

    public void SetSkin(string skin)
    {
        if (skin is SkinNames.Base or SkinVariant.Nothing) return;
        (skin, var colours) = HairDye.Split(skin);
        var (part, name) = SkinNames.Read(skin);
        if (part == "hair") dye = colours;
        foreach (var look in EyeMakeUp.Split(skin).Looks)
            if (EyeMakeUp.PartOf(look) is var layer && doll.Data.Names(layer).Contains(look)) parts[layer] = look;
        if (doll.Data.Names(part).Contains(name)) parts[part] = name;
        else if (apart.Catalog.FindSkinID($"{part}/{name}") is { } id) Put(apart.GetSkin(id));
        else if (!doll.Data.DefaultSkin.TryGetValue(part, out var usual)) OvraDebug.Game.Warning($"A doll has nothing called \"{skin}\"");
        else
        {
            OvraDebug.Game.Warning($"There is no \"{skin}\" any more; the doll wears \"{usual}\" instead");
            parts[part] = usual;
        }
    }

    void Put(SkinData data)
    {
        loaded.Add(data);
        foreach (var (part, name) in data.SkinNames.Select(SkinNames.Read)) parts[part] = name;
    }

    public void ApplySkin()
    {
        if (parts.ContainsKey("head")) parts["eyes"] = SkinNames.EyesFor(parts.GetValueOrDefault("hair", ""));
        foreach (var part in doll.Data.DefaultSkin.Keys) doll.Wear(part, parts.GetValueOrDefault(part, ""));
        Repaint();
        Dye();
    }

    /// <summary>Replaces the pictures of parts that wear clothes which are stored apart.</summary>
    void Repaint()
    {
        foreach (var part in repainted) doll.Repaint(part, null);
        foreach (var data in loaded)
            foreach (var (part, folder) in data.OriginalMaterialsNames.Zip(data.CustomMaterials))
                doll.Repaint(part, (view, piece, usual, _) => $"{folder}/{view}/{piece.TrimStart('.')}" is var other
                    && Picture.Exists(other) ? Picture.Load(other) : usual);
        repainted = [.. loaded.SelectMany(data => data.OriginalMaterialsNames)];
    }

    /// <summary>Paints the hair's dye, but only if it differs from the one that shows.</summary>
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
        foreach (var data in loaded) apart.ReleaseSkin(data.ID);
        loaded.Clear();
        parts.Clear();
        dye = null;
        MemoryCleaner.Clear();
    }
}
