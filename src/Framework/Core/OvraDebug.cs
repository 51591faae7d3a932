namespace Ovra;

/// <summary>The channels of the log. Each can be switched on and off.</summary>
public enum OvraDebug
{
    Game = 0,
    ADS = 1,
    Audio = 2,
    Analytics = 3,
    AssetBundles = 4,
    IAB = 5,
    SceneLoader = 6,
    Localization = 7,
}
