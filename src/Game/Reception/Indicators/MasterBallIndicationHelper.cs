using Game.Reception.Salon;

namespace Game.Reception.Indicators;

/// <summary>Lies on each master ball, so that indicators know what is still closed.</summary>
public sealed class MasterBallIndicationHelper : Component
{
    static readonly List<MasterBallIndicationHelper> activeInstances = [];

    /// <summary>Raised when the ball's cabinet stands open.</summary>
    public event Action? OnMasterBallOpened;

    /// <summary>The helpers of the balls that are on the floor now.</summary>
    public static IReadOnlyList<MasterBallIndicationHelper> ActiveInstances => activeInstances;

    MasterBallController Ball => field ??= Node.Require<MasterBallController>();

    public CabinetType CabinetType => Ball.GetCabinetType();

    protected override void OnEnable()
    {
        activeInstances.Add(this);
        MasterBallController.open += Open;
    }

    protected override void OnDisable()
    {
        activeInstances.Remove(this);
        MasterBallController.open -= Open;
    }

    void Open(MasterBallController ball)
    {
        if (ball == Ball) OnMasterBallOpened?.Invoke();
    }
}
