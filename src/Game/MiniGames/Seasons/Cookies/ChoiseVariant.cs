namespace Game.MiniGames.Seasons.Cookies;

/// <summary>
/// The child chooses the shape of its cookie, and can guess already what it may become. In winter, the shapes of winter come first.
/// </summary>
sealed class ChoiseVariant(Tray tray, SelectedData data, Event feast) : SceneState
{
    const float Hint = 0.55f;

    readonly CookieVariant[] all =
    [
        .. Enum.GetValues<CookieVariant>().Where(variant => variant != CookieVariant.None)
            .OrderBy(variant => feast == Event.WinterHolidays && variant < CookieVariant.Santa_Claus),
    ];

    protected override async Task Play() =>
        data.SelectedVariant = all[await tray.Choose([.. all.Select(variant => variant.ToString())], Put)];

    void Put(Node node, int number)
    {
        Cookie.PutDough(node, all[number]);
        CookiesScene.Art.Put(node, Cookie.NameOf(all[number]) + "-figure", order: Depth.Paint).Tint = Color.White.WithAlpha(Hint);
    }
}
