namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Provides the patterns of a cookie. The first one was made for its shape: it brings out the ghost or the snowman.</summary>
sealed class MarkerProvider()
    : DrawableMarkerProvider(
        [.. Enumerable.Range(0, Count).Select(id => new PatternData(id, art[id == 0 ? "bat-colours" : $"pattern-{id}"]))])
{
    public const int Count = 9;

    static readonly StageArt art = CookiesScene.Art;

    readonly Pattern pattern = new();
    CookieVariant variant = CookieVariant.Bat;

    public void Init(CookieVariant variant) => this.variant = variant;

    /// <summary>Returns the picture on a pattern's button.</summary>
    public string ButtonOf(int id) => id == 0 ? art[Cookie.NameOf(variant) + "-figure"] : art[$"pattern-{id}-button"];

    public override DrawableMarker ConfirmMarker(int id)
    {
        pattern.Sprite = Picture.Load(id == 0 ? art[Cookie.NameOf(variant) + "-colours"] : GetMarkerData<PatternData>(id).Sprite);
        return pattern;
    }
}
