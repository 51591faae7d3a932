using System.Text;

namespace Spares.Framework;

/// <summary>Finds the first game on a developer's page in a store.</summary>
public sealed class AccountInfo(StorePlatform platform, Action<string?> result)
{
    internal const string AndroidAccount = "store/apps/dev";

    /// <summary>The number of bytes before and after the part of the page that matters.</summary>
    internal const int AndroidHead = 190_000, AndroidFoot = 20_000;

    const int iOSHead = 15_000, iOSFoot = 85_000;

    /// <param name="accountId">The developer's identifier, see <see cref="ApplicationInfo.artistId"/>.</param>
    public void LoadMostImportantApp(string accountId) =>
        CoroutineHandler.Start(Load(platform == StorePlatform.Android ? $"/{accountId}&hl=en" : "/us/developer/id" + accountId));

    IEnumerator Load(string url)
    {
        var page = StorePages.Fetch(url);
        yield return Wait.Until(() => page.IsCompleted);
        if (!page.IsCompletedSuccessfully) Log.Warning($"Load Account page error: {page.Exception?.InnerException?.Message}");
        result(page.IsCompletedSuccessfully ? Read(page.Result) : null);
    }

    /// <summary>Reads the identifier of the first game on the page.</summary>
    string? Read(byte[] page)
    {
        var (head, foot) = platform == StorePlatform.Android ? (AndroidHead, AndroidFoot) : (iOSHead, iOSFoot);
        if (page.Length <= head + foot) return null;
        var text = new PageReader(Encoding.UTF8.GetString(page, head, page.Length - head - foot));
        return platform == StorePlatform.Android
            ? text.Take("\"", "<a href=\"/store/apps/details?id=")
            : text.Take("&quot;", "/us/app/", "&quot;targetId&quot;:&quot;");
    }
}
