namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The pose that the thought cloud asks for. It fades as its time runs out.</summary>
sealed class FashionPoseTaskIcon(FashionCharacterPoseData pose) : Component
{
    Tween? fade;

    public FashionCharacterPoseData CharacterPoseData => pose;

    public required Sprite iconImage { get; init; }
    public required TweenEffectObject pulsingEffectObject { get; init; }

    public void FillOutImage(float duration)
    {
        fade?.Kill();
        fade = iconImage.FadeTo(0, duration).With(Ease.Linear);
    }

    public void StopFillOut() => fade?.Pause();

    public void ResetFillOut()
    {
        fade?.Kill();
        iconImage.Tint = iconImage.Tint.WithAlpha(1);
    }

    public void PlayPulse() => pulsingEffectObject.Play();
}
