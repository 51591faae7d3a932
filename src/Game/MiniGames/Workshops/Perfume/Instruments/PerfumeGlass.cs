namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The jug of water.</summary>
sealed class PerfumeGlass : Instrument
{
    const float Angle = 60, PourTime = 2, Full = 0.62f, Left = 0.2f;

    Liquid water = null!;
    Spout spout = null!;

    /// <summary>The area for the hand reaches as far as the handle, and as far to the other side, so that its middle is the jug's.</summary>
    public static PerfumeGlass AddTo(Node bench) => Put<PerfumeGlass>(bench, "Jug", new(3.3f, 2.7f));

    protected override void Build()
    {
        Art.Put(Node, "jug-back", order: PerfumeDepth.Back);
        water = Liquid.AddTo(Node, Art, "jug-back", PerfumeDepth.Liquid);
        water.Level = Full;
        Art.Put(Node, "jug-front", order: PerfumeDepth.Front);
        spout = Node.Add("Lip", Art.Point("jug-back", "lip")).Add(new Spout { Sound = PerfumeSounds.WaterPour });
    }

    /// <summary>Tips the jug and pours water into the flask.</summary>
    public async Task PourWater(Liquid into)
    {
        await Node.TurnTo(Angle, MoveTime).With(Ease.InOutSine);
        spout.Open(into);
        water.RiseTo(Left, PourTime);
    }

    public async Task StopPourWater()
    {
        spout.Close();
        await Node.TurnTo(0, MoveTime).With(Ease.InOutSine);
    }
}
