namespace Ovra;

/// <summary>
/// A program of the phone. After its first failure it is left alone until the game ends; on a desktop nothing is asked of it.
/// </summary>
public sealed class NativePlugin(string className)
{
    public bool IsBroken { get; private set; }

    /// <returns>None if there was nobody to ask.</returns>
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
