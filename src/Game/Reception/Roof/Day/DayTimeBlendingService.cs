/*
 * Changes a sprite's picture, either by a fade or at once. DoBlending puts the new picture in
 * place under a CrossFade of the old one, then lets the old one's share fall from 1 to 0.
 * BlendImmediate sets the end state alone and is also the fade's last step, so both ways finish
 * alike.
 */
using Game.Reception.Customization;

namespace Game.Reception.Roof.Day;

/// <summary>Turns a sprite's picture into another one.</summary>
sealed class DayTimeBlendingService
{
    public Tween DoBlending(SpriteBlendSettings settings, float seconds)
    {
        var old = PrepareTextureToBlending(settings);
        return Tween.Value(1, 0, seconds, share => old.Share = share).BoundTo(settings.SpriteRenderer.Node)
            .OnDone(() => BlendImmediate(settings));
    }

    public void BlendImmediate(SpriteBlendSettings settings)
    {
        settings.SpriteRenderer.Picture = InItsLook(settings);
        settings.SpriteRenderer.Shading = null;
    }

    /// <summary>Gives the sprite its new picture, which the old one still covers.</summary>
    static CrossFade PrepareTextureToBlending(SpriteBlendSettings settings)
    {
        // Has to read the old picture before the next line replaces it; a sprite without one fades
        // from the target picture instead of null.
        var old = new CrossFade(settings.SpriteRenderer.Picture ?? settings.SpriteToBlend) { Share = 1 };
        settings.SpriteRenderer.Picture = InItsLook(settings);
        settings.SpriteRenderer.Shading = old;
        return old;
    }

    static Picture InItsLook(SpriteBlendSettings settings) =>
        CustomizedItem.Load(settings.SpriteRenderer.Node, settings.SpriteToBlend.Name);
}
