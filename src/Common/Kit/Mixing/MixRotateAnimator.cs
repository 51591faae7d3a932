namespace Common.Kit.Mixing;

/// <summary>One end of a spoon's swing, in its parent's space.</summary>
public readonly record struct SwingEnd(Vector2 Position, float Rotation);

/// <summary>Swings the spoon to and fro while something is being mixed. A swing that has begun goes to its end.</summary>
public sealed class MixRotateAnimator(FillProcess model, Node spoon, SwingEnd left, SwingEnd right) : Component
{
    Tween? swing;

    public Node AnimatedObject { get; set; } = spoon;

    /// <summary>The seconds of one swing to both sides.</summary>
    public float AnimationTime { get; init; } = 0.6f;

    protected override void OnEnable() => model.Percent.OnValueChanged += Animate;

    protected override void OnDisable() => model.Percent.OnValueChanged -= Animate;

    public void StopAnimation() => swing?.Kill();

    void Animate(float progress)
    {
        if (swing is not { IsOver: false }) swing = Swing(Swing(new(), left), right);
    }

    Sequence Swing(Sequence sequence, SwingEnd to) => sequence
        .Append(AnimatedObject.MoveLocalTo(to.Position, AnimationTime / 2))
        .Join(AnimatedObject.TurnTo(to.Rotation, AnimationTime / 2));
}
