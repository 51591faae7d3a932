namespace Ovra;

/// <summary>What a log line is about. Each channel can be switched on and off.</summary>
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
