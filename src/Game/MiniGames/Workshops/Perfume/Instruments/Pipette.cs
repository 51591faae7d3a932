namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The pipette, which carries the essence into the bottle and lets one shining drop fall. Its node is at its tip.</summary>
sealed class Pipette : Instrument
{
    const float Full = 0.85f;

    static readonly Vector2 overBeaker = new(0, 3.4f), waits = new(-0.1f, 2.9f);

    Liquid essence = null!;
    LiquidDrop drop = null!;
    Vector2 dip;

    public static Pipette AddTo(Node bench)
    {
        var pipette = Put<Pipette>(bench, "Pipette", new(1.1f, 3));
        pipette.Node.Active = false;
        pipette.SetSortingOrder(PerfumeDepth.EssencePipetteDrag);
        return pipette;
    }

    protected override void Build()
    {
        Art.Put(Node, "pipette-back", order: PerfumeDepth.Back);
        essence = Liquid.AddTo(Node, Art, "pipette-back", PerfumeDepth.Liquid);
        essence.Tint = PerfumeEffects.Essence;
        Art.Put(Node, "pipette-front", order: PerfumeDepth.Front);
        var end = Node.Add("Drop");
        end.Add(new Sprite(Art["essence"], PerfumeDepth.Inside) { Pivot = ArtPoints.One(Art["essence"], "top") });
        drop = end.Add(new LiquidDrop { AppearTime = 0.8f, MoveTime = 0.4f });
        end.Add("Shine", new(0, -0.4f)).Add(new Sprite(Art["shine"], PerfumeDepth.Liquid)).Node.TurnBy(-360, 9).With(Ease.Linear).Loop();
    }

    public async Task ShowAndDip(Vector2 into)
    {
        dip = into;
        await Show(into + overBeaker);
        await Node.MoveTo(into, MoveTime).With(Ease.InOutSine);
    }

    public Task AnimateEssenceTake() => essence.RiseTo(Full, MoveTime).AsTask();

    public Task MoveToCanDragPoint() => Node.MoveTo(dip + waits, MoveTime).With(Ease.InOutSine).AsTask();

    /// <param name="mouth">The place from which the drop falls.</param>
    /// <param name="end">The height in the world at which the drop ends.</param>
    public async Task MoveNDropEssenceToPos(Vector2 mouth, float end)
    {
        await Node.MoveTo(mouth, MoveTime).With(Ease.InOutSine);
        essence.RiseTo(0.1f, MoveTime);
        await drop.AppearAndMoveDown(end);
    }
}
