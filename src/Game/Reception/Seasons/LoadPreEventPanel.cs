namespace Game.Reception.Seasons;

/// <summary>In the last month before a feast, a tag says how many days and hours are left.</summary>
public sealed class LoadPreEventPanel : EventAssetLoader
{
    const int _daysBeforeShowing = 30;

    public required Node _canvas { get; init; }

    /// <summary>The tag's distance from the upper left corner of the screen.</summary>
    public required Vector2 Place { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        if (EventsDataProvider.Data!.GetNearestEventData() is not { } next) yield break;
        var (left, picture) = (next.From.Value - WallClock.Now, $"{next.Event.Pack}/ticket");
        if (left.Days >= _daysBeforeShowing || !Picture.Exists(picture)) yield break;
        yield return Load([_canvas.AddPart("UntilFeast", node =>
        {
            node.Add(Frame.Filling());
            var tag = node.AddImage(picture, Place, at: At.TopLeft);
            tag.TakesTouches = false;
            tag.Node.AddLabel(TimeText(left), new(52, 4), 44, box: new(160, 64), name: "Timer");
        })]);
    }

    /// <summary>Days and hours, such as "12 : 5".</summary>
    internal static string TimeText(TimeSpan left) => $"{left.Days} : {left.Hours}";
}
