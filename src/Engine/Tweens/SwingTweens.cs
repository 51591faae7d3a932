namespace Engine.Tweens;

/// <summary>
/// Effects after which a node is back at rest. The node's own position, rotation and scale don't change: effects are added on top, so they
/// can overlap each other and any movement, and killing one leaves nothing behind.
/// </summary>
public static class SwingTweens
{
    /// <param name="vibrato">Swings a second; 0 is a single one, out and back.</param>
    /// <param name="elasticity">How far it swings beyond the place of rest, from 0 to 1.</param>
    public static Tween PunchPosition(this Node node, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        node.Punch(new(by, 0, default), seconds, vibrato, elasticity);

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchRotation(this Node node, float degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
        node.Punch(new(default, degrees, default), seconds, vibrato, elasticity);

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchScale(this Node node, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        node.Punch(new(default, 0, by), seconds, vibrato, elasticity);

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchScale(this Node node, float by, float seconds, int vibrato = 10, float elasticity = 1) =>
        node.PunchScale(new Vector2(by), seconds, vibrato, elasticity);

    static Swing Punch(this Node node, Sway by, float seconds, int vibrato, float elasticity) =>
        Swing.Through(node, seconds, vibrato, swing => by * (swing % 2 == 0 ? 1 : -elasticity));

    /// <summary>Adds a custom effect.</summary>
    /// <param name="pose">The change that is added to the node's own pose, by the share of the time that has passed.</param>
    public static Tween SwayAlong(this Node node, float seconds, Func<float, Sway> pose) => new Swing(node, seconds, pose);

    /// <summary>Shakes the node's position in random directions, ever less.</summary>
    public static Tween Shake(this Node node, float strength, float seconds, int vibrato = 10) =>
        Swing.Through(node, seconds, vibrato, swing => new(Direction(swing) * strength, 0, default));

    public static Tween ShakeRotation(this Node node, float degrees, float seconds, int vibrato = 10) =>
        Swing.Through(node, seconds, vibrato, swing => new(default, Side(swing) * degrees, default));

    /// <summary>
    /// A random direction. Every second one leads roughly to the other side, so that the shaking never looks like drifting.
    /// </summary>
    static Vector2 Direction(int swing)
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(-1f, 1f) + (swing % 2 == 0 ? 0 : MathF.PI));
        return new(cos, sin);
    }

    static float Side(int swing) => Chance.Range(0.5f, 1f) * (swing % 2 == 0 ? 1 : -1);
}
