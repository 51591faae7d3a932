/*
 * Keeps the clips of the workshop in one place, so that instruments and steps share one
 * description of each. Those marked IsLooped don't end by themselves.
 */
namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The sounds of the greenhouse. Whoever starts a loop also ends it.</summary>
static class PerfumeSounds
{
    public static readonly SoundData
        PushingPetals = new("perfume-push", IsLooped: true),
        BoilingFlask = new("perfume-boil", IsLooped: true),
        InstrumentAppear = new("perfume-appear"),
        InstrumentMove = new("SFX_whoosh_1", 0.7f),
        DropPiecesIntoFlask = new("perfume-pieces"),
        ExtractEssence = new("perfume-extract"),
        TakeEssence = new("perfume-pipette"),
        TearPetal = new("perfume-petal"),
        PetalLands = new("perfume-petal-lands"),
        Fire = new("perfume-fire"),
        Cap = new("perfume-cap"),
        Sticker = new("perfume-sticker");

    /// <summary>
    /// The jug gives this name to its Spout, so it is plain text and not a SoundData like the
    /// others.
    /// </summary>
    public const string WaterPour = "pour";
}
