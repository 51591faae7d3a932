namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The jug of water.</summary>
sealed class PerfumeGlass : Instrument
{
    const float Angle = 60, PourTime = 2, Full = 0.62f, Left = 0.2f;

    Liquid water = null!;
    Spout spout = null!;

    public static PerfumeGlass AddTo(Node bench)
    {
        var jug = Put<PerfumeGlass>(bench, "Jug", new(2.8f, 2.7f));
        jug.Node.Require<BoxCollider>().Offset += new Vector2(0.3f, 0); // the handle is at the right
        return jug;
    }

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
