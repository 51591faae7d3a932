/*
 * Passes each request for the whole floor on to every searchlight in its list; their sweep goes on
 * regardless.
 */
namespace Game.Reception.Roof.Lights;

/// <summary>All searchlights of a floor.</summary>
public sealed class SearchlightsController(params IReadOnlyList<SearchlightRotate> searchlights) : Component
{
    public void TurnOnAllSearchlights()
    {
        foreach (var light in searchlights) light.TurnOn();
    }

    public void TurnOffAllSearchlights()
    {
        foreach (var light in searchlights) light.TurnOff();
    }
}
