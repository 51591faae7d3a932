using System.Text;
using static Ovra.Languages;

namespace Ovra;

/// <summary>Fetches the table of a language: from the game's own files, or from an address, and then only once for each version of the game.</summary>
public sealed class LoadableLangText(PathInfo path, TextFormat format, Action<LocalizationText?, Language> onDone, Language targetLang)
    : LoadableObject(path.PathResource(targetLang))
{
    const string cacheFolder = "CachedText/";
    const int LongestWait = 30;

    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(LongestWait) };

    /// <summary>How much is still to come isn't known, so a bar just runs.</summary>
    public override float progress => (float)(Time.Now % 1);

    string FileName => identifier + LocalizationManager.FileExtension(format);

    protected override IEnumerator GetInstruction()
    {
        var result = path.IsHttps(targetLang) ? ReadCache() : ReadResource();
        if (result == null && path.IsHttps(targetLang))
        {
            var download = Download();
            while (!download.IsCompleted) yield return null;
            var content = download.Result;
            result = LocalizationText.TryParse(content, format);
            if (result != null) Utils.Try(() => SafeFile.Write(GetCachePath(identifier), Encoding.UTF8.GetBytes(content)), "LoadableLangText: Write cache error:");
        }
        onDone(result, targetLang);
    }

    LocalizationText? ReadResource() => Assets.Find(FileName) == null ? null : LocalizationText.TryParse(Assets.ReadText(FileName), format);

    LocalizationText? ReadCache() =>
        SafeFile.Read(GetCachePath(identifier), content => LocalizationText.TryParse(Encoding.UTF8.GetString(content), format)).Value;

    async Task<string> Download()
    {
        try
        {
            return await client.GetStringAsync(FileName);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            OvraDebug.Localization.Exception($"{FileName} can't be fetched:", exception);
            return "";
        }
    }

    static string GetCachePath(string address) => $"{cacheFolder}{address[(address.LastIndexOf('/') + 1)..]}{ConstSettings.GetVersionNumber()}.t";
}
