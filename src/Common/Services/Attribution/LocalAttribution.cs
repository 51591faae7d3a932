namespace Common.Services;

/// <summary>
/// Stands in for the company that knows where players come from: everybody has found the game by himself. What it is told becomes a line of
/// the log.
/// </summary>
sealed class LocalAttribution(string key) : IAttributionClient
{
    public const string Version = "stand-in";

    public string InstallationId => "this computer";

    public void SetStoreType(string store) => Tell($"the store is \"{store}\"");

    public bool CheckConsent() => false;

    public void OptIn() => Tell("the player agrees");

    public void Connect() => Tell($"connected {(key == "" ? "without a key" : "with its key")}");

    public void AskForAttribution(Action<Dictionary<string, string>?> answer) => answer(new() { ["ad_network"] = "organic" });

    public void SendEvent(string name, string? value) => Tell($"{name} {value}");

    public void FollowRevenue(IMediationManager adverts) => adverts.Happened += news =>
    {
        if (news.Impression != null) Tell($"{news.Type} brought {news.Impression.Cpm / 1000}");
    };

    static void Tell(string text) => Log.Info("The attribution is told: " + text);
}
