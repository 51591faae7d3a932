using Game.Kit;
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What only the salon has, and how it answers to a touch.</summary>
static class SalonThings
{
    static readonly ParticleEffect breeze = Effects.Petals with
    {
        Rate = 0,
        Burst = 16,
        Loops = false,
        StartsFull = false,
        Seconds = 0.3f,
        Area = new(2, 2),
        Life = (1.6f, 2.8f),
        Speed = (0.8f, 2),
        Fan = 70,
        Gravity = new(0, -0.5f),
        AlphaOverLife = [0, 1, 1, 0],
    };

    public static readonly IReadOnlyDictionary<string, Action<Piece>> All = new Dictionary<string, Action<Piece>>
    {
        ["room/floor-lamp"] = piece => piece.Touchable().Add(new Fixture
        {
            Shown = [Stretch.Glow(piece.Node, piece.Point("light"), new(0.75f, 0.6f))], StartsOn = true,
        }),
        ["room/window"] = Furnishings.Answers("whoosh", breeze),
        ["room/coffee-counter"] = Furnishings.Answers("steam", Effects.Steam with { Loops = false, StartsFull = false, Seconds = 1.2f, Rate = 14 }),
        ["floor1/barber-pole"] = TurningPole,
        ["floor1/barber-mirror"] = Furnishings.Answers("sparkle", Effects.Stars),
        ["floor1/fitting-mirror"] = Furnishings.Answers("sparkle", Effects.Stars),
        ["floor1/nails-shelf"] = Furnishings.Answers("glass", Effects.Stars),
        ["floor1/create-cloth-shelf"] = Furnishings.Answers("cloth", Effects.Stars),
        ["floor1/create-accessory-table"] = Furnishings.Answers("sparkle", Effects.Stars),
        ["floor1/reception-desk"] = Furnishings.Answers("tap", Effects.Hearts),
    };

    /// <summary>A touch sets the stripes running.</summary>
    static void TurningPole(Piece piece)
    {
        var stripes = piece.Node.Parent!.AllBelow<Rolls>().MinBy(rolls => Vector2.Distance(rolls.Node.WorldPosition, piece.Node.WorldPosition));
        Furnishings.Answer(piece, "whoosh").Switched += _ => stripes?.Push();
    }
}
