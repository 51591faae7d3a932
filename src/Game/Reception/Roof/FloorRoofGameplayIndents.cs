/*
 * Holds the roof's timings and angles: constants for fixed values, and properties that draw a new
 * random number at every read, so a caller that needs the same one twice must keep it.
 */
namespace Game.Reception.Roof;

/// <summary>How long things take on the roof, in seconds, and how far they turn, in degrees.</summary>
static class FloorRoofGameplayIndents
{
    /// <summary>
    /// FoamCannon clamps around their middle, 60, so the minimum must stay below the maximum.
    /// </summary>
    public const float MinFoamCannonAngle = -20, MaxFoamCannonAngle = 140;
    public const float DayNightChangeTime = 3;
    public const float LightOffOnTime = 2;
    public const float LightsLoopBlinkTime = 1;
    public const float WindAnimationDuration = 4;

    public static float GetRandomSearchlightRotationTime => Chance.Range(5f, 8f);
    public static float GetRandomSearchlightRotationStartDelay => Chance.Range(0f, 0.5f);
    public static float GetWindStartDelay => Chance.Range(0f, 1f);
    public static float GetLightSwitchTime => Chance.Range(2f, 3f);
    public static float GetLightColorSwitchDelay => Chance.Range(0f, 0.5f);
    public static float GetAerostatShowHideTime => Chance.Range(2f, 3f);
}
