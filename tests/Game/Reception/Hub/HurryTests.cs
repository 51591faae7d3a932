using Game.Reception.Hub;
using Walks;

namespace Tests.Game.Reception.Hub;

/// <summary>One child taps on until something happens. Another one knows the way, and taps where the next button will be.</summary>
public class HurryTests
{
    const float Beat = 0.35f;

    readonly HeadlessHost host = new();

    static bool AreFloorsShown => World.Scene!.Root.GetBelow<ElevatorFloorsButtonsPanel>() is { IsShown: true };
    static bool AreSettingsShown => World.Scene!.Root.GetBelow<SettingsPanel>() is { isVisible: true };

    Vector2 PlaceOf(string button) => HeadlessHost.PlaceOf(host.Find(button).GetBelow<Button>()!.Node);

    [Theory]
    [InlineData("Home", Scenes.MainMenu, false, false)]
    [InlineData("Settings", Scenes.ReceptionFloor_2, true, false)]
    [InlineData("Elevator button", Scenes.ReceptionFloor_2, false, true)]
    public void Who_taps_on_gets_what_the_first_tap_has_chosen(string button, Scenes scene, bool settings, bool floors)
    {
        host.Start("ReceptionFloor_2").Run(2);
        var place = PlaceOf(button);
        for (var time = 0f; time < 4; time += Beat) host.Tap(place).Run(Beat - 0.13f);
        host.Run(1);
        Assert.Equal((scene.ToString(), settings, floors), (host.Scene.Name, AreSettingsShown, AreFloorsShown));
    }

    [Fact]
    public void A_quick_hand_that_goes_on_to_the_next_button_is_heard()
    {
        host.Start("ReceptionFloor_2").Run(2);
        var (lift, home) = (PlaceOf("Elevator button"), PlaceOf("Home"));
        host.Tap(lift).Run(0.2f).Tap(Vector2.Lerp(home, lift, 0.15f)).Run(3);
        Assert.Equal("MainMenu", host.Scene.Name);
    }

    [Fact]
    public void Who_knows_the_way_gets_on_at_first_sight()
    {
        host.Start("MainMenu").Run(4);
        var play = PlaceOf("Play");
        host.Start("ReceptionFloor_2").Run(2);
        var lift = PlaceOf("Elevator button");
        host.Tap(lift).Run(0.5f).Tap("Floor 4");
        TapAhead(lift, () => AreFloorsShown && host.Scene.Name == "ReceptionFloor_4");
        host.Tap(PlaceOf("Home"));
        TapAhead(play, () => host.Scene.Name == "MainMenu" && SceneLoaderBase.IsLoadingLevel());
    }

    /// <summary>Taps again and again, until it helps. That has to be soon after the next picture is seen.</summary>
    void TapAhead(Vector2 place, Func<bool> isDone)
    {
        var scene = host.Scene;
        var seen = 0f;
        for (var time = 0f; !isDone(); time += Beat)
        {
            Assert.InRange(time, 0, 20);
            host.Tap(place).Run(Beat - 0.13f);
            if (host.Scene != scene && !Child.IsScreenCovered) seen += Beat;
        }
        Assert.InRange(seen, 0, 3 * Beat);
    }
}
