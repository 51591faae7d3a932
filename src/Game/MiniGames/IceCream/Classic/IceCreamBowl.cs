namespace Game.MiniGames.IceCream.Classic;

/// <summary>The content of the bowl: egg, sugar and milk, their mixture, a taste, and at last firm ice cream that is scooped out.</summary>
sealed class IceCreamBowl(MixingBowl bowl) : Component
{
    const int Scoops = 3;
    const float SinkSeconds = 0.4f, SmallestSize = 0.6f, Sinking = 0.22f, Full = 0.84f;

    static readonly StageArt art = ClassicRecipe.Art;
    static readonly Vector2 mouth = new(0, 2.2f);
    static readonly Color eggAndMilk = Color.Hex("#FFE38F"), mixture = Color.Hex("#FFF3D2");

    Sprite yolk = null!, mass = null!, bits = null!;

    public MixingBowl Mixing => bowl;
    public int Taste { get; private set; }

    /// <summary>How many balls have been scooped out.</summary>
    public int TakenTimes { get; private set; }

    /// <summary>The middle of the bowl's opening, in the world.</summary>
    public Vector2 Mouth => Node.PointToWorld(mouth);

    protected override void OnPlaced()
    {
        if (yolk != null) return;
        yolk = art.Put(Node, "yolk", new(0, 2.02f), MixingBowl.Content + 1);
        mass = art.Put(Node, "mass", mouth, MixingBowl.Content + 2);
        bits = art.Put(Node, "mass-bits-0", mouth, MixingBowl.Content + 2);
        foreach (var part in (Sprite[])[yolk, mass, bits]) part.Node.Active = false;
    }

    public Task AddYolk()
    {
        yolk.Node.Active = true;
        AudioController.PlaySound("classic-egg");
        Particles.Show(KitchenEffects.Drops, Mouth, order: IceCreamDepth.Effects);
        return yolk.Node.ScaleTo(1, 0.5f).From(new Vector2(0.3f)).With(Ease.OutBack).AsTask();
    }

    /// <summary>Lets the big heap of sugar grow, as soon as the first grains have fallen.</summary>
    public async Task AppearSugarBigBunch()
    {
        await Delay.Seconds(0.3f);
        await bowl.PileSugar();
    }

    /// <summary>Pours the milk in: it covers the yolk and scatters the sugar.</summary>
    public async Task AddMilk(Spout milk)
    {
        yolk.FadeTo(0, 1).After(0.4f);
        await Task.WhenAll(Cover(), Scatter());

        async Task Cover()
        {
            await milk.Pour(bowl.Liquid, Full);
            await bowl.Liquid.TintTo(eggAndMilk, 0.5f);
        }

        async Task Scatter()
        {
            await Delay.Seconds(0.8f);
            await bowl.ScatterSugar();
        }
    }

    /// <param name="share">How far egg and milk are mixed, from 0 to 1.</param>
    public void SetEggsAndMilkMixed(float share) => bowl.Liquid.Tint = Color.Lerp(eggAndMilk, mixture, share);

    /// <summary>Puts the bowl into the state after the milk was poured.</summary>
    public void PutMilk()
    {
        yolk.Tint = Color.Clear;
        (bowl.Liquid.Level, bowl.Liquid.Tint) = (Full, eggAndMilk);
        bowl.ScatterSugar().Forget();
    }

    /// <summary>Gives the mixture the taste's colour and its bits.</summary>
    public void SetTaste(int taste)
    {
        Taste = taste;
        bowl.Liquid.TintTo(IceCreamTasteData.GetTasteWithId(taste), 0.5f);
        bowl.Liquid.Splash(Node.WorldPosition.X, 0.6f);
        bits.Picture = Picture.Load(art[$"mass-bits-{taste}"]);
        bits.Node.Active = true;
        bits.Node.Position = mouth - new Vector2(0, 0.22f);
        bits.Node.ScaleTo(new Vector2(0.86f, 0.3f), 0.35f).From(new Vector2(0.3f, 0.1f)).With(Ease.OutBack);
    }

    /// <summary>Turns the mixture into firm ice cream that stands over the rim.</summary>
    public void Freeze()
    {
        bowl.Liquid.Level = 0;
        mass.Tint = IceCreamTasteData.GetTasteWithId(Taste);
        mass.Node.Active = true;
        bits.Node.KillTweens();
        (bits.Node.Position, bits.Node.Scale) = (mouth, Vector2.One);
    }

    /// <summary>Makes the ice cream smaller and lower, as a ball of it is taken.</summary>
    public Task AnimateIceCreamTake()
    {
        TakenTimes = Math.Min(Scoops, TakenTimes + 1);
        var left = 1 - TakenTimes / (float)Scoops;
        var (size, place) = (SmallestSize + (1 - SmallestSize) * left, mouth - new Vector2(0, Sinking * (1 - left)));
        foreach (var part in (Sprite[])[mass, bits])
        {
            part.Node.ScaleTo(size, SinkSeconds).With(Ease.Linear);
            part.Node.MoveLocalTo(place, SinkSeconds).With(Ease.Linear);
        }
        return Delay.Seconds(SinkSeconds);
    }
}
