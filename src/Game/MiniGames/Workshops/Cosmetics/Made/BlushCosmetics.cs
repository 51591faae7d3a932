namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>Powder in the pan of an open case with a mirror.</summary>
sealed class BlushCosmetics() : FilledCosmetics("blush")
{
    protected override string InsideOf(int form) => $"blush-powder-{form}";
    protected override Vector2 Ground => new(0, 0.2f);
    protected override Vector2 Opening => new(0, 0.9f);
    protected override float StreamLength => 2;
}
