namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The child's choices so far, for later steps.</summary>
sealed class SelectedData
{
    public CookieVariant SelectedVariant { get; set; }

    /// <summary>The number of the glaze.</summary>
    public int Color { get; set; }
}
