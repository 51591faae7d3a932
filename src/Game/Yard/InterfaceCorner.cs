/*
 * Builds a canvas with one button that shows and hides a panel. The panel holds labels and buttons
 * to be looked at: a wrapped text with colours, Cyrillic beside Latin letters, and a button that
 * is switched off. The buttons on the panel get no click action here, so only the round one closes
 * it again.
 */
namespace Game.Yard;

/// <summary>A button at the upper right; it opens a panel with everything that the interface can hold.</summary>
static class InterfaceCorner
{
    public static void Build(Node root)
    {
        var canvas = root.AddCanvas("Interface");
        var panel = canvas.Node.AddImage("ui/panels/dialogue", size: new(900, 700), name: "Panel").Node;
        // Hidden at first; each click on the round button flips this.
        panel.Active = false;
        canvas.Node.AddButton("ui/buttons/round-neutral", symbol: "ui/symbols/settings", position: new(-120, -126), at: At.TopRight, clicked: () => panel.Active = !panel.Active);
        panel.AddLabel("Привет, Hello!", new(0, -100), 72, at: At.Top);
        panel.AddLabel("A <color=#FF5299>rich</color> text that wraps and shrinks. Съешь ещё этих мягких <color=#2FAE4C>французских</color> булок.", size: 46, box: new(760, 200));
        panel.AddButton("ui/buttons/pill-positive", text: "OK", position: new(0, 20), at: At.Bottom);
        panel.AddButton("ui/buttons/pill-positive", text: "Дальше", position: new(-250, -200), size: new(280, 110));
        panel.AddButton("ui/buttons/round-primary", symbol: "ui/symbols/play", position: new(250, -200)).Interactable = false;
    }
}
