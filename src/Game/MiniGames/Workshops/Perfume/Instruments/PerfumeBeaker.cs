namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The small glass into which the essence drips, and out of which its pipette takes it.</summary>
sealed class PerfumeBeaker : Instrument
{
    const float Full = 0.5f;

    public Liquid Essence { get; private set; } = null!;
    public Pipette Pipette { get; private set; } = null!;

    public static PerfumeBeaker AddTo(Node bench)
    {
        var beaker = Put<PerfumeBeaker>(bench, "Beaker", new(1.7f, 2.2f));
        beaker.Pipette = Pipette.AddTo(bench);
        return beaker;
    }

    protected override void Build()
    {
        Art.Put(Node, "beaker-back", order: PerfumeDepth.Back);
        Essence = Liquid.AddTo(Node, Art, "beaker-back", PerfumeDepth.Liquid);
        Essence.Tint = PerfumeEffects.Essence;
        Art.Put(Node, "beaker-front", order: PerfumeDepth.Front);
    }

    public Task AnimateWaterUp(float time) => Essence.RiseTo(Full, time).AsTask();

    /// <summary>Dips the pipette into the beaker, from which it draws all of the essence, and lets it wait beside the beaker.</summary>
    public async Task TakeEssenceWithPipette()
    {
        SetSortingOrder(PerfumeDepth.EssenceBeakerDrag);
        await Pipette.ShowAndDip(Node.PointToWorld(Art.Point("beaker-back", "dip")));
        AudioLauncher.PlaySound(PerfumeSounds.TakeEssence);
        await Task.WhenAll(Pipette.AnimateEssenceTake(), Essence.RiseTo(0, MoveTime).AsTask());
        await Pipette.MoveToCanDragPoint();
    }
}
