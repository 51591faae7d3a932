using Game.Kit.Seasons.StepScenes;

namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The child chooses the shape of its cookie. What it may become can be guessed already.</summary>
sealed class ChoiseVariant(Tray tray, SelectedData data) : SceneState
{
    const float Hint = 0.55f;

    static readonly CookieVariant[] all = [.. Enum.GetValues<CookieVariant>().Where(variant => variant != CookieVariant.None)];

    protected override async Task Play() => data.SelectedVariant = all[await tray.Choose(all.Length, "Variant", Put)];

    static void Put(Node node, int number)
    {
        Cookie.PutDough(node, all[number]);
        CookiesScene.Art.Put(node, Cookie.NameOf(all[number]) + "-figure", order: Depth.Paint).Tint = Color.White.WithAlpha(Hint);
    }
}
