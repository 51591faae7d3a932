namespace Ovra;

/// <summary>
/// Parts that the game draws for the framework, by name: "FadeScreen", "WarningPanel", "ServiceMessage". Each call makes a new one.
/// </summary>
public static class Templates
{
    static readonly Dictionary<string, Func<Node>> makers = [];

    public static void Add(string name, Func<Node> make) => makers[name] = make;

    public static Node? Make(string name) => makers.TryGetValue(name, out var make) ? make() : null;
}
