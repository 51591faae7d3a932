namespace Engine;

/// <summary>Where everything is written that a developer should read. Tests and tools replace <see cref="Output"/>.</summary>
public static class Log
{
    public static Action<string> Output { get; set; } = Console.Error.WriteLine;

    public static void Info(string text) => Output(text);

    public static void Warning(string text) => Output("warning: " + text);

    public static void Error(string text) => Output("error: " + text);

    public static void Error(Exception exception, string where) => Output($"error: {where}: {exception}");

    /// <summary>For an exception whose message already tells where it happened.</summary>
    public static void Error(Exception exception) => Output($"{exception.Message}\n{exception.StackTrace}");
}
