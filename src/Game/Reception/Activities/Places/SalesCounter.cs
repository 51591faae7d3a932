using Game.Reception.Activities.Fixtures;

namespace Game.Reception.Activities.Places;

/// <summary>The place before a counter, whose seller is glad of every guest.</summary>
sealed class SalesCounter(Seller seller) : Place
{
    public Seller Seller => seller;

    public override void Action(Activity target)
    {
        base.Action(target);
        seller.Greet();
    }
}
