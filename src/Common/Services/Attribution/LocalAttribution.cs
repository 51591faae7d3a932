namespace Common.Services;

/// <summary>
/// Replaces the attribution company: every player counts as having come without an advert. Whatever the company would be told is logged.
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
