/*
 * Keeps one running move per node: showing, hiding and sideways moves all go through Begin, which
 * replaces the move before.
 */
namespace Game.MiniGames.Seasons.Drinks;

/// <summary>Slides a thing onto the table and away again.</summary>
sealed class MoveSettings : Component
{
    const string Sound = "sfx_panels_appearance";

    Tween? move;

    public required Vector2 ShowPosition { get; init; }
    public required Vector2 HidePosition { get; init; }
    public float Time { get; init; } = 0.8f;

    /// <summary>Adds a place that is still hidden.</summary>
    public static MoveSettings AddTo(Node stage, string name, Vector2 show, Vector2 hide) =>
        stage.Add(name, hide).Add(new MoveSettings { ShowPosition = show, HidePosition = hide });

    public Tween ShowElement() => Slide(ShowPosition, Ease.OutCubic);

    public Tween HideElement() => Slide(HidePosition, Ease.InCubic);

    /// <summary>
    /// Takes one second whatever Time is, makes no sound and leaves the height alone.
    /// </summary>
    public Tween MoveX(float x) => Begin(Node.MoveXTo(x, 1).With(Ease.InOutSine));

    Tween Slide(Vector2 to, Ease ease)
    {
        AudioController.PlaySound(Sound);
        return Begin(Node.MoveLocalTo(to, Time).With(ease));
    }

    Tween Begin(Tween next)
    {
        // Without this, an unfinished slide and the new one would both pull at the node.
        move?.Kill();
        return move = next;
    }
}
