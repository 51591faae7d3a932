namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>A swirl of cream in a jar.</summary>
sealed class CreamCosmetics() : FilledCosmetics("cream")
{
    protected override string InsideOf(int form) => "cream-swirl";
    protected override Vector2 Ground => new(0, 1.72f);
    protected override Vector2 Opening => new(0, 1.95f);
}
