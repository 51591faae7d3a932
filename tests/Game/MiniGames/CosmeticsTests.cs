using Game.MiniGames.Workshops.Cosmetics;
using Game.MiniGames.Workshops.Cosmetics.Ingredients;
using Game.MiniGames.Workshops.Cosmetics.Made;
using Game.MiniGames.Workshops.Cosmetics.Steps;
using Walks;
using static Game.MiniGames.Workshops.Cosmetics.CosmeticIngredientType;

namespace Tests.Game.MiniGames;

/// <summary>Tests of the cosmetics workshop. Its walk-through tests how one thing is made, from the floor on.</summary>
public class CosmeticsTests
{
    readonly HeadlessHost host = new();

    /// <param name="seed">A seed with which the child wants to make that thing.</param>
    [Theory, InlineData("lipstick", 13), InlineData("blush", 14), InlineData("cream", 2), InlineData("palette", 3)]
    public void All_four_things_can_be_made(string thing, int seed)
    {
        var walk = WalkThrough.Of("cosmetics");
        var child = walk.Begin(seed);
        var report = walk.RunRound(child);
        Assert.True(report.IsGood, report.ToString());
        Assert.Contains(thing, child.Chosen.Keys);
    }

    /// <summary>Starts the workshop with a given recipe.</summary>
    CosmeticsStage Begin(CosmeticsType type, params CosmeticIngredientType[] recipe)
    {
        host.Start(nameof(Scenes.CosmeticsCreation)).Run(3);
        var stage = host.Scene.Root.GetBelow<CosmeticsStage>()!;
        CosmeticStateFactory.FillStateMachine(new(type, "", recipe), stage);
        stage.Steps.GetCurrentMission().End();
        return stage;
    }

    [Fact]
    public void A_colour_that_is_let_go_on_a_pan_of_the_palette_fills_it()
    {
        var stage = Begin(CosmeticsType.EyeShadow, MineralPowder);
        var palette = (EyeShadowCosmetics)stage.Cosmetics[CosmeticsType.EyeShadow];
        new Child(host, seed: 1).PlayAlong(until: () => palette.Shade != null);
        host.Run(1);
        var colour = HeadlessHost.PlaceOf(stage.DrawColors.SelectButtons[3].Node);
        host.Drag(colour, HeadlessHost.PlaceOf(palette.CellCards[4].Node), 0.4f).Run(0.5f);
        Assert.Equal(palette.CellCards[4], Assert.Single(palette.CellCards, pan => pan.Surface.ShareChanged < 0.01f));
        host.Drag(colour, HeadlessHost.PlaceOf(palette.CellCards[2].Node), 0.4f).Run(0.5f);
        Assert.Equal(2, palette.CellCards.Count(pan => pan.Surface.ShareChanged < 0.01f)); // the same colour once more
    }

    [Fact]
    public void A_recipe_may_want_the_same_ingredient_twice()
    {
        var stage = Begin(CosmeticsType.Lipstick, Honey, EssentialOil, Honey, EssentialOil);
        var child = new Child(host, seed: 1);
        child.PlayAlong();
        var made = (LipstickCosmetics)stage.Cosmetics[CosmeticsType.Lipstick];
        Assert.Equal(EssenceExtractData.All[child.Chosen["extract"]].ColorOfBowlMixture, made.Holds);
        Assert.Equal(0, made.SpriteBlender.Blend); // without glitter, nothing lies over the stick
    }

    /// <summary>The child pulls the jar, the dish or the bottle, in place of the tool that is to be carried.</summary>
    [Theory, InlineData("Honey", "HoneyStick"), InlineData("MineralPowder", "Spoon"), InlineData("EssentialOil", "Pipette")]
    public void Who_takes_a_pack_means_its_tool(string pack, string name)
    {
        var stage = Begin(CosmeticsType.Cream, Enum.Parse<CosmeticIngredientType>(pack));
        var tool = host.Scene.Root.AllBelow<DragToZone>().Single(tool => tool.Node.Name == name);
        new Child(host, seed: 1).PlayAlong(until: () => tool.Node.Get<ComesToFinger>() != null);
        host.Run(0.2f);
        var grip = Camera.Main!.ToScreen(host.Find(pack).WorldPosition + new Vector2(0.4f, 0.5f));
        host.Drag(grip, HeadlessHost.PlaceOf(stage.Bowl.DragZone.Node), 0.6f).Run(0.1f);
        Assert.Null(tool.Node.Get<ComesToFinger>());
    }

    [Fact]
    public void What_was_stirred_or_sprinkled_stays_when_the_child_lets_go()
    {
        var stage = Begin(CosmeticsType.Cream, Honey, Talc);
        var before = stage.Bowl.MixtureColor;
        var stick = host.Scene.Root.AllBelow<HoneyIngredient>().Single().Stick;
        host.RunUntil(() => stick.DragToZone.DragNDrop.IsInteractable && stick.Load.Node.Active, 20, "the honey stick").Run(0.5f);
        host.Drag(HeadlessHost.PlaceOf(stick.Node), HeadlessHost.PlaceOf(stage.Bowl.DragZone.Node));
        host.RunUntil(() => stage.Bowl.MixHint.Parent!.Find("StirZone")!.Require<Collider>().Enabled, 10, "stirring").Run(0.5f);
        var child = new Child(host, seed: 1);
        child.Stir(stage.Bowl.MixHint, seconds: 1.5f);
        host.Run(1);
        var share = stage.Bowl.MixModel.Percent.Value;
        Assert.InRange(share, 0.2f, 0.8f);
        Assert.Equal(Color.Lerp(before, CosmeticsCreationCoreIndents.HoneyMixtureColor, share), stage.Bowl.MixtureColor);

        child.PlayAlong(until: () => stage.Steps.GetCurrentMission() is TalcAddState);
        Assert.Equal(CosmeticsCreationCoreIndents.HoneyMixtureColor, stage.Bowl.MixtureColor);
        var talc = host.Scene.Root.AllBelow<TalcIngredient>().Single();
        host.RunUntil(() => talc.DragToZone.DragNDrop.IsInteractable, 10, "the talc").Run(0.5f);
        var home = talc.Node.WorldPosition;
        for (var times = 0; times < 2; times++)
        {
            Assert.IsType<TalcAddState>(stage.Steps.GetCurrentMission());
            var middle = HeadlessHost.PlaceOf(talc.Node.Find("Graphics")!);
            host.Press(middle);
            host.Move(middle + new Vector2(-60, 20));
            host.Move(HeadlessHost.PlaceOf(stage.Bowl.SprinkleTrigger.Node)).Run(1.1f);
            host.Release(HeadlessHost.PlaceOf(stage.Bowl.SprinkleTrigger.Node)).Run(1);
            if (times == 0) Assert.Equal(home, talc.Node.WorldPosition);
        }
        host.RunUntil(() => stage.Steps.GetCurrentMission() is CosmeticCreationState, 5, "end of the sprinkling");
    }
}
