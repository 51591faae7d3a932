namespace Engine.Tweens;

public abstract partial class Tween
{
    /// <summary>Tweens a value that belongs to no node. Bind the tween to a node that it changes.</summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> set) => new(() => from, set, _ => to, seconds);

    public static Tween<Vector2> Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        new(() => from, set, _ => to, seconds);

    public static Tween<Color> Value(Color from, Color to, float seconds, Action<Color> set) => new(() => from, set, _ => to, seconds);

    /// <summary>Tweens any value from its present state to a target.</summary>
    public static Tween<float> To(Func<float> get, Action<float> set, float target, float seconds) => new(get, set, _ => target, seconds);

    public static Tween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 target, float seconds) =>
        new(get, set, _ => target, seconds);

    public static Tween<Color> To(Func<Color> get, Action<Color> set, Color target, float seconds) => new(get, set, _ => target, seconds);
}
