/*
 * Returns the camera to its default while the plate moves to the centre, then passes the chosen
 * number to the sorbet, with a sound.
 */
namespace Game.MiniGames.IceCream.Sorbet.Missions;

sealed class ChoseCookiesMission(SelectableItemsPanel cookies, SorbetPlate plate, SorbetObject sorbet, DefaultCameraService camera)
    : ChoiceMission(cookies)
{
    static readonly Vector2 plateCenter = StageArt.At(860, 968);

    protected override Enum AnalyticsStep => SorbetAnalyticsStep.choose_cookies;

    protected override Task Prepare() => Task.WhenAll(camera.ReturnToDefaultParams(), plate.MoveTo(plateCenter));

    protected override void Put(int id)
    {
        AudioController.PlaySound("sorbet-cookie");
        sorbet.SetCookies(id);
    }
}
