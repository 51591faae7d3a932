namespace Game.MiniGames.Garden.Massage;

/// <summary>
/// Knows how much each use of the chair counts. Each zone counts by itself, for warmth and for massage; all scents count as one.
/// </summary>
sealed class MassageChairProgressService
{
    readonly Dictionary<ChairZoneType, ProgressByParam>
        heatingProgress = ForEachZone(0.12f, 0.06f),
        massageProgress = ForEachZone(0.15f, 0.08f);

    readonly ProgressByParam aromaProgress = new(0.15f, 0.08f);

    static Dictionary<ChairZoneType, ProgressByParam> ForEachZone(float first, float always) =>
        Enum.GetValues<ChairZoneType>().ToDictionary(zone => zone, _ => new ProgressByParam(first, always));

    public float GetValueProgressHeating(ChairZoneType zone) => heatingProgress[zone].GetUseProgress();

    public float GetValueProgressMassage(ChairZoneType zone) => massageProgress[zone].GetUseProgress();

    public float GetValueProgressAroma() => aromaProgress.GetUseProgress();
}
