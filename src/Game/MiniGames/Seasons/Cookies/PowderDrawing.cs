/*
 * Runs the powder step: it switches the powder surface on, keeps marker and shaker in step with
 * the panel until the child is done, then clears up and moves the camera back. Cookie.Init must
 * have finished before, since it creates the powder surface.
 */
namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Lets the child strew powder on the cookie. A shaker follows the finger.</summary>
sealed class PowderDrawing(Cookie cookie, DrawableMarkersProvider markers, InstrumentPanel panel, CompleteStepButton complete,
    ActionCamera camera, ActionCameraPreset back) : SceneState
{
    const int PowderAtBegin = CookiesScene.FirstPowder;
    const float AtLeast = 5, ShowSeconds = 2;

    /// <summary>The number of strokes after which the hand points at the button that ends the step.</summary>
    const int StrokesToEnd = 4;

    static readonly Vector2[] way = [StageArt.At(800, 420), StageArt.At(1110, 500), StageArt.At(810, 600)];

    int strokes;

    protected override void OnEnable()
    {
        base.OnEnable();
        // The event is static, so OnDisable has to take the handler off again, or strokes would go
        // on being counted after this step.
        Drawable.OnStopDrawing += Learn;
    }

    protected override void OnDisable() => Drawable.OnStopDrawing -= Learn;

    protected override async Task Play()
    {
        var powder = cookie.Powder!;
        powder.ActivateDrawing();
        panel.HandOver = powder.TakeInHand;
        cookie.SetStrokeSound("cookie-powder");
        var shaker = cookie.Node.Scene!.Root.Add("Shaker").Add(new Shaker());
        Hints.StartPathHint(way, ShowSeconds);
        await Use(panel, id =>
        {
            powder.SetDrawableMarker(markers.Select(id));
            // Panel ids start at 9 but shaker pictures at 0: id 11 fills the shaker with powder 2.
            shaker.Fill(id - PowderAtBegin);
        }, complete, AtLeast, PowderAtBegin);
        powder.DisableDrawing();
        shaker.Node.Destroy();
        await camera.MoveByPresetAsync(back);
    }

    void Learn()
    {
        // Testing for equality gives the hint once, at the fourth stroke, and not again at the
        // fifth.
        if (++strokes == StrokesToEnd) Hints.StartTapHint(complete.Node);
    }
}
