using Game.Reception.Activities;

namespace Game.Reception.Workshops.Perfume;

/// <summary>The bulb over an extractor. Each touch fills it with another perfume.</summary>
sealed class PerfumeValveContainer : StationaryActivity
{
    PerfumeColorData? currentColor;

    public required PerfumeLiquid Liquid { get; init; }
    public required PerfumeExtractor Extractor { get; init; }

    protected override void OnStart()
    {
        PickNewColor();
        Liquid.SetColor(currentColor!.Value);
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
        var color = Chance.Pick(Array.FindAll(PerfumeColorData.All, color => color != currentColor));
        currentColor = color;
        Extractor.SetColorData(color);
        Liquid.Recolor(color);
    }
}
