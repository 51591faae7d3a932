/*
 * Builds the foam field and the foam cannon out of pictures, colliders and components on a
 * Stretch. The field covers dolls through its trigger zone, and the cannon sprays particles from
 * its barrel. The two aren't linked: the zone works whether or not the cannon sprays.
 */
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Roof.Foam;

/// <summary>A pool of foam, and the cannon that fills it.</summary>
static class FoamThings
{
    static readonly ParticleEffect foam = new("roof/foam-1", "roof/foam-2", "roof/foam-3")
    {
        Rate = 42, Loops = true, Life = (0.9f, 1.5f), Speed = (8, 12), Direction = 0, Fan = 14, Gravity = new(0, -6), Drag = 0.8f,
        Size = (0.4f, 0.9f), Rotation = (-30, 30), Spin = (-60, 60), SizeOverLife = [0.4f, 1, 1.1f], AlphaOverLife = [1, 1, 0],
        StaysBehind = true,
    };

    public static Node FoamField(this Stretch part, float x, float y)
    {
        var field = part.Put("foam-field", x, y, FloorDepth.Rug);
        // The three lines share one position but get depths from offsets of -60, -10 and 60, so
        // that they can sort differently against what stands in the field.
        for (var i = 0; i < 3; i++)
            part.Put($"foam-line-{i + 1}", x, y, FloorDepth.At(part.At(0, y + new[] { -60, -10, 60 }[i]).Y));
        // In units from the field's node: the box becomes 9.4 wide and 1.96 high, centred at (0,
        // -0.02).
        var zone = (Min: new Vector2(-4.7f, -1), Max: new Vector2(4.7f, 0.96f));
        var inside = field.Add("Foam zone", (zone.Min + zone.Max) / 2);
        inside.Layer = FloorLayers.FoamZone;
        inside.Add(new BoxCollider(zone.Max.X - zone.Min.X, zone.Max.Y - zone.Min.Y) { IsTrigger = true });
        inside.Add(new FoamCharacterParticleActivateZone(inside.Add(new TriggerObserver())));
        return field;
    }

    public static FoamCannon FoamCannon(this Stretch part, float x, float y)
    {
        var cannon = part.Stand("foam-cannon", x, y);
        var barrel = part.On(cannon, "pivot", "foam-cannon-barrel");
        // Turns the distance from pivot to muzzle from pixels into units and flips y: 100 pixels
        // right and 20 up, (100, -20), becomes (1, 0.2).
        var muzzle = (ArtPoints.One("roof/foam-cannon-barrel", "muzzle") - ArtPoints.One("roof/foam-cannon-barrel", "pivot"))
            * new Vector2(0.01f, -0.01f);
        // Hangs below the barrel so that the muzzle turns with it, and waits for FoamCannon to
        // start it.
        var stream = barrel.Add("Muzzle", muzzle)
            .Add(new Particles(foam, cannon.Require<Sprite>().SortingOrder + 3) { StartsByItself = false });
        cannon.Add(new BoxCollider(3, 2.6f) { Offset = new(0.3f, 1.2f), IsTrigger = true });
        return cannon.Add(new FoamCannon(barrel, stream));
    }
}
