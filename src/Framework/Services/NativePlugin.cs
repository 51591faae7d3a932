namespace Ovra;

/// <summary>
/// Calls a native class of the phone. After its first failure it isn't called again until the game ends; on a desktop no calls are made.
/// </summary>
public sealed class NativePlugin(string className)
{
    public bool IsBroken { get; private set; }

    /// <returns>The method's result, or null if it couldn't be called.</returns>
    public object? Call(string method, params object[] arguments)
    {
        if (!Phone.IsOn || IsBroken) return null;
        try
        {
            return Phone.Plugins(className, method, arguments);
        }
        catch (Exception exception)
        {
            IsBroken = true;
            Utils.LogException(exception, $"{className}.{method} with {arguments.Length} arguments");
            return null;
        }
    }
}
