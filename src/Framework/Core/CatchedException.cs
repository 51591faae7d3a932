namespace Ovra;

/// <summary>A failure that the game survived, told in one log entry: where it was caught, what it was, and where it came from.</summary>
public sealed class CatchedException(string prefix, Exception e) : Exception($"{prefix} {e.GetType().Name} - {e.Message}", e)
{
    public override string StackTrace => $"{InnerException!.StackTrace}\n^^^";

    public static void Log(string prefix, Exception e) => Engine.Log.Error(new CatchedException(prefix, e));
}
