namespace Common.Services;

/// <summary>A company's library that finds out where a player has come from.</summary>
public interface IAttributionClient
{
    string InstallationId { get; }

    void SetStoreType(string store);

    /// <summary>Returns whether consent was given. Children are never asked for it.</summary>
    bool CheckConsent();

    void OptIn();

    void Connect();

    /// <summary>Calls back with what the company knows of the player's origin; with null if it knows nothing.</summary>
    void AskForAttribution(Action<Dictionary<string, string>?> answer);

    void SendEvent(string name, string? value = null);

    /// <summary>Reports to the company from now on what adverts earn.</summary>
    void FollowRevenue(IMediationManager adverts);
}
