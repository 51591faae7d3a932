namespace Common.Services;

/// <summary>A company's program that finds out where a player has come from.</summary>
public interface IAttributionClient
{
    string InstallationId { get; }

    void SetStoreType(string store);

    /// <summary>Children are never asked: for them it only checks.</summary>
    bool CheckConsent();

    void OptIn();

    void Connect();

    /// <summary>Calls back with what it knows, or with nothing.</summary>
    void AskForAttribution(Action<Dictionary<string, string>?> answer);

    void SendEvent(string name, string? value = null);

    /// <summary>From now on it also learns what adverts bring.</summary>
    void FollowRevenue(IMediationManager adverts);
}
