/*
 * Plays the cookie game from the choice of a shape through glaze and pattern to powder and pay.
 * Stroke and Pull are two ways to paint: a drag across the cookie with what is selected, or a
 * choice dragged out of its panel. The result is read from the ShareVisible and the Pixels of a
 * Drawable's surface. The steps follow one another, so a test waits until a panel's Mover is shown
 * before it uses that panel. xUnit creates the class anew for each test, so the tests do not share
 * the host.
 */
using Game.MiniGames.Seasons.Cookies;
using Walks;

namespace Tests.Game.MiniGames.Seasons;

public class CookiesTests
{
    readonly HeadlessHost host = new(day: new(2027, 10, 25));

    T Find<T>(string node) where T : class => host.Scene.Root.Find(node)!.Require<T>();

    /// <summary>Finishes a step as quickly as possible, and waits for the next panel.</summary>
    void Complete()
    {
        // The button has to be shown before it is pressed. The five presses then come without a
        // pause and must count as one, or a later step would be skipped.
        host.RunUntil(() => host.Scene.Root.GetBelow<CompleteStepButton>()!.IsShown).Run(0.5f);
        for (var press = 0; press < 5; press++) host.Tap("Complete");
    }

    /// <summary>
    /// Drags from the cookie's centre by 90 and 40 pixels, and returns the share of the given
    /// surface that is visible afterwards.
    /// </summary>
    float Stroke(Drawable surface)
    {
        var place = Camera.Main!.ToScreen(host.Scene.Root.Find("Cookie")!.WorldPosition);
        host.Drag(place, place + new Vector2(90, 40), 0.4f).Run(0.8f);
        return surface.Surface.ShareVisible;
    }

    [Fact]
    public void A_ghost_is_glazed_painted_and_powdered()
    {
        Player.FinishStartUp();
        // The tap on Spider follows at once and must not replace the ghost, which is why every
        // glaze is searched for ghost-shine.
        host.Start("Cookies").Run(1.5f).Tap("Ghost").Tap("Spider").Run(2);
        for (var glaze = 0; glaze < ChoiseColor.Glazes; glaze++) Assert.NotNull(host.Scene.Root.Find($"Glaze{glaze}")!.Find("ghost-shine"));
        host.Tap("Glaze2").RunUntil(() => host.Scene.Root.Find("Glaze2") == null);
        Assert.NotNull(host.Scene.Root.Find("Cookie")!.Find("ghost")); // in the same frame
        host.RunUntil(() => Find<SelectableItemsPanel>("Patterns").Mover.IsShown).Run(1);
        var cookie = Find<Cookie>("Cookie");
        // The powder's surface may still be inactive while the patterns are shown, so it is looked
        // up with inactiveToo.
        var (pattern, powder) = (cookie.Surfaces[0].Node.GetBelow<Drawable>()!, cookie.Powder!.Node.GetBelow<Drawable>(inactiveToo: true)!);
        Assert.Equal(0, Find<SelectableItemsPanel>("Patterns").Selected!.Id);
        host.Tap("Patterns4");
        var painted = Stroke(pattern);
        Assert.InRange(painted, 0.5f, 0.9f); // the ghost without its hem
        Complete();

        host.RunUntil(() => Find<SelectableItemsPanel>("Powders").Mover.IsShown).Run(1);
        Assert.Equal(CookiesScene.FirstPowder, Find<SelectableItemsPanel>("Powders").Selected!.Id);
        var powdered = Stroke(powder);
        Assert.InRange(powdered, 0.001f, 0.2f);
        // The count is read before the last step is completed, because the 20 pumpkins are
        // measured from here.
        var before = ResourceSystem.GetResource(ResourceType.Pumpkin).Count;
        Complete();
        // The work is finished now, so one more stroke must change neither powder nor pattern.
        // Both shares are compared without a tolerance.
        Assert.Equal(powdered, Stroke(powder));
        Assert.Equal(painted, pattern.Surface.ShareVisible);
        Assert.True(powder.Node.IsLive);
        host.RunUntil(() => host.Scene.Root.GetBelow<WinPanel>() != null).Run(3);
        Assert.Equal(before + 20, ResourceSystem.GetResource(ResourceType.Pumpkin).Count);
    }

    [Fact]
    public void Who_taps_on_after_choosing_a_cookie_sees_the_glazes_before_one_is_taken()
    {
        Player.FinishStartUp();
        var place = HeadlessHost.PlaceOf(host.Start("Cookies").Run(1.5f).Find("Bat"));
        // Ten taps with 0.22 seconds after each make 2.2 seconds of tapping on the same place. No
        // glaze may be taken by them, so all must still stand at their scale of 0.44.
        for (var tap = 0; tap < 10; tap++) host.Tap(place).Run(0.22f);
        for (var glaze = 0; glaze < ChoiseColor.Glazes; glaze++) Assert.Equal(0.44f, host.Find($"Glaze{glaze}").Scale.X, 0.01f);
        // After a further 0.7 seconds a tap on that place does count, and Glaze1 must be gone
        // within the limit given to RunUntil.
        host.Run(0.7f).Tap(place).RunUntil(() => host.Scene.Root.Find("Glaze1") == null, 1);
    }

    [Fact]
    public void What_is_pulled_out_of_the_panel_paints_the_part_on_which_it_is_let_go_and_powder_falls_on_the_way()
    {
        Player.FinishStartUp();
        host.Start("Cookies").Run(1.5f).Tap("Ghost").Run(2).Tap("Glaze2");
        host.RunUntil(() => host.Scene.Root.Find("Patterns") is { } panel && panel.Require<SelectableItemsPanel>().Mover.IsShown, 20).Run(1);
        var cookie = Find<Cookie>("Cookie");
        var pattern = cookie.Surfaces[0].Node.GetBelow<Drawable>()!.Surface;
        // The target is given in world units from the cookie's centre. The drag lasts half a
        // second, so that powder has time to fall on the way.
        void Pull(string choice, Vector2 to) =>
            host.Drag(HeadlessHost.PlaceOf(host.Find(choice)), Camera.Main!.ToScreen(cookie.Node.WorldPosition + to), 0.5f).Run(0.8f);

        Pull("Patterns4", new(0, 1));
        Assert.InRange(pattern.ShareVisible, 0.5f, 0.9f); // the ghost without its hem, over which nothing was pulled
        var painted = pattern.Pixels.ToArray();
        Pull("Patterns3", new(-4.6f, 2.5f));
        Assert.Equal(3, Find<SelectableItemsPanel>("Patterns").Selected!.Id);
        Assert.True(pattern.Pixels.SequenceEqual(painted)); // let go beside the ghost
        Pull("Patterns3", new(0, 1)); // covers the first pattern
        // Counts the pixels that differ from the first pattern. At least 80 percent of the painted
        // ones must have changed, so the new pattern replaces the old one and does not just fill
        // gaps.
        var changed = pattern.Pixels.ToArray().Zip(painted).Count(pixel => pixel.First != pixel.Second);
        Assert.InRange(changed, 0.8 * painted.Count(pixel => pixel != 0), painted.Length);
        // The hem lies 2.6 units below the centre. With it painted too, more than 95 percent of
        // the ghost is covered.
        Pull("Patterns3", new(0, -2.6f));
        Assert.True(pattern.ShareVisible > 0.95f);
        Complete();

        host.RunUntil(() => Find<SelectableItemsPanel>("Powders").Mover.IsShown).Run(1);
        Pull("Powders10", new(-2, 0));
        Assert.InRange(cookie.Powder!.Node.GetBelow<Drawable>()!.Surface.ShareVisible, 0.01f, 0.3f);
    }
}
