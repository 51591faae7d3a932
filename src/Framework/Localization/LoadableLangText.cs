using static Ovra.Languages;

namespace Ovra;

/// <summary>
/// Loads the text table of a language: from the game's own files (a shared one, and one in the folder of each mini-game), or from an
/// address, and then only once for each version of the game.
/// </summary>
public sealed class LoadableLangText(PathInfo path, TextFormat format, Action<LocalizationText?, Language> onDone, Language targetLang)
    : LoadableObject(path.PathResource(targetLang))
{
    const float LongestWait = 30;

    /// <summary>The share that is loaded isn't known, so the bar just runs.</summary>
    public override float progress => (float)(Time.Now % 1);

    string FileName => identifier + LocalizationManager.FileExtension(format);

    string CachePath => DataFolder.PathOf($"CachedText/{Download.NameFor(FileName)}-{ConstSettings.GetVersionNumber()}");

    protected override IEnumerator GetInstruction()
    {
        if (LocalizationManager.FileExtension(format) == "")
        {
            OvraDebug.Localization.Error("LoadableLangText are not supported text format " + format);
            yield break;
        }
        var isRemote = path.IsHttps(targetLang);
        var result = isRemote ? Read(CachePath) : ReadOwn();
        if (result == null && isRemote)
        {
            using var download = new Download(FileName, CachePath).Begin();
            for (var end = Time.RealNow + LongestWait; !download.IsOver && Time.RealNow < end;) yield return null;
            result = Read(CachePath);
        }
        onDone(result, targetLang);
    }

    LocalizationText? ReadOwn()
    {
        var all = new JoinedTable<LocalTextData>();
        List<LocalTextData> data = [];
        foreach (var file in Assets.List(Path.GetDirectoryName(FileName)!, Path.GetFileName(FileName)).Distinct())
            foreach (var entry in Read(Assets.Find(file))?.data ?? [])
                if (Utils.Try(() => all.Add(file, entry.key, entry), "Texts"))
                    data.Add(entry);
        return data.Count > 0 ? new() { data = data } : null;
    }

    LocalizationText? Read(string? file)
    {
        LocalizationText? texts = null;
        if (File.Exists(file)) Utils.Try(() => texts = LocalizationText.TryParse(File.ReadAllText(file), format), $"Texts {file}");
        return texts;
    }
}
