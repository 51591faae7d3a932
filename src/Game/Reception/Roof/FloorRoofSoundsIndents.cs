/*
 * Keeps two of the roof's sounds as shared SoundData objects.
 */
namespace Game.Reception.Roof;

static class FloorRoofSoundsIndents
{
    public static readonly SoundData SelfieSound = new("sfx_camera");
    public static readonly SoundData DrinkSound = new("SFX_drinking_juce");
}
