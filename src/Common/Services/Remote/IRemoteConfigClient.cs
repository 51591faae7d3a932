namespace Common.Services;

/// <summary>A company's program that brings the values of switches from outside.</summary>
public interface IRemoteConfigClient
{
    /// <summary>False if it can't work on this machine.</summary>
    Task<bool> CheckDependencies();

    /// <summary>Asks for the newest values. They count once they are activated.</summary>
    Task<bool> Fetch();

    Task Activate();

    /// <summary>What counts at present.</summary>
    IReadOnlyDictionary<string, string> Values { get; }
}
