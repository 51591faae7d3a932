using Game.Reception.Activities;

namespace Game.Reception.Workshops.Perfume;

/// <summary>The bulb over an extractor. Each touch fills it with another perfume.</summary>
public sealed class PerfumeValveContainer : StationaryActivity, IQuickTaps
{
    /// <summary>The colours of the perfume in the bulb.</summary>
    public required PerfumeColorData Color { get; set; }

    public required PerfumeLiquid Liquid { get; init; }
    public required PerfumeExtractor Extractor { get; init; }

    protected override void OnStart()
    {
        Extractor.SetColorData(Color);
        Liquid.SetColor(Color);
    }

    public override void Action(ActivityTaker? taker) => Touch();

    public override void BreakAction(ActivityTaker? taker) => Touch();

    void Touch()
    {
        AudioController.PlaySound("bubbles");
        Node.PunchScale(new Vector2(0.1f, -0.08f), 0.4f);
        PickNewColor();
    }

    void PickNewColor()
    {
        Color = Chance.Pick(Array.FindAll(PerfumeColorData.All, color => color != Color));
        Extractor.SetColorData(Color);
        Liquid.Recolor(Color);
    }
}
