namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>Owns the things that can be made, and puts the chosen one on the bench.</summary>
sealed class CosmeticsProvider : Component
{
    static readonly Vector2 showPos = StageArt.At(1000, 968);

    readonly Dictionary<CosmeticsType, CosmeticStuff> cosmetics = new()
    {
        [CosmeticsType.Blush] = new BlushCosmetics(), [CosmeticsType.EyeShadow] = new EyeShadowCosmetics(),
        [CosmeticsType.Lipstick] = new LipstickCosmetics(), [CosmeticsType.Cream] = new CreamCosmetics(),
    };

    protected override void OnPlaced()
    {
        if (Node.Children.Count > 0) return;
        foreach (var (type, cosmetic) in cosmetics) Node.Add(type.ToString()).Add(cosmetic);
    }

    /// <summary>The thing of a kind, whether it is on the bench or not.</summary>
    public CosmeticStuff this[CosmeticsType type] => cosmetics[type];

    public async Task<CosmeticStuff> ShowCosmetics(CosmeticsType type)
    {
        await cosmetics[type].Show(showPos);
        return cosmetics[type];
    }
}
