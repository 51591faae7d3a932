using Game.Reception.Activities.Places;

namespace Game.Reception.Workshops.Rocks;

/// <summary>Stones in the sand on which dolls hop from end to end.</summary>
public sealed class RockJumpActivityTaker : Place
{
    static readonly ParticleEffect puff = new("floor4/sand-puff")
    {
        Burst = 1, Life = 0.45f, SizeOverLife = [0.6f, 1.1f],
        AlphaOverLife = [1, 0]
    };

    public required Node StartJumpPoint { get; init; }
    public required Node EndJumpPoint { get; init; }

    /// <summary>The stones in the order in which dolls hop on them.</summary>
    public required Node[] Path { get; init; }

    /// <summary>Shows a puff of sand where a doll has landed.</summary>
    public static void PlayParticle(Node point) => Particles.Show(puff, point.WorldPosition, order: Halls.FloorDepth.Rug + 20);
}
