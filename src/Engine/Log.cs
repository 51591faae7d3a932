namespace Engine;

public enum LogKind { Info, Warning, Error, Exception }

/// <summary>The log for developers. Tests and tools replace <see cref="Output"/>.</summary>
[Kept("Whoever started the program listens to all runs.")]
public static class Log
{
    public static Action<string> Output { get; set; } = Console.Error.WriteLine;

    /// <summary>Raised for each entry with its kind, its text and the stack trace of an exception. It may come from any thread.</summary>
    public static event Action<LogKind, string, string>? Written;

    public static void Info(string text) => Write(LogKind.Info, text, text);

    public static void Warning(string text) => Write(LogKind.Warning, text, "warning: " + text);

    public static void Error(string text) => Write(LogKind.Error, text, "error: " + text);

    public static void Error(Exception exception, string where) =>
        Write(LogKind.Exception, $"{where}: {exception.Message}", $"error: {where}: {exception}", exception.StackTrace);

    /// <summary>Logs an exception whose message already tells where it happened.</summary>
    public static void Error(Exception exception) =>
        Write(LogKind.Exception, exception.Message, $"{exception.Message}\n{exception.StackTrace}", exception.StackTrace);

    static void Write(LogKind kind, string text, string line, string? source = null)
    {
        Output(line);
        Written?.Invoke(kind, text, source ?? "");
    }
}
