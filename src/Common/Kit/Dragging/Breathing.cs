namespace Common.Kit.Dragging;

/// <summary>The node grows and shrinks a little all the time, to show that it is what to touch next.</summary>
public sealed class Breathing : Component
{
    const float Seconds = 1.6f, Growth = 0.05f;

    Tween? breath;

    protected override void OnEnable() => breath = Node.PunchScale(Node.Scale * Growth, Seconds, vibrato: 0).Loop();

    protected override void OnDisable() => breath?.Kill();
}
