/*
 * Grows a little tree through all steps of its game, and checks that they came in the expected
 * order and that the trimmed tree stands in the chosen pot. Play records each switch of the state
 * machine, picks a tree, and lets PlayAlong do the rest. Unless the habit is RubsOn, UseTools
 * first breaks in at four steps to touch the stones, the soil and the bugs. It waits for one step
 * after another, so its stops must stay in the order of the game, and the last PlayAlong carries
 * on from where it ends.
 */
using Game.MiniGames.Garden.Bonsai;
using Game.MiniGames.Garden.Bonsai.Panels;
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.States;
using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Walks.Garden;

/// <summary>One of three little trees, from the first soil to a pot of its own.</summary>
sealed class Bonsai : WalkThrough
{
    /// <summary>
    /// Compared as a whole with the recorded steps, so a step that is missing, repeated or swapped
    /// fails the walk. A change to the steps of the game has to be made here too.
    /// </summary>
    static readonly BonsaiGrowingStates[] order =
    [
        BonsaiGrowingStates.SoilFillUp, BonsaiGrowingStates.SoilDigUp, BonsaiGrowingStates.SeedPlant, BonsaiGrowingStates.Watering,
        BonsaiGrowingStates.SeedGrowing, BonsaiGrowingStates.FertilizeTreatment, BonsaiGrowingStates.SproutGrowingSecondPhase,
        BonsaiGrowingStates.InsecticideTreatment, BonsaiGrowingStates.SproutGrowingThirdPhase, BonsaiGrowingStates.WiringBonsai,
        BonsaiGrowingStates.BonsaiAppear, BonsaiGrowingStates.UnwiringBonsai, BonsaiGrowingStates.BonsaiGrowing,
        BonsaiGrowingStates.ScissorsTrimming, BonsaiGrowingStates.PotShapeChose, BonsaiGrowingStates.PotColorChose,
        BonsaiGrowingStates.Final,
    ];

    public override Scenes Floor => Scenes.ReceptionFloor_4;
    public override CabinetType Entry => CabinetType.BONSAI_GROWING;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var played = new List<BonsaiGrowingStates>();
        var root = World.Scene!.Root;
        var steps = root.GetBelow<BonsaiGrowingStateMachine>()!;
        // Listens before the card is tapped, so that the first step, SoilFillUp, is recorded as
        // well.
        steps.OnSwitched += played.Add;
        var tree = child.Pick(BonsaiData.All);
        child.Tap("Card-" + tree.Name);
        if (child.Habit != Habit.RubsOn) UseTools(child, steps, root);
        child.PlayAlong();

