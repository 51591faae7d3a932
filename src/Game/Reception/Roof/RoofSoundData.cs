/*
 * Holds the default sounds that RoofSoundService plays, each replaceable in an initializer. The
 * bubble gun has several, of which the service picks one at random for each shot.
 */
namespace Game.Reception.Roof;

/// <summary>What is heard on the roof.</summary>
public sealed record RoofSoundData
{
    public SoundData AmbientLoopSound { get; init; } = new("roof-air", IsLooped: true);
    public SoundData FountainLoopSound { get; init; } = new("fountain", IsLooped: true);
    public SoundData FoamCannonWorkSound { get; init; } = new("foam", IsLooped: true);
    public SoundData PodiumWorkSound { get; init; } = new("magic");
    public SoundData[] BubbleGunShootSounds { get; init; } = [new("pop-1"), new("pop-2"), new("pop-3"), new("bubbles")];
    public SoundData FountainColorChangeSound { get; init; } = new("magic");
}
