using Game.Kit.Hints;

namespace Tests.Game.Kit;

public class HintTests
{
    readonly HeadlessHost host = new HeadlessHost().Start("Snack").Run(0.5f);

    bool IsShown(string hint) => host.Scene.Root.Find(hint) != null;

    /// <summary>The steps are: tap the milk, stir the tea, pick a fruit, carry the cookie.</summary>
    [Fact]
    public void Each_step_shows_its_hint_to_idle_hands_and_a_touch_hides_it()
    {
        host.Run(1.3f);
        Assert.False(IsShown("Hand"));
        host.Run(0.5f);
        Assert.True(IsShown("Hand"));
        host.Press(new Vector2(20, 20));
        Assert.False(IsShown("Hand"));
        host.Release(new Vector2(20, 20)).Run(2.1f);
        Assert.True(IsShown("Hand"));

        host.Tap("Milk").Run(1);
        Assert.False(IsShown("Hand"));
        host.Run(2.5f);
        Assert.True(IsShown("MixHint"));
        var tea = HeadlessHost.PlaceOf(host.Find("Tea"));
        host.Drag(tea, tea + new Vector2(60, 40), 2.2f).Run(2.7f);
        Assert.False(IsShown("MixHint"));

        Assert.Single(host.Scene.Root.AllBelow<ButtonHintHighlighter>(), lit => lit.IsAlreadyPlaying);
        host.Tap("Fruit2").Tap("FruitApply").Run(2.7f);
        Assert.DoesNotContain(host.Scene.Root.AllBelow<ButtonHintHighlighter>(), lit => lit.IsAlreadyPlaying);

        var cookie = host.Find("Cookie");
        var home = cookie.WorldPosition;
        Assert.True(IsShown("Hand"));
        host.Drag(HeadlessHost.PlaceOf(cookie), new(300, 600)).Run(1);
        Assert.False(IsShown("Hand"));
        Assert.Equal(home, cookie.WorldPosition);
        host.Run(2);
        Assert.True(IsShown("Hand"));
    }
}
