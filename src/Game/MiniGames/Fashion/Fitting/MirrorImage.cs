namespace Game.MiniGames.Fashion.Fitting;

/// <summary>The doll's image in a mirror beside her: from another side, in the same clothes, with the same movements.</summary>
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
    }
}
