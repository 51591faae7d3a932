namespace Common.Kit.Motion;

/// <summary>
/// A drop of essence, oil or perfume that grows at a mouth, falls and vanishes. It is invisible until it falls from where its node was put.
/// </summary>
public sealed class LiquidDrop : Component
{
    Vector2 size;

    public string AppearSound { get; init; } = "drop";
    public float AppearTime { get; init; } = 0.4f;
    public float MoveTime { get; init; } = 0.35f;

    protected override void OnCreate() => (size, Node.Scale) = (Node.Scale, Vector2.Zero);

    public void SetColor(Color color) => Node.Require<Sprite>().Tint = color;

    /// <param name="y">The height at which the drop ends, in the world.</param>
    public async Task AppearAndMoveDown(float y)
    {
        AudioController.PlaySound(AppearSound);
        await Node.ScaleTo(size, AppearTime).With(Ease.OutBounce);
        await Node.MoveTo(Node.WorldPosition with { Y = y }, MoveTime).With(Ease.InSine);
        Node.Scale = Vector2.Zero;
    }
}
