/*
 * Leads the player to closed balls with one indicator per side, and moves on along that side as
 * its balls are opened. The first Show sorts the balls once through ActiveMasterBallsContainer and
 * builds both sides, so Initialize must have come before it. On each side only the current ball's
 * opening is subscribed to, and GoOn passes that subscription on to the next ball. Apart from
 * showing and hiding, a tap on a master ball makes the indicators ignore touches for a while.
 */
using Game.Reception.Salon;

namespace Game.Reception.Indicators;

/// <summary>Shows on each side of the screen the way to the nearest closed master ball there.</summary>
public sealed class BallsIndication : Component, IInitializer<IndicatorSpawnParams>
{
    /// <summary>The seconds for which the indicators rest while a ball is bought and opened.</summary>
    const float RestSeconds = 8;

    /// <summary>One side of the floor, with the balls in the order in which they are shown.</summary>
    sealed class Side(PositionBind bind, List<MasterBallIndicationHelper> balls, Indicator indicator)
    {
        int at;

        public PositionBind Bind => bind;
        public Indicator Indicator => indicator;
        /// <summary>
        /// Null once the list is used up: with two balls the index runs 0, 1, 2, and at 2 the side
        /// has nothing left to show.
        /// </summary>
        public MasterBallIndicationHelper? Ball => balls.ElementAtOrDefault(at);

        public void GoOn() => at++;
    }

    /// <summary>
    /// Empty until the first Show, then left at 0 and right at 1, an order on which LeftOpened,
    /// RightOpened and OnDestroy rely.
    /// </summary>
    readonly List<Side> sides = [];
    IndicatorSpawnParams _indicatorSpawnParams = null!;
    Routine? rest;
    bool _isHidden = true;

    public static event Action? OnPressedAnyBall;

    /// <summary>Raised with the ball whose indicator was pressed.</summary>
    public event Action<Node>? OnPressed;

    public required Func<Node, Indicator> Template { get; init; }
    public required ActiveMasterBallsContainer _activeMasterBallsContainer { get; init; }

    /// <summary>The indicators that are seen now.</summary>
    public IEnumerable<Indicator> Shown => sides.Select(side => side.Indicator).Where(indicator => indicator.Node.IsLive);

    public void Initialize(IndicatorSpawnParams setUp) => _indicatorSpawnParams = setUp;

    protected override void OnCreate() => MasterBallController.tapOn += MasterBallController_tapOn;

    protected override void OnDestroy()
    {
        MasterBallController.tapOn -= MasterBallController_tapOn;
        foreach (var side in sides) side.Ball?.OnMasterBallOpened -= side == sides[0] ? LeftOpened : RightOpened;
    }

    public void Show()
    {
        if (sides.Count == 0) MakeSides();
        _isHidden = false;
        foreach (var side in sides) TryToInitializeIndicator(side);
    }

    void MakeSides()
    {
        var (left, right) = _activeMasterBallsContainer.GetAllMasterBalls();
        Add(PositionBind.Left, left);
        Add(PositionBind.Right, right);
        sides[0].Ball?.OnMasterBallOpened += LeftOpened;
        sides[1].Ball?.OnMasterBallOpened += RightOpened;
    }

    void Add(PositionBind bind, List<MasterBallIndicationHelper> balls)
    {
        var side = new Side(bind, balls, Template(_indicatorSpawnParams.IndicatorParent));
        side.Indicator.Node.Active = false;
        side.Indicator.OnButtonPressed += () =>
        {
            // Looks the ball up at the time of the press, so this one handler goes on serving the
            // side after GoOn.
            if (side.Ball is not { IsAlive: true } ball) return;
            OnPressedAnyBall?.Invoke();
            OnPressed?.Invoke(ball.Node);
        };
        sides.Add(side);
    }

    void TryToInitializeIndicator(Side side)
    {
        if (side.Ball is not { IsAlive: true } ball) return;
        var shared = _indicatorSpawnParams;
        side.Indicator.Initialize(new(shared.MainCamera, shared.UICamera, ball.Node),
            new(shared.LeftBottomCorner, shared.RightTopCorner), side.Bind);
        // A ball can also be opened while the indicators are hidden; the next one is then set up
        // but stays inactive until Show.
        side.Indicator.Node.Active = !_isHidden;
    }

    public void Hide()
    {
        _isHidden = true;
        foreach (var side in sides) side.Indicator.Node.Active = false;
    }

    void LeftOpened() => GoOn(sides[0], LeftOpened);

    void RightOpened() => GoOn(sides[1], RightOpened);

    void GoOn(Side side, Action opened)
    {
        // Has to come before side.GoOn, after which side.Ball is already the next ball and the
        // opened one would keep its handler.
        side.Ball!.OnMasterBallOpened -= opened;
        side.Indicator.Node.Active = false;
        side.GoOn();
        side.Ball?.OnMasterBallOpened += opened;
        TryToInitializeIndicator(side);
    }

    void MasterBallController_tapOn(MasterBallController ball) => DisableInteractionForSomeTime();

    public void DisableInteractionForSomeTime()
    {
        SetInteractable(false);
        // A second tap starts the rest anew: taps at 0 and 5 seconds give touches back at 13, not
        // at 8.
        rest?.Stop();
        rest = Run(Rest());

        IEnumerator Rest()
        {
            yield return Wait.Seconds(RestSeconds);
            SetInteractable(true);
        }
    }

    void SetInteractable(bool interactable)
    {
        foreach (var side in sides) side.Indicator.SetInteractable(interactable);
    }
}
