/*
 * Turns a store path into an ApplicationInfo. LoadAppInfo starts a coroutine that fetches the path
 * through StorePages, waits for the task and hands the bytes to ReadPage for Android or to
 * ReadLookup for iOS. OnLoaded then receives the record, or null after a failure, so handlers have
 * to be added before the answer arrives. The static URL methods build the paths, and the one used
 * must suit the platform given to the loader.
 */
using System.Text;
using System.Text.Json;
using static Ovra.Languages;

namespace Spares.Framework;

public enum StorePlatform { Android, iOS }

/// <summary>Reads the record of a game from a store: from its web page in one store, from an answer for programs in the other.</summary>
public sealed class ApplicationInfoLoader(StorePlatform platform)
{
    /// <summary>
    /// A description of 100 characters stays whole; one of 101 is cut to 95 plus three dots, 98 in
    /// all, so the result never exceeds the limit.
    /// </summary>
    const int WholePage = 400_000, HeadOfPage = 350_000, LongestDescription = 100, ShortenedDescription = 95;

    static readonly (Language Language, string Android, string iOS)[] codes =
    [
        (Language.Arabic, "ar", "bh"), (Language.Chinese, "zh", "hk"), (Language.Czech, "cs", "cz"), (Language.Danish, "da", "dk"),
        (Language.Dutch, "nl", "nl"), (Language.Finnish, "fi", "fi"), (Language.French, "fr", "fr"), (Language.German, "de", "de"),
        (Language.Greek, "el", "gr"), (Language.Italian, "it", "it"), (Language.Japanese, "ja", "jp"), (Language.Korean, "ko", "kr"),
        (Language.Norwegian, "no", "no"), (Language.Polish, "pl", "pl"), (Language.Portuguese, "pt", "pt"), (Language.Romanian, "ro", "ro"),
        (Language.Russian, "ru", "ru"), (Language.Spanish, "es", "es"), (Language.Swedish, "sv", "se"), (Language.Thai, "th", "th"),
        (Language.Turkish, "tr", "tr"), (Language.None, "en", "us"),
    ];

    SafeEvent<Action<ApplicationInfo?>>? onLoaded;

    /// <summary>Raised with the record, or with null if the store doesn't answer as expected.</summary>
    public event Action<ApplicationInfo?> OnLoaded { add => onLoaded += value; remove => onLoaded -= value; }

    public static string GetLanguageISO2(Language language, StorePlatform platform)
    {
        // For a language without an entry, Find returns a default tuple whose Android is null, and
        // the last entry is used: English gives "en" or "us". That entry must therefore stay last.
        var found = Array.Find(codes, code => code.Language == language) is { Android: not null } known ? known : codes[^1];
        return platform == StorePlatform.Android ? found.Android : found.iOS;
    }

    public static string GetAndroidAppInfoURL(string id, Language language) =>
        $"/store/apps/details?id={Uri.EscapeDataString(id)}&hl={GetLanguageISO2(language, StorePlatform.Android)}";

    public static string GetiOSAppInfoURL(string id, Language language) =>
        $"/{GetLanguageISO2(language, StorePlatform.iOS)}/lookup?bundleId={Uri.EscapeDataString(id)}";

    public static string GetiOSAppInfoURLByiTunesId(string id, Language language) =>
        $"/{GetLanguageISO2(language, StorePlatform.iOS)}/lookup?id={Uri.EscapeDataString(id)}";

    public void LoadAppInfo(string url) => CoroutineHandler.Start(Load(url));

    IEnumerator Load(string url)
    {
        var page = StorePages.Fetch(url);
        yield return Wait.Until(() => page.IsCompleted);
        // Stays null unless a read succeeds, so one call below serves both success and failure.
        ApplicationInfo? info = null;
        if (!page.IsCompletedSuccessfully) Log.Warning($"Load Application Page error: {page.Exception?.InnerException?.Message}");
        else if (page.Result.Length == 0) Log.Warning("Application info loaded empty data");
        else Utils.Try(() => info = platform == StorePlatform.Android ? ReadPage(page.Result) : ReadLookup(page.Result),
            "Read the store's answer");
        onLoaded.Invoke(info);
        // Handlers get one answer only; another load with this loader needs new subscriptions.
        onLoaded = null;
    }

    static ApplicationInfo? ReadLookup(byte[] answer)
    {
        // The pattern fails alike for a null answer, null results and an empty array.
        if (JsonSerializer.Deserialize<AppiOSLookup>(answer)?.results is [var first, ..]) return first;
        Log.Warning("AppiOSLookup is empty");
        return null;
    }

    /// <summary>Reads the record from a web page. Each value is searched for after the previous one; missing values stay empty.</summary>
    public static ApplicationInfo? ReadPage(byte[] page)
    {
        // Only a page above 400,000 bytes loses its first 350,000: of 500,000, the last 150,000
        // are searched. A character split by the cut decodes to a replacement mark and doesn't
        // throw.
        var text = new PageReader(page.Length > WholePage
            ? Encoding.UTF8.GetString(page, HeadOfPage, page.Length - HeadOfPage) : Encoding.UTF8.GetString(page));
        string? icon;
        // Passes over images until an address contains "=w240". When none is left, icon is null,
        // the comparison with false fails and the loop ends.
        do icon = text.Take("\"", "<img src=\"");
        while (icon?.Contains("=w240") == false);
        if (icon == null)
        {
            Log.Warning("Parse wrong Applciation page");
            Utils.Try(() => SafeFile.Write("LastPageAdContent.data", page), "Keep the page for a developer");
            return null;
        }
        // These calls must keep the order in which the values stand on the page, since the reader
        // only moves forward. A failed Take leaves it in place, so a missing value doesn't spoil
        // the later ones.
        var name = text.Take("<", "itemprop=\"name\">", ">");
        var account = text.Take("\"", "href=\"/store/apps/dev");
        var screenshot = text.Take("\"", "data-screenshot-item-index=", "srcset=\"");
        var description = text.Take("\">", "<meta itemprop=\"description\" ", "content=\"") ?? "";
        // The mark for the account swallowed the start of its path, so artistId puts it back
        // without the leading slash: "?id=7" becomes "store/apps/dev?id=7". Of the srcset, only
        // the address before the first space is kept.
        return new()
        {
            artworkUrl100 = icon,
            trackName = Utils.UnencodeHtml(name ?? ""),
            artistId = account == null ? "" : "store/apps/dev" + account,
            ipadScreenshotUrls = screenshot == null ? [] : [screenshot.Split(' ')[0]],
            description = description.Length > LongestDescription ? description[..ShortenedDescription] + "..." : description,
            version = text.TakeVersion() ?? "",
        };
    }

    sealed record AppiOSLookup(ApplicationInfo[] results);
}
