namespace Game.Reception.Pool;

/// <summary>Lets a fish swim to and fro in its glass.</summary>
/// <param name="way">The distance to each side, in units.</param>
sealed class Swims(float way) : Component
{
    const float Seconds = 5, Haste = 5, Calming = 1.2f;

    Vector2 rest, size;
    float angle, speed = 1;

    protected override void OnStart() => (rest, size, angle) = (Node.Position, Node.Scale, Chance.Range(0, MathF.Tau));

    public void Hurry() => speed = Haste;

    protected override void OnUpdate()
    {
        speed = MathF.Max(1, speed - Haste / Calming * Time.Delta / 2);
        angle = (angle + Time.Delta * speed * MathF.Tau / Seconds) % MathF.Tau;
        Node.Position = rest + new Vector2(MathF.Sin(angle) * way, MathF.Sin(angle * 3) * 0.06f);
        Node.Scale = size * new Vector2(MathF.Cos(angle) > 0 ? -1 : 1, 1);
    }
}
