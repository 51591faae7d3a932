namespace Game.Reception.Salon;

/// <summary>Gives a ball the price of its cabinet.</summary>
public sealed class MasterBallPriceSetter : Component
{
    protected override void OnCreate() =>
        Node.Require<ResourceBilling>().Price = MasterBallPriceConfig.GetPrice(Node.Require<MasterBallController>().GetCabinetType());
}
