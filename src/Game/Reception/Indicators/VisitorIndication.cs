namespace Game.Reception.Indicators;

/// <summary>
/// Shows where the visitor of the first floor waits. A press opens the task, or leads to the visitor if it is out of view.
/// </summary>
public sealed class VisitorIndication : Component, IInitializer<IndicatorSpawnParams>
{
    IndicatorSpawnParams _indicatorSpawnParams = null!;
    Indicator? _indicator;

    public event Action? OnShowed, OnHidden, OnPressedIfTargetVisible;

    /// <summary>Raised with the visitor's place, which is to be brought into view.</summary>
    public event Action<Node>? OnPressedIfTargetNotVisible;

    /// <summary>Makes the usual indicator below a node.</summary>
    public required Func<Node, Indicator> Template { get; init; }

    /// <summary>Makes the indicator of visitors who leave again, below a node.</summary>
    public required Func<Node, Indicator> RemoteTemplate { get; init; }

    public required Node _visitorTarget { get; init; }

    public Indicator? Shown => _indicator is { Node.Active: true } ? _indicator : null;

    public void Initialize(IndicatorSpawnParams setUp) => _indicatorSpawnParams = setUp;

    public void Show()
    {
        _indicator ??= Make();
        _indicator.Node.Active = true;
        OnShowed?.Invoke();
    }

    Indicator Make()
    {
        var shared = _indicatorSpawnParams;
        var indicator = (FBRemoteConfig.IsOn(ConfigKey.AB_Client) ? RemoteTemplate : Template)(shared.IndicatorParent);
        indicator.Initialize(new(shared.MainCamera, shared.UICamera, _visitorTarget), new(shared.LeftBottomCorner, shared.RightTopCorner),
            PositionBind.None);
        indicator.OnButtonPressed += Press;
        return indicator;
    }

    public void Hide()
    {
        _indicator?.Node.Active = false;
        OnHidden?.Invoke();
    }

    /// <summary>Does what a press of the indicator does; nothing if there is none.</summary>
    public void Press()
    {
        if (Shown == null) return;
        if (_indicatorSpawnParams.MainCamera.View.Contains(_visitorTarget.WorldPosition)) OnPressedIfTargetVisible?.Invoke();
        else OnPressedIfTargetNotVisible?.Invoke(_visitorTarget);
    }

    protected override void OnDestroy() => _indicator?.OnButtonPressed -= Press;
}
