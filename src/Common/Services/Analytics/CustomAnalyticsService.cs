/*
 * Turns the progress of a player into events for AnalyticsManager. Most methods only choose a
 * name, a mark and fields, and end in SendOnce, which keeps a key in the preferences for what it
 * has logged. Purchases go round it and are logged every time. SetFirstApplicationLaunch has to
 * run before the events of downloads, cutscenes and tutorials, since they are dropped unless it
 * has marked the launch or the player.
 */
namespace Common.Services;

public enum AnalyticEvent
{
    Download_start, Download_complete, Cutscene_start, Cutscene_complete, Tutorial_road, Crystal_shoping,
    Minigame_Complete_Step, Minigame_Complete
}

public enum AnalyticParam { Place, Connection, Result, Playtime, Purchase_type, Cost }

/// <summary>
/// The names of the steps become part of the keys that SendOnce stores, so a renamed step would be
/// logged again for players who have already passed it.
/// </summary>
public enum AnalyticTutorialStep
{
    Lock, DailyReward, BuyDoll, CustomDoll, Sofa, StartManicure, Step1, Step2, Step3, Step4, Paint,
    StartFitting, FinishFitting, FinishPhoto
}

public enum AnalyticPurchaseType { custom, game, ball, doll, custom_reception }

/// <summary>
/// Logs how far new players get: their first minutes, the steps of tutorials and mini-games, and what diamonds are spent on. Most events
/// are logged once for each player. They stay on this computer.
/// </summary>
public static class CustomAnalyticsService
{
    const string NewPlayerKey = "newPlayer";

    public static bool IsFirstApplicationLaunch { get; private set; }

    public static bool IsNewPlayer => Preferences.HasKey(NewPlayerKey);

    static int LaunchedTimeSecond => (int)Time.RealNow;

    static string Place => SceneLoader.GetCurrentScene().ToString();

    /// <summary>Called once at each launch.</summary>
    public static void SetFirstApplicationLaunch(bool value)
    {
        // The key stays in the preferences, so the player still counts as new at later launches,
        // when value is false and the download events are silent. It is written before IsNewPlayer
        // is read below; otherwise the timer wouldn't start at the first launch.
        if (value) Preferences.SetInt(NewPlayerKey, 1);
        IsFirstApplicationLaunch = value;
        if (IsNewPlayer) CustomAnalyticsSpendTimer.Start();
    }

    public static void SendStartDownload()
    {
        if (IsFirstApplicationLaunch)
            SendOnce(AnalyticEvent.Download_start, "", (AnalyticParam.Connection, NetworkReachabilityHandler.IsReachable ? 1 : 0));
    }

    public static void SendCompleteDownloadDone() => SendCompleteDownload("Success");

    public static void SendCompleteDownloadFail() => SendCompleteDownload("Fail");

    static void SendCompleteDownload(string result)
    {
        // The mark is empty, so both results share one key: once Fail is logged, a later Success
        // isn't.
        if (IsFirstApplicationLaunch) SendOnce(AnalyticEvent.Download_complete, "", (AnalyticParam.Result, result));
    }

    public static void SendStartCutScene() => SendOfNewPlayer(AnalyticEvent.Cutscene_start);

    public static void SendCompleteCutScene() => SendOfNewPlayer(AnalyticEvent.Cutscene_complete);

    public static void SendCompleteTutorialRoadStep(AnalyticTutorialStep step) =>
        SendOfNewPlayer(AnalyticEvent.Tutorial_road, "_" + step, (AnalyticParam.Place, step.ToString()),
            (AnalyticParam.Playtime, LaunchedTimeSecond));

    /// <summary>Logs a step of the present mini-game, from the game's own list of steps.</summary>
    public static void SendMinigameStepByCurrentScene(Enum step) => SendMinigameStep(SceneLoader.GetCurrentScene(), step);

    /// <summary>
    /// Scene and step are both in the key, so the same step name in two games is logged for each.
    /// The step Paint of Barber would be kept as Minigame_Complete_Step_Barber:Paint.
    /// </summary>
    public static void SendMinigameStep(Scenes scene, Enum step) =>
        SendOnce(AnalyticEvent.Minigame_Complete_Step.ToString(), $"_{scene}:{step}", new() { [scene.ToString()] = step.ToString() });

    public static void SendCurrentMiniGameSceneComplete() => SendMinigameComplete(SceneLoader.GetCurrentScene());

    public static void SendMinigameComplete(Scenes scene) =>
        SendOnce(AnalyticEvent.Minigame_Complete.ToString(), "_" + scene,
            new() { [AnalyticsManager.default_field_name] = scene.ToString() });

    /// <summary>Logs every purchase, not only the first.</summary>
    public static void SendCrystalShopItem(AnalyticPurchaseType type, int cost) =>
        AnalyticsManager.Log(AnalyticEvent.Crystal_shoping.ToString(),
        Fields((AnalyticParam.Place, Place), (AnalyticParam.Purchase_type, type.ToString()), (AnalyticParam.Cost, cost),
            (AnalyticParam.Playtime, LaunchedTimeSecond)));

    internal static void SendTimeSpend(string threshold) => SendOnce(threshold, "", Fields((AnalyticParam.Place, Place)));

    static void SendOfNewPlayer(AnalyticEvent name, string mark = "", params (AnalyticParam, object)[] fields)
    {
        if (IsNewPlayer) SendOnce(name, mark, fields);
    }

    static void SendOnce(AnalyticEvent name, string mark, params (AnalyticParam, object)[] fields) =>
        SendOnce(name.ToString(), mark, Fields(fields));

    static void SendOnce(string name, string mark, Dictionary<string, object> fields)
    {
        // The key is the event's name and the mark, as in Tutorial_road_Sofa. Without a mark, the
        // event is logged a single time, whatever its fields hold.
        if (Preferences.HasKey(name + mark)) return;
        AnalyticsManager.Log(name, fields.Count > 0 ? fields : null);
        Preferences.SetInt(name + mark, 1);
    }

    static Dictionary<string, object> Fields(params (AnalyticParam Name, object Value)[] fields) =>
        fields.ToDictionary(field => field.Name.ToString(), field => field.Value);
}
