namespace Engine.Tweens;

public abstract partial class Tween
{
    /// <summary>
    /// Tweens a value that belongs to no node, and sets the first one at once. Bind the tween to a node that it changes. In a sequence, use
    /// <see cref="To(Func{float}, Action{float}, float, float)"/>, which sets nothing before its turn.
    /// </summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> set) =>
        new Tween<float>(() => from, set, _ => to, seconds).From(from);

    public static Tween<Vector2> Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) =>
        new Tween<Vector2>(() => from, set, _ => to, seconds).From(from);

    public static Tween<Color> Value(Color from, Color to, float seconds, Action<Color> set) =>
        new Tween<Color>(() => from, set, _ => to, seconds).From(from);

    /// <summary>Tweens any value from its present state to a target.</summary>
    public static Tween<float> To(Func<float> get, Action<float> set, float target, float seconds) => new(get, set, _ => target, seconds);

    public static Tween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 target, float seconds) =>
        new(get, set, _ => target, seconds);

    public static Tween<Color> To(Func<Color> get, Action<Color> set, Color target, float seconds) => new(get, set, _ => target, seconds);
}
