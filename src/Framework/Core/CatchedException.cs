namespace Ovra;

/// <summary>An exception that the game has caught, with the place where this happened, in one log entry.</summary>
public sealed class CatchedException(string prefix, Exception e) : Exception($"{prefix} {e.GetType().Name} - {e.Message}", e)
{
    public override string StackTrace => $"{InnerException!.StackTrace}\n^^^";

    public static void Log(string prefix, Exception e) => Engine.Log.Error(new CatchedException(prefix, e));
}
