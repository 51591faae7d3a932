namespace Common.Services;

/// <summary>A company's library that brings the values of switches from outside.</summary>
public interface IRemoteConfigClient
{
    /// <summary>Returns false if the library can't work on this device.</summary>
    Task<bool> CheckDependencies();

    /// <summary>Asks for the newest values, which take effect when they are activated.</summary>
    Task<bool> Fetch();

    Task Activate();

    /// <summary>The active values.</summary>
    IReadOnlyDictionary<string, string> Values { get; }
}
