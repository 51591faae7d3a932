namespace Ovra;

/// <summary>A company's program that collects what is done in the game.</summary>
public interface IAnalyticsClient
{
    /// <param name="parameters">Texts, numbers, and tables of them.</param>
    void Send(string name, IReadOnlyDictionary<string, object>? parameters);

    void SetUserProperty(string name, string value);
}
