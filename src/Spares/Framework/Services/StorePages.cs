using System.Text;

namespace Spares.Framework;

/// <summary>
/// Loads pages of a phone's store by their paths. There is no real store: one page that comes with the game is returned for all.
/// </summary>
public static class StorePages
{
    public static Func<string, Task<byte[]>> Fetch { get; set; } = Answer;

    static Task<byte[]> Answer(string url)
    {
        Log.Info("The store is asked: " + url);
        var page = Assets.ReadText("data/phone/store-page.html");
        if (url.Contains(AccountInfo.AndroidAccount))
            page = new string(' ', AccountInfo.AndroidHead) + page + new string(' ', AccountInfo.AndroidFoot);
        return Task.FromResult(Encoding.UTF8.GetBytes(page));
    }
}
