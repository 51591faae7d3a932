/*
 * Builds a plate with the tool's icon, both letting touches through, and returns the mover that
 * slides it in and out; the tool's name picks the picture, so "rake" needs "icon-rake".
 */
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>Shows the present tool at the left edge.</summary>
static class InstrumentSign
{
    public static PanelMover AddTo(Node canvas, string tool)
    {
        var plate = canvas.AddImage("ui/progress/step-now", size: new(190), at: At.Left, name: $"Sign {tool}");
        plate.TakesTouches = false;
        var icon = plate.Node.AddImage(Art[$"icon-{tool}"], size: new(118));
        icon.TakesTouches = false;
        return plate.Node.Add(new PanelMover { ShowPosition = new(116, 0), HidePosition = new(-140, 0) });
    }
}
