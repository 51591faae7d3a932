/*
 * Offers the shapes that suit the feast and stores the tapped one in the shared data for later
 * steps.
 */
namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Lets the child choose one of its feast's cookies, which show what they may become.</summary>
sealed class ChoiseVariant(Tray tray, SelectedData data, Event feast) : SceneState
{
    const float Hint = 0.8f;

    /// <summary>
    /// The comparison binds tighter than the equality, so Halloween keeps values 1 to 5 and other
    /// feasts 6 to 12. The tray returns an index into this array, not an enum value: 0 in winter
    /// means Santa_Claus.
    /// </summary>
    readonly CookieVariant[] all =
    [
        .. Enum.GetValues<CookieVariant>().Where(variant => variant != CookieVariant.None)
            .Where(variant => variant < CookieVariant.Santa_Claus == (feast == Event.Halloween)),
    ];

    protected override async Task Play() =>
        data.SelectedVariant = all[await tray.Choose([.. all.Select(variant => variant.ToString())], Put)];

    void Put(Node node, int number)
    {
        Cookie.PutDough(node, all[number]);
        CookiesScene.Art.Put(node, Cookie.NameOf(all[number]) + "-colours", order: CookieDepth.Paint).Tint = Color.White.WithAlpha(Hint);
        Cookie.PutFace(node, all[number]);
    }
}
