/*
 * Plays the winter sweets: dipping, decoration, package and pay. Begin applies the cards and
 * returns the host at the first choice, the coating, and Seen describes the sweet by the names of
 * its visible sprites. The tests press the button too early or too often and compare that
 * description with what the child has chosen.
 */
using Game.MiniGames.Seasons.Sweets;

namespace Tests.Game.MiniGames.Seasons;

public class SweetsTests
{
    static HeadlessHost Begin()
    {
        var host = new HeadlessHost();
        host.Start("WinterSweets").Run(1);
        return host.Tap("CardsApply").Run(2.2f);
    }

    /// <summary>
    /// Sprites with an alpha of 0 are left out, and the names are sorted, so the text does not
    /// depend on the order of the nodes.
    /// </summary>
    static string Seen(HeadlessHost host) => string.Join(' ', host.Find("Sweet").AllBelow<Sprite>()
        .Where(sprite => sprite.Tint.A > 0).Select(sprite => sprite.Node.Name).Order());

    /// <summary>The panel must come back only after the whole dipping, also for a sweet without a chosen coating.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Dipping_takes_its_time(bool choosesCoating)
    {
        var host = Begin();
        if (choosesCoating) host.Tap("Fluid3").Run(1);
        Assert.Equal("sweet-0", Seen(host));
        // The second tap comes during the dipping. After it the panel must still be missing half a
        // second before CreamSeconds have passed, and be there 0.2 seconds after them.
        host.Tap("Complete").Run(0.1f).Tap("Complete").Run(SweetVariant.CreamSeconds - 0.5f);
        Assert.Null(host.Scene.Root.Find("Decoration"));
        host.Run(0.7f);
        Assert.NotNull(host.Scene.Root.Find("Decoration"));
        Assert.Equal(choosesCoating ? "coat-3-0 sweet-0" : "sweet-0", Seen(host));
        // The sweet is back in its place when the decoration is offered.
        Assert.Equal(Vector2.Zero, host.Find("Sweet").Position);
    }

    [Fact]
    public void The_toy_train_begins_anew_only_where_nobody_sees_it()
    {
        var host = Begin();
        // With steps of 0.1 seconds the 400 rounds below cover 40 seconds.
        host.FrameSeconds = 0.1f;
        var (train, rounds) = (host.Find("winter-sweets-rides"), 0);
        bool IsSeen() => train.Require<Sprite>().WorldBounds.Overlaps(Camera.Main!.View);
        for (var time = 0; time < 400; time++)
        {
            var (before, wasSeen) = (train.X, IsSeen());
            host.Step();
            // The train moves to the right, so a frame in which X does not grow is the jump back
            // to its start. It must be out of view both before and after the jump.
            if (train.X > before) continue;
            rounds++;
            Assert.False(wasSeen || IsSeen());
        }
        // One jump is expected in this time. Without this check the test would also pass if the
        // train never began anew.
        Assert.Equal(1, rounds);
    }

    /// <summary>
    /// Of each type the last choice counts. No stage may be skipped and nothing paid twice, however quickly the button is pressed.
    /// </summary>
    [Fact]
    public void A_hasty_child_gets_one_sweet()
    {
        var host = Begin();
        var before = ResourceSystem.GetResource(ResourceType.Snowflake).Count;
        // No coating is chosen. The wait is two seconds longer than the dipping, so the decoration
        // can be tapped next.
        host.Tap("Complete").Run(SweetVariant.CreamSeconds + 2);
        // Decoration 4 replaces 1, and the second press must not carry the child past the package.
        host.Tap("Decoration1").Tap("Decoration4").Run(0.6f).Tap("Complete").Tap("Complete").Run(1);
        Assert.Equal("decoration-4-0 sweet-0", Seen(host));
        host.Tap("Package2").Run(0.6f).Tap("Complete").Tap("Complete").Run(0.3f).Tap("Complete").Run(6);
        Assert.Equal("decoration-4-0 package-2-back package-2-front sweet-0", Seen(host));
        Assert.Equal(before + 20, ResourceSystem.GetResource(ResourceType.Snowflake).Count);
    }
}
