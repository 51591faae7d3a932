/*
 * Covers two Easter games: the painting of an egg in EventScene, and the basket under the hens on
 * the first reception floor. The constructor finishes start-up and lessons before a scene starts,
 * and puts a Child on the host that waits, finds nodes and plays along. Several tests move the
 * camera or the basket first and then turn world positions into screen positions, so that order
 * matters. Where things stand one before the other is checked through SortingOrder, where the
 * higher number is in front.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Salon;
using Game.Reception.Salon.EggCatching;
using Game.Reception.Visits;
using Walks;

namespace Tests.Game.MiniGames.Seasons;

public class EasterTests
{
    readonly HeadlessHost host = new(day: new(2028, 4, 14, 12, 0, 0));
    readonly Child child;

    public EasterTests()
    {
        Player.FinishStartUp();
        Player.FinishLessons();
        child = new(host, 1);
    }

    static Node Root => World.Scene!.Root;

    static int Eggs => ResourceSystem.GetResource(ResourceType.Eggs).Count;

    [Fact]
    public void Who_follows_the_hand_paints_an_egg_and_hasty_taps_skip_nothing()
    {
        host.Start(nameof(Scenes.EventScene));
        var before = Eggs;
        var complete = Root.GetBelow<CompleteStepButton>()!;
        // The seconds are the time from the moment a panel is shown until the button appears: 2
        // for the stand and the egg, 5 for the pattern, each within 0.2.
        foreach (var (next, seconds) in (ReadOnlySpan<(string, float)>)[("stand", 2), ("egg", 2), ("pattern", 5)])
        {
            child.Await(() => Root.Find(next)!.Require<PanelMover>().IsShown, next);
            var began = Time.Now;
            child.Await(() => complete.IsShown, "button");
            Assert.Equal(seconds, (float)(Time.Now - began), 0.2f);
            if (next == "pattern") break;
            // Three taps within a tenth of a second must complete one step. If they skipped one,
            // the wait for the next panel would fail.
            host.Run(0.5f).Tap("Complete").Run(0.05f).Tap("Complete").Run(0.05f).Tap("Complete");
        }
        var egg = Root.GetBelow<Drawable>()!;
        Assert.Equal(0, egg.Surface.ShareVisible);
        // The pen is let go 3 units above the egg's position after crossing it, so a thin trace of
        // 1 to 10 percent is expected.
        host.Drag(HeadlessHost.PlaceOf(child.Find("pen6")), Camera.Main!.ToScreen(egg.Node.WorldPosition + new Vector2(0, 3))).Run(0.1f);
        Assert.InRange(egg.Surface.ShareVisible, 0.01f, 0.1f); // the pen draws on its way
        child.PlayAlong();
        Assert.InRange(Root.GetBelow<Drawable>()!.Surface.ShareVisible, 0.1f, 0.9f);
        Assert.Equal(before + 20, Eggs);
    }

    [Fact]
    public void An_egg_falls_each_second_and_a_caught_one_comes_back_once()
    {
        child.Start(Scenes.ReceptionFloor_1);
        var toy = child.Find("EggCatching");
        var basket = toy.GetBelow<Basket>()!.Node;
        // The basket is moved 9 units aside, so that it catches nothing while the falling eggs are
        // counted.
        basket.WorldPosition += new Vector2(9, 0);
        var eggs = toy.AllBelow<Egg>().ToArray();
        var ended = new List<Egg>();
        foreach (var egg in eggs) egg.InFinalPosition += ended.Add;
        // An egg that was launched is either still falling or has reported its end, so the sum
        // grows by one with each launch. An egg that falls again later is counted again, because
        // ended keeps every report.
        int Launched() => ended.Count + eggs.Count(egg => egg.IsFalling);
        var before = Launched();
        host.Run(10);
        // Ten seconds bring ten launches. One more or less is allowed, since the count may begin
        // or end just beside a launch.
        Assert.Equal(before + 10, Launched(), 1.01);

        child.Await(() => eggs.Any(egg => egg.IsFalling && egg.Node.Y < 0.5f), "egg near the floor");
        var low = eggs.First(egg => egg.IsFalling && egg.Node.Y < 0.5f);
        // Cleared so that from here on the list shows what becomes of the caught egg.
        ended.Clear();
        basket.WorldPosition = low.Node.WorldPosition;
        host.Run(0.35f);
        // A caught egg stops falling and becomes a child of the basket at once, but it reports its
        // end only later, and then a single time.
        Assert.Equal((false, basket), (low.IsFalling, low.Node.Parent));
        Assert.DoesNotContain(low, ended);
        host.Run(0.3f);
        Assert.Single(ended, low);
    }

    [Fact]
    public void The_basket_hops_for_attention_only_after_the_lessons()
    {
        // The constructor has finished the lessons, so the key is deleted before the scene starts.
        // Setting it to 1 must then let the same basket hop.
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        child.Start(Scenes.ReceptionFloor_1);
        var basket = child.Find("EggCatching").GetBelow<Basket>()!;
        bool Hops()
        {
            basket.Invite();
            host.Run(0.1f);
            return basket.Node.Sway != default;
        }
        Assert.False(Hops());
        Preferences.SetInt(TutorialForElevator.TutorialKey, 1);
        Assert.True(Hops());
    }

    [Fact]
    public void The_basket_stands_behind_the_visitor_who_waits_at_the_desk()
    {
        child.Start(Scenes.ReceptionFloor_1);
        // The last point of WayToDesk is where the visitor waits. Its height gives the depth with
        // which the basket is compared.
        Assert.True(child.Find("EggCatching").GetBelow<Basket>()!.SortingOrder < FloorDepth.At(SalonLayout.WayToDesk[^1].Y));
    }

    /// <summary>
    /// The doll comes either from the floor beside the arch or from the row of dolls, which the tap
    /// on Dolls opens. Both ways must end in the same place.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_is_let_go_on_the_arch_stands_before_it_and_its_basket(bool comesFromRow)
    {
        child.Start(Scenes.ReceptionFloor_1);
        var (arch, floor) = (child.Find("EggCatching"), ScriptsController.Instance!.floorController);
        var doll = floor.GetAllDolls()[0];
        // A doll that still walks would not be where the drag picks it up, so its movements are
        // stopped before it is placed.
        doll.KillAllMovements();
        doll.MovementController.SetOnPosition(arch.WorldPosition + new Vector2(4, -1.5f));
        if (comesFromRow) host.Tap("Dolls").Run(0.8f);
        Camera.Main!.Node.X = arch.WorldPosition.X;
        host.Run(0.1f);
        host.Drag(comesFromRow ? HeadlessHost.PlaceOf(Root.GetBelow<TestDollList>()!.Dolls[^1].Slot.Node)
            : Camera.Main.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f)),
            Camera.Main.ToScreen(arch.WorldPosition + new Vector2(0, 2.4f))).Run(0.5f);
        // The doll from the row is new on the floor and stands last in the list, so the variable
        // has to be set again before the checks.
        if (comesFromRow) doll = floor.GetAllDolls()[^1];
        Assert.Equal(arch.WorldPosition.X, doll.Node.WorldPosition.X, 2.5f);
        Assert.Null(doll.GetCurrentTaker());
        Assert.True(doll.Body.SortingOrder > arch.GetBelow<Basket>()!.SortingOrder);
    }

    [Fact]
    public void The_sign_over_the_workshop_and_the_wish_for_it_show_what_is_made_there_at_Easter()
    {
        child.Start(Scenes.ReceptionFloor_1);
        var sign = Root.AllBelow<GamePin>().First(pin => pin.Node.GetInParents<ActivityTaker>()!.CabinetType == CabinetType.CREATE_ACCESSORY);
        Assert.Equal("easter/accessories/sign", sign.Node.Find("Picture")!.Require<Sprite>().Picture!.Name);

        var wish = WishPictures.For(WishTakerType.CREATE_ACCESSORY)!;
        Assert.Equal("easter/accessories/sign", wish.Over[0].Picture.Name);
        // The sign's width is its picture's width times its scale. It must be at least 1 and must
        // not exceed the width of the wish's first sprite.
        Assert.InRange(wish.Over[0].Picture.Size.X * wish.Over[0].Scale, 1, wish.Sprites[0].Size.X);
    }

    [Fact]
    public void The_basket_takes_a_pull_which_brings_all_hens_into_view_but_leaves_a_tap_to_the_visitor_behind_it()
    {
        child.Start(Scenes.ReceptionFloor_1);
        var (basket, taps) = (child.Find("EggCatching").GetBelow<Basket>()!, 0);
        // The visitor stands behind the basket on the same spot and counts the taps that reach it.
        Visitor.AddTo(Root, basket.Node.WorldPosition - new Vector2(0, 1.5f), 0, SkinVariant.Default, () => taps++);
        Camera.Main!.Node.X = basket.Node.WorldPosition.X + 5;
        host.Run(0.1f);
        var place = HeadlessHost.PlaceOf(basket.Node);
        host.Tap(place).Run(0.1f);
        Assert.Equal((1, false), (taps, basket.IsHeld));
        // A move of 60 pixels with the finger down turns the touch into a pull. The basket is then
        // held, and the camera moves until it is within 0.1 of the centre of the basket's parent.
        host.Press(place).Run(0.1f).Move(place + new Vector2(60, 0)).Run(0.1f);
        Assert.True(basket.IsHeld);
        host.Run(0.5f);
        Assert.Equal(basket.Node.Parent!.WorldPosition.X, Camera.Main.Node.X, 0.1f);
        host.Release(place + new Vector2(60, 0)).Run(0.1f);
        // Letting go after a pull is no tap, so the visitor's count stays at 1.
        Assert.Equal((1, false), (taps, basket.IsHeld));
    }
}
