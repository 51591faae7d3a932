using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>Sells a master's ball to the player who taps it, if it is its turn.</summary>
public sealed class BuyingMasterBall : Component
{
    const float PriceLeavesAfter = 1;

    Tween? refusal;

    public required MasterBallController Ball { get; init; }
    public required ResourceBilling Billing { get; init; }
    public required Node PricePanel { get; init; }

    protected override void OnEnable() => Ball.OnTap += Buy;

    protected override void OnDisable() => Ball.OnTap -= Buy;

    void Buy()
    {
        if (ScriptsController.Instance?.cabinetsActivationController?.IsCanOpenBall(Ball) != true || !Billing.Sells)
        {
            Refuse();
            return;
        }
        Ball.OnTap -= Buy;
        PricePanel.GetBelow<PriceTag>()!.Enabled = false; // what was paid stays golden, even if no diamond is left
        Billing.Buy();
        Ball.TapOnBall();
        Run(Pay());
    }

    IEnumerator Pay()
    {
        yield return null;
        ResourceViewInteractive.Consume(Billing.Price, Billing.ResourceType, PricePanel.WorldPosition);
        yield return Wait.Seconds(PriceLeavesAfter);
        PricePanel.Active = false;
    }

    /// <summary>Shakes the ball when there aren't enough diamonds yet, or when another ball comes first.</summary>
    void Refuse()
    {
        AudioController.PlaySound("sfx_button_wrong");
        if (refusal is { IsOver: false }) return;
        refusal = Ball.Node.PunchPosition(new(0.16f, 0), 0.4f, 12);
        PricePanel.PunchScale(PricePanel.Scale * 0.25f, 0.5f, 4);
    }
}
