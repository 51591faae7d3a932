using Game.Reception.Halls;

namespace Game.Reception.Roof.Lights;

/// <summary>Builds the searchlights of the roof.</summary>
static class Searchlights
{
    /// <param name="aim">The middle of the beam's sweep, in degrees to the left.</param>
    public static SearchlightRotate Searchlight(this Stretch part, float x, float y, Color color, float aim)
    {
        var stand = part.Stand("searchlight", x, y);
        var head = part.On(stand, "pivot", "searchlight-head-off");
        var lit = part.Part(head, "searchlight-head-on", default, 1).Require<Sprite>();
        var light = Beam(part, head, "searchlight-beam", color, aim, 28, lit);
        stand.Add(new BoxCollider(1.6f, 2.2f) { Offset = new(0, 1.1f), IsTrigger = true });
        stand.Add(new LampSwitch(() => light.IsOn, light.TurnOn, light.TurnOff));
        return light;
    }

    /// <summary>Adds a small searchlight that hangs in the podium's arch and shines downwards.</summary>
    public static SearchlightRotate Spot(this Stretch part, Node arch, int index, Color color, float aim)
    {
        var spot = part.On(arch, "spots", "podium-spot", 2, index);
        return Beam(part, spot, "podium-beam", color, aim, 7);
    }

    static SearchlightRotate Beam(Stretch part, Node head, string picture, Color color, float aim, float sweep, params Sprite[] more)
    {
        var beam = part.On(head, "beam", picture, 2).Require<Sprite>();
        beam.Tint = color;
        return head.Add(new SearchlightRotate([beam, .. more]) { MinAngle = aim - sweep, MaxAngle = aim + sweep });
    }
}
