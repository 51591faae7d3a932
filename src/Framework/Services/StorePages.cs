using System.Text;

namespace Ovra;

/// <summary>
/// The pages of a phone's store, by their addresses below its host. No host is set: one page that comes with the game stands in for all.
/// </summary>
public static class StorePages
{
    static StorePages() => World.RunEnded += () => Fetch = Answer;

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
