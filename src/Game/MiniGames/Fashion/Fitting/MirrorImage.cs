namespace Game.MiniGames.Fashion.Fitting;

/// <summary>
/// The doll's image in a mirror beside her: from another side, in the same clothes, with the same movements. It is gone where only a part
/// of it would be seen: from near, and behind the panel at the left.
/// </summary>
sealed class MirrorImage(DollsSkinController doll) : Component
{
    DollsSkinController reflection = null!;
    SkinVariant? shown;

    protected override void OnPlaced() => reflection = Node.Require<DollsSkinController>();

    protected override void OnLateUpdate()
    {
        if (shown != doll.GetSkinVariant())
        {
            shown = doll.GetSkinVariant();
            reflection.Wear(new(shown.ID, [.. shown.Skins]));
        }
        if (doll.Doll.Current is { } move && move != reflection.Doll.Current) reflection.Doll.Play(move);
        var view = Camera.Main!.View;
        reflection.Doll.Tint = reflection.Doll.Tint.WithAlpha(
            MathF.Min(Share(view.Height / 2, 4, 5.2f), Share((Node.WorldPosition.X - view.Min.X) / view.Width, 0.12f, 0.13f)));
    }

    /// <summary>How far a value has come on its way, from 0 to 1.</summary>
    static float Share(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);
}
