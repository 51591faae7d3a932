/*
 * Swings its node's scale with one tween, which is paused and resumed while it isn't over.
 */
namespace Game.Reception.Indicators;

/// <summary>Lets its node breathe, so that it is noticed.</summary>
public sealed class QuestHelper : Component
{
    Tween? _tween;
    Vector2? usual;

    public float _multiplierScale { get; init; } = 1.2f;
    public float _duration { get; init; } = 0.3f;

    public void EnableHelper()
    {
        // Only the first call stores the scale, as later ones may come in mid-swing.
        usual ??= Node.Scale;
        if (_tween is { IsOver: false }) _tween.Resume();
        else _tween = Node.ScaleTo(Node.Scale * _multiplierScale, _duration).BackAndForth();
    }

    public void DisableHelper()
    {
        _tween?.Pause();
        if (usual is { } scale) Node.Scale = scale;
    }
}
