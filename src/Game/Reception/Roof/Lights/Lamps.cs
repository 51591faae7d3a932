/*
 * Puts together lamps from a picture, glows and a LightLamp that controls them. Lamp builds a
 * standing lamp that can be tapped, while Shine gives an existing thing a light without a switch.
 * Both pass their back glow to FloorLight, whose Reflection ties the glow on the floor to it.
 * Light sets the size and alpha of a glow and returns its sprite.
 */
using Game.Reception.Halls;

namespace Game.Reception.Roof.Lights;

/// <summary>The lamps of the roof as they stand there, with their light on the things around them.</summary>
static class Lamps
{
    public static readonly Color[] Colors = [Color.Hex("#FFE08A"), Color.Hex("#FF9CCB"), Color.Hex("#9CE8FF"), Color.Hex("#C6A8FF"),
        Color.Hex("#A8F0B0")];

    /// <param name="kind">"lantern", "ball" or "star".</param>
    public static LightLamp Lamp(this Stretch part, string kind, float x, float y, int color)
    {
        var stand = part.Stand($"lamp-{kind}", x, y);
        var glass = part.On(stand, "light", $"lamp-{kind}-glass");
        var back = Light(part.On(stand, "light", "glow-back", -1), 1.1f, 0.9f);
        var front = Light(part.On(stand, "light", "glow-front", 2), 0.9f, 0.85f);
        part.FloorLight(x, y + 6, 0.8f, back);
        var lamp = stand.Add(new LightLamp(new(Colors[color]), glass.Require<Sprite>(), back, front));
        // The box reaches from just below the foot to above the glass: with the glass at 2, height
        // is 2.5 and the box spans -0.1 to 2.6.
        var height = glass.Y + 0.5f;
        stand.Add(new BoxCollider(0.9f, height + 0.2f) { Offset = new(0, height / 2), IsTrigger = true });
        stand.Add(new LampSwitch(() => lamp.IsOn, lamp.TurnOn, lamp.TurnOff));
        // A lantern keeps its one colour, while the other kinds go through all of them, beginning
        // with their own: with five colours, 3 gives 3, 4, 0, 1, 2.
        if (kind == "lantern") stand.Add(new SimpleLight(0.75f));
        else stand.Add(new ColoredAnimator(
            [.. Enumerable.Range(color, Colors.Length).Select(i => new LightColor(Colors[i % Colors.Length]))]));
        return lamp;
    }

    /// <summary>Lights a thing from inside.</summary>
    /// <param name="height">The light's height above the thing's foot, in pixels.</param>
    public static LightLamp Shine(this Stretch part, Node thing, float height, Color color, float scale, float alpha, int order = 1)
    {
        // Pixels count downwards here, so a height above the foot is negative.
        var back = Light(part.Part(thing, "glow-back", new(0, -height), order), scale, alpha);
        var foot = thing.Position;
        // Turns the foot's position back into the part's pixels, 100 to a unit with y flipped: 1.5
        // units right of the part's origin and 0.5 below it gives (150, 60), the last 10 setting
        // the glow a little lower.
        part.FloorLight((foot.X - part.At(0, 0).X) * 100, (part.At(0, 0).Y - foot.Y) * 100 + 10, scale * 1.2f, back);
        var lamp = thing.Add(new LightLamp(new(color), back: back));
        thing.Add(new SimpleLight(0.85f));
        return lamp;
    }

    static void FloorLight(this Stretch part, float x, float y, float scale, Sprite light)
    {
        var glow = part.Put("glow-floor", x, y, FloorDepth.Rug + 5, scale);
        glow.Add(new Reflection(light));
    }

    public static Sprite Light(Node glow, float scale, float alpha)
    {
        glow.Scale = new(scale);
        var sprite = glow.Require<Sprite>();
        // Replaces only the alpha, so the glow keeps the colour it has.
        sprite.Tint = sprite.Tint.WithAlpha(alpha);
        return sprite;
    }
}
