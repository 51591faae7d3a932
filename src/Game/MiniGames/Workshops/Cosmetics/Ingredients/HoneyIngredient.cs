namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A jar of honey with its stick. Over the bowl the honey runs off the stick in a thread.</summary>
sealed class HoneyIngredient() : CosmeticIngredient(CosmeticIngredientType.Honey)
{
    const float RunTime = 1, Out = 1.9f, PickTime = 0.7f;

    static readonly Color honey = Color.Hex("#FFC02E");

    static readonly Vector2 inJar = art.Point("honey-back", "stick");

    Spout thread = null!;
    Node stuck = null!;

    public MixingTool Stick { get; private set; } = null!;

    protected override void Build()
    {
        art.Put(Node, "honey-back");
        stuck = Node.Add("Stuck", inJar);
        KitchenEffects.Art.Put(stuck, "dipper", MixingTool.HoneyOffset, 1);
        art.Put(Node, "honey-front", order: 2);
        Stick = MixingTool.AddHoneyStick(Node.Parent!);
        thread = Stick.Node.Add("Thread").Add(new Spout { Width = 0.13f, Color = honey, Sound = CosmeticsSounds.Honey, Splashes = false });
    }

    public override Tween Show(Vector2 place, float time)
    {
        (stuck.Position, stuck.Active) = (inJar, true);
        return base.Show(place, time);
    }

    /// <summary>Moves the stick out of the jar, with honey on it.</summary>
    public async Task PickHoneyWithStick()
    {
        AudioController.PlaySound("cosmetics-pick-honey");
        await stuck.MoveLocalTo(inJar + new Vector2(0, Out), PickTime).With(Ease.InOutSine);
        stuck.Active = false;
        Stick.Appear(stuck.WorldPosition);
    }

    /// <summary>Holds the stick over the bowl, lets the honey run in, and then puts the stick in.</summary>
    public async Task MoveToStirPosition(BowlCosmetics bowl)
    {
        await Stick.Node.MoveTo(bowl.InMixture(default) + new Vector2(0, 2), 0.5f).With(Ease.InOutSine);
        thread.Open(bowl.Node, CosmeticsDepth.InBowl, () => bowl.InMixture(default).Y);
        await Delay.Seconds(RunTime / 2);
        bowl.Take(honey);
        await Delay.Seconds(RunTime / 2);
        thread.Close();
        await Stick.DipInto(bowl, () => { });
    }
}
