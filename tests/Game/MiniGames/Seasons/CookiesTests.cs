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
        host.RunUntil(() => host.Scene.Root.GetBelow<CompleteStepButton>()!.IsShown).Run(0.5f);
        for (var press = 0; press < 5; press++) host.Tap("Complete");
    }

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
        host.Start("Cookies").Run(1.5f).Tap("Ghost").Tap("Spider").Run(2);
        for (var glaze = 0; glaze < ChoiseColor.Glazes; glaze++) Assert.NotNull(host.Scene.Root.Find($"Glaze{glaze}")!.Find("ghost-shine"));
        host.Tap("Glaze2").RunUntil(() => host.Scene.Root.Find("Glaze2") == null);
        Assert.NotNull(host.Scene.Root.Find("Cookie")!.Find("ghost")); // in the same frame
        host.RunUntil(() => Find<SelectableItemsPanel>("Patterns").Mover.IsShown).Run(1);
        var cookie = Find<Cookie>("Cookie");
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
        var before = ResourceSystem.GetResource(ResourceType.Pumpkin).Count;
        Complete();
        Assert.Equal(powdered, Stroke(powder));
        Assert.Equal(painted, pattern.Surface.ShareVisible);
        Assert.True(powder.Node.IsLive);
        host.RunUntil(() => host.Scene.Root.GetBelow<WinPanel>() != null).Run(3);
        Assert.Equal(before + 20, ResourceSystem.GetResource(ResourceType.Pumpkin).Count);
    }
}
