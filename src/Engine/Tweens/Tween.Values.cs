namespace Engine.Tweens;

public abstract partial class Tween
{
    /// <summary>Counts from one value to another. It belongs to no node: bind it to one that it changes.</summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> set) => new(() => from, set, _ => to, seconds);

    public static Tween<Vector2> Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        new(() => from, set, _ => to, seconds);

    public static Tween<Color> Value(Color from, Color to, float seconds, Action<Color> set) => new(() => from, set, _ => to, seconds);

    /// <summary>Leads any value from where it is to a target.</summary>
    public static Tween<float> To(Func<float> get, Action<float> set, float target, float seconds) => new(get, set, _ => target, seconds);

    public static Tween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 target, float seconds) =>
        new(get, set, _ => target, seconds);

    public static Tween<Color> To(Func<Color> get, Action<Color> set, Color target, float seconds) => new(get, set, _ => target, seconds);
}
