namespace Spares.Kit.Values;

/// <summary>Calls that are made only if a value isn't null. They can be chained.</summary>
public static class Maybe
{
    public static T? Do<T>(this T? value, Action<T> action)
    {
        if (value != null) action(value);
        return value;
    }

    public static T? If<T>(this T? value, Func<T, bool> condition) => value != null && condition(value) ? value : default;

    public static TResult With<T, TResult>(this T? value, Func<T, TResult> function, TResult fallback) =>
        value != null ? function(value) : fallback;

    public static bool ReturnSuccess<T>(this T? value) => value != null;
}
