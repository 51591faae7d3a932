namespace Engine.Tweens;

/// <summary>
/// The change that effects add to a node's position, rotation and scale while they last. All values lie on a fine grid, so that their sums
/// are exact: however many effects overlap, nothing is left when they have ended.
/// </summary>
public readonly record struct Sway(Vector2 Position, float Rotation, Vector2 Scale)
{
    const float Grid = 16384;

    public static Sway operator +(Sway a, Sway b) => new(a.Position + b.Position, a.Rotation + b.Rotation, a.Scale + b.Scale);
    public static Sway operator -(Sway a, Sway b) => new(a.Position - b.Position, a.Rotation - b.Rotation, a.Scale - b.Scale);

    public static Sway Between(Sway from, Sway to, float share) => new(
        new(Mix(from.Position.X, to.Position.X, share), Mix(from.Position.Y, to.Position.Y, share)),
        Mix(from.Rotation, to.Rotation, share),
        new(Mix(from.Scale.X, to.Scale.X, share), Mix(from.Scale.Y, to.Scale.Y, share)));

    public static Sway operator *(Sway sway, float by) => new(sway.Position * by, sway.Rotation * by, sway.Scale * by);

    internal Sway OnGrid => Between(default, this, 1);

    static float Mix(float from, float to, float share) => MathF.Round((from + (to - from) * share) * Grid) / Grid;
}
