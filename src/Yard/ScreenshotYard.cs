using Yard.Dolls;

namespace Yard;

/// <summary>Photographs every hat on each hair that it goes with. Prices, dragging and sizes can be tried beside it.</summary>
public sealed class ScreenshotYard : Scene
{
    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        var lens = Root.Add("Lens", new(0, 2.2f)).Add(new Camera { Size = 2.1f, Background = Color.Clear, Enabled = false });
        var tool = camera.Node.Add(new ScreenshotController(Root.AddDoll(0, new(0, -3.4f), front: true, size: 0.85f), lens));

        var canvas = Root.AddCanvas().Node;
        canvas.AddButton("ui/buttons/round-positive", "ui/symbols/camera", position: new(-160, 200), at: At.BottomRight, name: "Photograph",
            clicked: tool.Editor);
        canvas.AddCounter(staysVisible: true);
        canvas.AddImage("icons/dress", new(-560, 0), new(200), name: "Dragged").Node.Add<TestDollDrag>();
        canvas.AddImage("icons/t-shirt", new(-560, 300), new(200), name: "Scaled").Node.Add<TestScale>();

        var buy = canvas.AddButton("ui/buttons/pill-positive", position: new(560, 0), size: new(290, 148), name: "Buy");
        var price = canvas.Add(new PriceController { priceText = buy.Face!.Node.AddLabel("", size: 60, color: Color.White), aplay = buy });
        price.Satrt();

        var ask = RosterBuilding.AddAskPanel(Root);
        canvas.AddButton("ui/buttons/round-primary", "ui/symbols/back", position: new(-360, 200), at: At.BottomRight, name: "Tell",
            clicked: () => ask.Show("One button"));
        canvas.AddButton("ui/buttons/round-danger", "ui/symbols/delete", position: new(-560, 200), at: At.BottomRight, name: "Ask",
            clicked: () => ask.Show("Two buttons", () => price.ChangePrice(30)));
    }
}
