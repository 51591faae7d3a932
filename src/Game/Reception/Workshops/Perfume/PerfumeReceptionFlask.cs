using Game.Reception.Activities;
using Game.Reception.Activities.Items;

namespace Game.Reception.Workshops.Perfume;

/// <summary>
/// A flask from the table. Dolls can take it once an extractor has filled it; after they have smelled the perfume, it is empty again.
/// </summary>
public sealed class PerfumeReceptionFlask : ItemActivity
{
    const float FillSeconds = 0.5f;

    PerfumeColorData color;

    public PerfumeReceptionFlask() => ActivityType = ActivityType.PERFUME_EMPTY_FLASK;

    public required WaterInGlassAnimator Level { get; init; }
    public required PerfumeLiquid Liquid { get; init; }

    /// <summary>The flask's own place on the table.</summary>
    public required FlaskPlace Place { get; set; }

    /// <summary>The extractor in which the flask stands; null elsewhere.</summary>
    public PerfumeExtractor? Extractor { get; set; }

    public bool IsFilledAlready => ActivityType == ActivityType.PERFUME_FLASK;

    public override Color? HeldColor => color.PropsColor;

    /// <summary>Fills the flask; one that is full already takes the new colour.</summary>
    public void FillWithLiquid(PerfumeColorData with)
    {
        color = with;
        if (IsFilledAlready)
        {
            Liquid.Recolor(with);
            return;
        }
        ActivityType = ActivityType.PERFUME_FLASK;
        Liquid.SetColor(with);
        Level.AnimateWaterUp(FillSeconds).Forget();
    }

    /// <summary>Lets a doll smell the perfume. From the doll's hand the flask comes back to the table.</summary>
    public override void Action(ActivityTaker? taker)
    {
        Extractor?.RemoveFlask();
        Extractor = null;
        SetHome(Place.Node, Vector2.Zero, Place.SortingOrder);
        base.Action(taker);
    }

    public override void BreakAction(ActivityTaker? taker)
    {
        if (!isStandedOnTaker) return;
        base.BreakAction(taker);
        Level.WaterGoDownImmediate();
        ActivityType = ActivityType.PERFUME_EMPTY_FLASK;
    }
}