        child.Expect(played.SequenceEqual(order), "the steps came as " + string.Join(", ", played));
        var grown = root.GetBelow<BonsaiAnimator>()!;
        child.Expect(grown.Data == tree && grown.IsAllLeavesTrimmed,
            $"a {grown.Data.Name} has grown, {grown.LeavesTrimmedPercent:P0} of it cut");
        var home = root.Find("Home")!;
        // Chosen gives the index of what was taken from each panel. The colour's index counts
        // within this shape's own colours, so the shape has to be found first.
        var shape = BonsaiPotShapeData.All[child.Chosen["PotShapes"]];
        child.Expect(child.Sees(home).Contains(shape.Picture + "-front"), "it stands in another pot");
        child.Expect(home.AllBelow<Sprite>().Any(part => part.Tint == shape.Colors[child.Chosen["PotColors"]]),
            "the pot has another colour");
    }

    /// <summary>Touches what the tools are for, and not only the tools themselves.</summary>
    static void UseTools(Child child, BonsaiGrowingStateMachine steps, Node root)
    {
        child.PlayAlong(until: () => steps.Current == BonsaiGrowingStates.SoilDigUp);
        BreakStone(child, root.GetBelow<DefaultPotModel>()!);
        child.PlayAlong(until: () => steps.Current == BonsaiGrowingStates.Watering);
        PourOnSoil(child, "WateringCan");
        child.PlayAlong(until: () => steps.Current == BonsaiGrowingStates.FertilizeTreatment);
        PourOnSoil(child, "Fertilizer");
        child.PlayAlong(until: () => steps.Current == BonsaiGrowingStates.InsecticideTreatment);
        var icons = root.GetBelow<InstrumentPanelShowcaseService>()!.Content;
        // The comparison is exact, so the icons must have come to rest by this step. The same node
        // is checked again below, after the bugs, against the second position.
        child.Expect(icons.Position.Y == InstrumentPanelShowcaseService.FirstTimePanelContentMoveY,
            $"the icons stand at {icons.Position.Y} after the seed");
        SprayBugs(child, root.GetBelow<DefaultPotModel>()!);
        child.PlayAlong(until: () => steps.Current == BonsaiGrowingStates.BonsaiAppear);
        child.Expect(icons.Position.Y == InstrumentPanelShowcaseService.SecondTimePanelContentMoveY,
            $"the icons stand at {icons.Position.Y} after the bugs");
    }

    /// <summary>Taps a stone itself, to which the shovel then comes.</summary>
    static void BreakStone(Child child, DefaultPotModel pot)
    {
        var shovel = child.Find("Shovel").Require<BonsaiInstrument>();
        child.Await(() => shovel is { DragNDrop.IsInteractable: true } && shovel.Targets().Any(), "shovel to take");
        // Counted before the tap, because a broken stone leaves the list.
        var stones = pot.Stones.Count;
        child.Tap(pot.Stones[0].Node);
        child.Wait(0.5f);
        child.Expect(pot.Stones.Count < stones, "a tap breaks no stone");
    }

    /// <summary>Holds a finger on the soil, to which the tool then comes.</summary>
    static void PourOnSoil(Child child, string what)
    {
        var tool = child.Find(what);
        child.Await(() => tool.Require<BonsaiInstrument>().DragNDrop.IsInteractable && tool.Get<SprinkleProcessModel>() != null, what);
        child.Do($"a finger on the soil, for {what}");
        // The soil is a place in the world and the finger needs one on the screen. It then stays
        // there for a second without moving, so any pouring comes from the tool's own way to it.
        var soil = Camera.Main!.ToScreen(tool.Scene!.Root.GetBelow<DefaultPotModel>()!.Soil.First());
        child.Host.Press(soil).Run(1).Release(soil);
        // Fails only if the process is there and still stands at 0; a tool whose process is
        // already gone passes, since null doesn't match the pattern.
        child.Expect(tool.Get<SprinkleProcessModel>() is not { Percent.Value: 0 }, $"{what} does not come to the soil");
    }

    /// <summary>Follows each bug with the spray until it has had enough.</summary>
    static void SprayBugs(Child child, DefaultPotModel pot)
    {
        var tool = child.Find("Insecticide");
        // Besides a tool that can be taken, this waits until every bug has grown beyond 0.4 of its
        // scale.
        child.Await(() => tool.Require<BonsaiInstrument>().DragNDrop.IsInteractable && pot.Bugs.All(bug => bug.Node.Scale.X > 0.4f),
            "spray to take");
        child.Do("spraying the bugs");
        child.Host.Press(HeadlessHost.PlaceOf(tool)).Run(0.1f);
        // At most 3600 moves, a minute at 60 frames a second, so bugs that never die can't hang
        // the walk. The check after the loop tells whether it ended for want of bugs or of
        // patience.
        for (var patience = 60 * 60; pot.Bugs.Count > 0 && patience > 0; patience--)
        {
            if (patience % 150 == 0) child.Do($"spraying, {pot.Bugs.Count} are left");
            // The first bug is read anew for each move, since it may walk on, and the next one
            // takes its place once it is gone. Taking off SprayPoint brings the point where the
            // spray comes out over the bug, instead of the tool's own origin.
            child.Host.Move(Camera.Main!.ToScreen(pot.Bugs[0].Node.WorldPosition - InsecticideAnimator.SprayPoint));
        }
        child.Host.Release(Pointer.Position);
        child.Expect(pot.IsAllBugsKilled, "the bugs don't mind");
    }
}
