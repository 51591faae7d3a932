/*
 * Builds a theme's icon and offers the single movements and effects from which a mission composes
 * the reveal. The icon rests at showPoint or waits above the stage at HidePoint, and Show and Hide
 * move it between the two. Each method only starts its effect and returns, so the caller has to
 * keep the timing.
 */
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The icon of one of the six themes.</summary>
sealed class CategoryIcon : Component
{
    const float Size = 0.88f, AboveStage = 11, Growth = 1.4f;

    static readonly Color fadeColor = Color.Hex("#9C8BC8");

    Vector2 showPoint;

    public required FashionCategory FashionCategory { get; init; }
    public required Sprite Face { get; init; }

    /// <summary>The veil over the icon of a theme that wasn't drawn.</summary>
    public required Node fadeIcon { get; init; }

    /// <summary>
    /// Sits on the face's node, so that ringing moves the picture alone, while the pulse sits on
    /// the icon's own node and takes the veil along.
    /// </summary>
    public required TweenEffectObject ringingEffectObject { get; init; }
    public required TweenEffectObject pulsingEffectObject { get; init; }

    /// <summary>
    /// Derived from showPoint, so an icon leaves straight upwards: one that rests at (2, 1) waits
    /// at (2, 12).
    /// </summary>
    Vector2 HidePoint => showPoint + new Vector2(0, AboveStage);

    public static CategoryIcon AddTo(Node stage, FashionCategory category, Vector2 place)
    {
        var node = stage.Add(category.ToString());
        node.Scale = new(Size);
        var face = node.Add("Face").Add(new Sprite(FashionShowJudgesState.PictureOf(category)));
        var veil = node.Add("Veil").Add(new Sprite(FashionShowScene.Art["veil"], 1));
        veil.Node.Active = false;
        var icon = node.Add(new CategoryIcon
        {
            FashionCategory = category, Face = face, fadeIcon = veil.Node, showPoint = place,
            ringingEffectObject = face.Node.Add(new TweenEffectObject(new Ringing { Delay = 0, Loop = true })),
            pulsingEffectObject = node.Add(new TweenEffectObject(new Pulsing { Count = 1, Duration = 0.4f, Delay = 0, Loop = false })),
        });
        // Set only now because HidePoint needs the showPoint given above. Without it the first
        // Show would not start from above the stage.
        node.Position = icon.HidePoint;
        return icon;
    }

    public Tween Show(float duration) => Node.MoveLocalTo(showPoint, duration).With(Ease.Linear);

    public Tween Hide(float duration) => Node.MoveLocalTo(HidePoint, duration).With(Ease.Linear);

    public void PlayRing() => ringingEffectObject.Play();

    public void StopRing() => ringingEffectObject.Stop();

    public void PlayPulse() => pulsingEffectObject.Play();

    /// <summary>
    /// Goes one way: nothing in this class takes the veil off or restores the tint.
    /// </summary>
    public void FadeColor()
    {
        fadeIcon.Active = true;
        Face.Tint = fadeColor;
    }

    public void MoveToCenter(float duration)
    {
        Node.MoveLocalTo(default, duration).With(Ease.Linear);
        // Grows from the current scale: 0.88 × 1.4 gives about 1.23. A second call would enlarge
        // the icon again.
        Node.ScaleTo(Node.Scale * Growth, duration).With(Ease.Linear);
    }
}
