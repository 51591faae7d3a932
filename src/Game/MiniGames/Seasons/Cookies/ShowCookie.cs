/*
 * Closes the game with sounds, sparkles and a hop, then ties the bow and lets the celebration run
 * out.
 */
namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Shows the finished cookie, large on a plate with a bow, as a present.</summary>
sealed class ShowCookie(Cookie cookie, Tray tray, EventKitchen kitchen) : SceneState
{
    const float Hop = 0.8f, Celebration = 2.4f;

    protected override async Task Play()
    {
        kitchen.Ending.Finish(Celebration);
        kitchen.Ending.Hide();
        kitchen.ShowOff(cookie.Area, cookie.Node.WorldPosition + new Vector2(0, 3));
        AudioController.PlaySound("sfx_flash_confetti");
        AudioController.PlaySound("cookie-hop");
        var sparkles = cookie.Node.Add(new Particles(Effects.Sparkles with { Area = new(5, 5) }, CookieDepth.Shaker));
        // Not awaited, so that it runs together with the punch below, which lasts equally long;
        // the bow follows after both.
        cookie.Node.JumpTo(default, 0.5f, 2, Hop);
        await cookie.Node.PunchRotation(9, Hop, 4);
        cookie.Node.DoJelly();
        tray.TieBow();
        // The hop has used 0.8 of the 2.4 seconds, so 1.6 remain.
        await Delay.Seconds(Celebration - Hop);
        sparkles.Stop();
    }
}
