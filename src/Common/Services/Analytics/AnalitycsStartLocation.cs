/*
 * Follows the loaded scenes and logs an entry with its count, the doll's kind and the place logged
 * before. The second scene of a double place continues the visit.
 */
namespace Common.Services;

/// <summary>Logs the beginning of each visit, except on floors.</summary>
static class AnalitycsStartLocation
{
    static string? previousLocation, activeDoubleSession;

    public static void Prepare() => SceneLoader.OnSceneLoaded += (_, scene) => Enter(scene);

    static void Enter(Scenes scene)
    {
        // Scenes without a place leave activeDoubleSession as it is, so one between two parts of a
        // place doesn't split the visit.
        if (LocationsData.TryGetLocation(scene) is not { } location) return;
        var isSecondScene = LocationsData.IsDouble(scene) && activeDoubleSession == location;
        activeDoubleSession = LocationsData.IsDouble(scene) ? location : null;
        if (isSecondScene || LocationsData.IsFloor(scene)) return;
        AnalyticsManager.Log("c_gp_Start_location", new Dictionary<string, object>
        {
            ["location_name"] = location,
            ["count_start_location"] = AnalyticsBase.IncreaseLocationCount(location),
            ["avatar_name"] = AnalyticsBase.GetAvatarNameBuy(),
            ["previous_location"] = previousLocation ?? "none",
        });
        previousLocation = location;
    }
}
