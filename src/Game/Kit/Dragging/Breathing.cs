namespace Game.Kit.Dragging;

/// <summary>Swells a little, again and again: this is what to touch next.</summary>
public sealed class Breathing : Component
{
    const float Seconds = 1.6f, Growth = 0.05f;

    Tween? breath;

    protected override void OnEnable() => breath = Node.PunchScale(Node.Scale * Growth, Seconds, vibrato: 0).Loop();

    protected override void OnDisable() => breath?.Kill();
}
