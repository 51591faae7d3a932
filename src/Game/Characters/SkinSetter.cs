namespace Game.Characters;

/// <summary>Finds the parts in the skeleton's own art. What the art lacks shows as the usual part, so that no saved look breaks a doll.</summary>
public sealed class SkinSetter(Skeleton doll) : ISkinSetter
{
    readonly Dictionary<string, string> parts = [];

    public void SetSkin(string skin)
    {
        if (skin is SkinNames.Base or SkinVariant.Nothing) return;
        var (part, name) = SkinNames.Read(skin);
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
    }

    public void ReleaseAllSkins() => parts.Clear();
}
