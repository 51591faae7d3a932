/*
 * Build makes a canvas with an opener button and a cover that holds the whole panel, then lets one
 * helper fill each part of it. Showing and hiding is done only by switching the cover's Active, so
 * the contents are built once and keep their state between openings. The cloud is separate: it has
 * a canvas in the world and is visible without the panel.
 */
namespace Yard.Corners;

/// <summary>A thought cloud in the world, and a button that opens a panel with everything that the interface can hold.</summary>
static class InterfaceCorner
{
    static readonly string[] fruits = ["strawberry", "banana", "cherries", "grapes", "lemon", "watermelon", "pineapple"];

    public static void Build(Node root)
    {
        var canvas = root.AddCanvas("Interface").Node;
        var opener = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/settings", position: new(-120, -126), at: At.TopRight);
        var cover = canvas.AddCurtain(Color.Hex("#32145899"), "Cover").Node;
        // The panel is a child of the cover, so this one switch hides both until the opener is
        // clicked.
        cover.Active = false;
        var panel = cover.AddImage("ui/panels/dialogue", size: new(1560, 900), name: "Panel").Node;
        opener.Clicked += () =>
        {
            cover.Active = true;
            // The start scale is given each time, because the panel is still at 1 from the last
            // opening. OutBack goes a little beyond 1 before it settles.
            panel.ScaleTo(1, 0.32f).From(new(0.7f)).With(Ease.OutBack);
        };
        panel.AddLabel("Hello!  Привет!", new(0, -130), 72, at: At.Top);
        panel.AddButton("ui/buttons/round-danger", "ui/symbols/close", position: new(-40, -40), at: At.TopRight,
            clicked: () => cover.Active = false);
        BuildControls(panel);
        BuildList(panel);
        BuildDoll(panel);
        BuildCloud(root);
        panel.AddButton("ui/buttons/pill-positive", text: "Дальше", position: new(0, 10), at: At.Bottom,
            clicked: () => cover.Active = false);
    }

    static void BuildControls(Node panel)
    {
        // The middle of the controls' column. The row of three stands at x - 200, x and x + 200,
        // that is -330, -130 and 70, so changing this moves everything together.
        const float x = -130;
        panel.AddLabel("Pick a <color=#FF5299>fruit</color> and a name!\nВыбери <color=#FF5299>фрукт</color> и имя!", new(x, 190), 46,
            box: new(700, 150));
        panel.AddToggle("ui/buttons/round-neutral", "ui/symbols/sound-on", "ui/symbols/sound-off", new(x - 200, -10));
        panel.AddToggle("ui/buttons/round-neutral", "ui/symbols/music-on", "ui/symbols/music-off", new(x, -10), on: false);
        // Stays visible but cannot be pressed, to show that state of a button.
        panel.AddButton("ui/buttons/round-primary", "ui/symbols/play", position: new(x + 200, -10)).Interactable = false;
        panel.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", "ui/win/star", new(x, -170), 600, value: 0.6f);
        panel.AddInput("ui/counters/pill", "Name · Имя", new(x, -290), new(600, 110));
    }

    static void BuildList(Node panel)
    {
        var card = panel.AddImage("ui/panels/card", new(470, -40), new(440, 600), name: "Card").Node;
        // The list is 40 narrower and 44 lower than its card, which leaves the card's edge visible
        // around the scrolled slots.
        var list = card.AddList("Fruits", new(400, 556), new(0, 6), spacing: 16, rims: new(0, 20, 0, 20));
        list.Node.Require<FrameMask>().Radius = 36;
        foreach (var fruit in fruits)
        {
            // Slots go into the list's Content, not the list itself, as that is the part that
            // scrolls. The fruit's name serves as both node name and icon name.
            var slot = list.Content.Node.AddButton("ui/panels/slot-normal", name: fruit, size: new(200, 200));
            slot.Face!.Node.AddImage("icons/" + fruit, size: new(130));
        }
    }

    static void BuildDoll(Node panel)
    {
        // A skeleton is not an interface image, so it gets a stage inside the panel. It starts in
        // the front view, which suits the wave.
        var doll = panel.AddStage("Greeter", new(-590, -330)).Add("Doll").Add(new Skeleton("doll", "front"));
        doll.Node.Scale = new(0.62f);
        doll.Wear("hair", "hair_7");
        doll.Play("wave");
    }

    static void BuildCloud(Node root)
    {
        var cloud = root.AddWorldCanvas("Cloud", new(-6.1f, 0.1f), new(260, 230)).Node;
        // Added from back to front: tail, cloud, then the icon on top.
        cloud.AddImage("ui/panels/cloud-tail-thought", new(-60, -110));
        cloud.AddImage("ui/panels/cloud", size: new(260, 230));
        cloud.AddImage("icons/soft-ice-cream", new(0, 8), new(110));
    }
}
