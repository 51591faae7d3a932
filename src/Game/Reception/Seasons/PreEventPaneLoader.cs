/*
 * Once the event data is loaded, checks tutorial, play time and calendar in turn, and builds the
 * teaser only if all of them allow it.
 */
namespace Game.Reception.Seasons;

/// <summary>Shows what a feast will bring, two weeks before it and later: once, and again after each half hour of play.</summary>
public sealed class PreEventPaneLoader : EventAssetLoader
{
    const string PREFS_KEY = "PRE_EVENT_PANEL_FIRST_TIME";
    const int _daysBeforeShowing = 14, CanvasOrder = 70;
    const float _timeForShow = 1800;

    protected override IEnumerator OnEventDataLoaded()
    {
        if (MainGameController.Instance?.IsTutorialFinidhed() != true || !IsDue) yield break;
        if (EventsDataProvider.Data!.GetNearestEventData() is not { } next) yield break;
        var left = next.From.Value - WallClock.Now;
        // Days counts whole days: 13 days and 23 hours pass, exactly 14 days don't.
        if (left.Days >= _daysBeforeShowing || !next.Event.HasContent) yield break;
        var panel = Node.Scene!.Root.AddPart("Teaser", node => PreEventPanel.Build(node, next.Event.Pack, left.Days, CanvasOrder));
        yield return Load([panel]);
        // After a failed load the flag and the timer stay untouched, so the panel remains due.
        if (!panel.IsCompletedSuccessfully) yield break;
        Preferences.SetInt(PREFS_KEY, 1);
        InGameTimer.Instance?.ReloadTimer();
    }

    static bool IsDue => Preferences.GetInt(PREFS_KEY) == 0 || InGameTimer.Instance?.CurrentTime > _timeForShow;
}
