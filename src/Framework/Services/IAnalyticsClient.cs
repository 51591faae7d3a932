namespace Ovra;

/// <summary>A company's service that collects events of the game.</summary>
public interface IAnalyticsClient
{
    /// <param name="parameters">The event's values: texts, numbers, and dictionaries of them.</param>
    void Send(string name, IReadOnlyDictionary<string, object>? parameters);

    void SetUserProperty(string name, string value);
}
