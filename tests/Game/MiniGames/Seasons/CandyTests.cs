/*
 * Drives the candy scene through a HeadlessHost, which takes taps and drags in screen coordinates
 * and is told how many seconds to run. Begin applies the cards and returns the RandomItem, whose
 * CurentType and Point tell which outline is wanted at the moment. The tests read the result from
 * its Parts, from the PullPanel and from the snowflake count.
 */
using Game.MiniGames.Seasons.Candy;
using CandyType = Game.MiniGames.Seasons.Candy.Type;
using ContentItem = Game.MiniGames.Seasons.Candy.ContentItem;

namespace Tests.Game.MiniGames.Seasons;

public class CandyTests
{
    static RandomItem Begin(HeadlessHost host)
    {
        host.Start("WinterCandy").Run(1);
        host.Tap("CardsApply").Run(2.5f);
        return host.Scene.Root.GetBelow<RandomItem>()!;
    }

    static Vector2 PlaceOf(HeadlessHost host, int kind) =>
        HeadlessHost.PlaceOf(host.Scene.Root.GetBelow<PullPanel>()!.Buttons[kind].Node);

    /// <summary>The panel must offer only the shape of the outline, and a part that is let go near it must snap in.</summary>
    [Fact]
    public void A_part_belongs_into_its_outline()
    {
        var host = new HeadlessHost();
        var candy = Begin(host);
        var (type, outline) = (candy.CurentType, candy.Point!.Node.Position);
        Assert.Equal(type.ToString(), host.Scene.Root.GetBelow<PullPanel>()!.Node.Name);

        // Let go near a corner of the screen, far from the outline, the part must not be taken and
        // the wanted shape must stay.
        host.Drag(PlaceOf(host, 0), new(Screen.Width * 0.04f, Screen.Height * 0.1f)).Run(1);
        Assert.Empty(candy.Parts);
        Assert.Equal(type, candy.CurentType);

        // An offset of 50 by 40 pixels is still near enough. The part must end exactly on the
        // outline's position, not where it was let go.
        host.Drag(PlaceOf(host, 2), HeadlessHost.PlaceOf(candy.Point.Node) + new Vector2(50, -40)).Run(2);
        var part = Assert.Single(candy.Parts);
        Assert.Equal(ContentItem.PictureOf(type, 2), part.Node.Name);
        Assert.Equal(outline, part.Node.Position);
        Assert.NotEqual(type, candy.CurentType);
    }

    [Fact]
    public void Who_leaves_right_after_the_last_part_is_paid()
    {
        var host = new HeadlessHost();
        var candy = Begin(host);
        var snowflakes = ResourceSystem.GetResource(ResourceType.Snowflake);
        var before = snowflakes.Count;
        while (candy.CurentType != CandyType.None) candy.NextItem();
        // The scene is left a tenth of a second after the last part, so the pay must not depend on
        // the child staying.
        host.Run(0.1f).Start("ReceptionFloor_2").Run(3);
        Assert.Equal(before + 20, snowflakes.Count);
    }

    /// <summary>
    /// Skip(1) leaves out the lowest enum value. A shape that is missing from the list or stands in
    /// it twice breaks the equality.
    /// </summary>
    [Fact]
    public void Every_shape_has_one_place() =>
        Assert.Equal(Enum.GetValues<CandyType>().Skip(1), ContentItem.All.Select(item => item.Type).Order());
}
