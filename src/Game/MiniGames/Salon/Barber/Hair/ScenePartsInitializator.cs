namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>The shadow of the hair on the face. It takes the slot of a face mask, so a doll with a mask has none.</summary>
sealed class ScenePartsInitializator(Skeleton doll) : Component
{
    const string Slot = "mask";
    const float Density = 0.5f, Depth = 0.17f;

    static readonly Color shade = Color.Hex("#7A2F4A").WithAlpha(0.3f);

    PaintSurface? shadow;

    /// <summary>Draws the shadow of the doll's present hair, long or short.</summary>
    public void Initialization()
    {
        if (shadow == null && doll.Shown(Slot) != null) return;
        if (doll.Shown("hair_front") is not var (hair, hairToWorld) || doll.Shown("head") is not var (head, headToWorld)) return;
        if (!Matrix3x2.Invert(headToWorld, out var toHead)) return;
        var old = shadow;
        shadow = new(head.Size, Density) { Shape = head };
        var hangs = Vector2.Transform(Vector2.Transform(default, hairToWorld), toHead);
        shadow.Stamp(hair, hangs - new Vector2(0, Depth), tint: shade);
        doll.FitSlot(Slot, "head/" + doll.Worn("head"), shadow.Picture);
        old?.Dispose();
    }

    protected override void OnDestroy() => shadow?.Dispose();
}
