namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>Lays glitter over a thing. Without a texture, nothing shows.</summary>
sealed class OverlaySpriteBlender : Component
{
    Sprite over = null!;

    /// <param name="size">The size of the texture on the thing, as a factor of its own.</param>
    /// <param name="shape">The shape within which the glitter lies; null if the whole texture may show.</param>
    public static OverlaySpriteBlender AddTo(Node thing, Vector2 at, Vector2 size, int order, Mask? shape = null)
    {
        var lying = thing.Add("Glitter", at);
        lying.Scale = size;
        var over = lying.Add("Texture").Add(new Sprite { SortingOrder = order, Mask = shape, Tint = Color.White.WithAlpha(0) });
        return lying.Add(new OverlaySpriteBlender { over = over });
    }

    /// <summary>How strongly the glitter shows, from 0 to 1.</summary>
    public float Blend => over.Picture == null ? 0 : over.Tint.A;

    /// <summary>The angle of the glitter, in degrees.</summary>
    public float Turn { set => over.Node.Rotation = value; }

    /// <param name="texture">The name of a picture, or null.</param>
    public void SetOverlayTexture(string? texture) => over.Picture = texture == null ? null : Picture.Load(texture);

    public void SetMaterialBlendImmediate(float blend) => over.Tint = Color.White.WithAlpha(blend);
}
