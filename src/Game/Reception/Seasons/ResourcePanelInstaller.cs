namespace Game.Reception.Seasons;

/// <summary>During a feast a second counter shows its currency. The latest game's pay in this currency flies into it.</summary>
public sealed class ResourcePanelInstaller : EventAssetLoader
{
    const float DelayBeforeFlight = 0.5f;

    public required Node _canvas { get; init; }

    /// <summary>The counter's distance from the upper left corner of the screen.</summary>
    public required Vector2 Place { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        var feast = EventsDataProvider.GetCurrentEvent();
        var background = $"{feast.Pack}/counter";
        if (feast == Event.None || !Picture.Exists(background)) yield break;
        var panel = _canvas.AddPart("FeastCounter", node =>
        {
            node.Add(Frame.Filling());
            node.AddCounter(feast.Currency, Place, At.TopLeft).Node.Require<Image>().Picture = Picture.Load(background);
        });
        yield return Load([panel]);
        if (panel.IsCompletedSuccessfully && LastReward.TakeFor(feast.Currency) is > 0 and var reward) Run(LetArrive(panel.Result, reward));
    }

    static IEnumerator LetArrive(Node panel, int reward)
    {
        var (counter, view) = (panel.GetBelow<ResourceViewAnimation>()!, panel.GetBelow<ResourceView>()!);
        view.Underway += reward;
        view.ForceUpdateTextCount();
        yield return Wait.Seconds(DelayBeforeFlight);
        view.Underway -= reward;
        counter.Accrue(reward, Screen.Size / 2);
    }
}
