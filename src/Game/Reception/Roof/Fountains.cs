/*
 * Builds a fountain whose taps lead through the colours of its water, drops and light. A single
 * StateChangeConditionBase ties the parts together: ChangeStateActivity satisfies it, and the
 * StateChanger's elements wait for it. Each element holds a FountainColor, which blends from the
 * present tint to its own colour.
 */
using Game.Reception.Halls;
using Game.Reception.Roof.Lights;

namespace Game.Reception.Roof;

/// <summary>A fountain whose water changes its colour.</summary>
static class Fountains
{
    static readonly ParticleEffect drops = new("effects/drop")
    {
        Rate = 26, Loops = true, StartsFull = true, Life = (0.5f, 0.9f), Source = ParticleSource.Ellipse, Area = new(0.5f, 0.1f),
        Speed = (1.5f, 3),
        Fan = 120, Gravity = new(0, -9), Size = (0.12f, 0.3f), AlphaOverLife = [0.9f, 0.9f, 0],
    };

    /// <summary>The colours of the water: blue, pink, gold, green and violet.</summary>
    static readonly Color[] colors = [Color.Hex("#4FC8F4"), Color.Hex("#FF8CC8"), Color.Hex("#FFD050"), Color.Hex("#6FE3A8"),
        Color.Hex("#B08CFF")];

    public static Node Fountain(this Stretch part, float x, float y)
    {
        var fountain = part.Stand("fountain", x, y);
        var water = part.Part(fountain, "fountain-water", default).Require<Sprite>();
        // Water, drops and light all start with the first colour, so that they agree before any
        // state has blended them.
        water.Tint = colors[0];
        water.Shading = new Bend { WaveHeight = 1.6f, WaveLength = 70, WaveSpeed = 1.4f };
        Sprite[] gleams = [.. Enumerable.Range(1, 3).Select(i => part.Part(fountain, $"fountain-gleam-{i}", default, 2).Require<Sprite>())];
        fountain.Add(new TakesTurns(gleams));
        var splashes = fountain.Add("Drops", new(0, 3.2f)).Add(new Particles(drops, water.SortingOrder + 2) { Tint = colors[0] });
        var light = part.Shine(fountain, 200, colors[0], 1.5f, 0.55f, 3);
        // Shared by all elements and by the activity below; with separate conditions a tap would
        // not reach the states.
        var next = fountain.Add<StateChangeConditionBase>();
        // Makes one state per entry in colors, each on a node of its own, in the order of the
        // array; a further colour needs only a further entry there.
        fountain.Add(new StateChanger([.. colors.Select(color =>
            new StateElement(next, fountain.Add("Colour").Add(new FountainColor(color, water, splashes, light))))]));
        fountain.Add(new BoxCollider(4.4f, 4) { Offset = new(0, 1.8f), IsTrigger = true });
        fountain.Add(new ChangeStateActivity(next));
        return fountain;
    }
}
