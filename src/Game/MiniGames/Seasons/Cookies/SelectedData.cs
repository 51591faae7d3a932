namespace Game.MiniGames.Seasons.Cookies;

/// <summary>What the child has chosen so far, for the steps that come later.</summary>
sealed class SelectedData
{
    public CookieVariant SelectedVariant { get; set; }

    /// <summary>The number of the glaze.</summary>
    public int Color { get; set; }
}
