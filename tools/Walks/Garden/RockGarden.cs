/*
 * Plays the rock garden from choosing sand to the doll's yoga. The guided play is interrupted
 * twice, when the leveler and then the rake can be used, so that Work can rub the sand by hand and
 * the state can be checked before and after. Later one stone is dragged by hand, and the guide
 * finishes the rest. Shown reads the decoration spots for the checks.
 */
using Game.MiniGames.Garden.RockGarden;
using Game.MiniGames.Garden.RockGarden.Decor;
using Game.MiniGames.Garden.RockGarden.Ground;

namespace Walks.Garden;

/// <summary>Coloured sand, levelled and raked, with stones, plants and a carpet for the doll's yoga.</summary>
sealed class RockGarden : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_4;
    public override CabinetType Entry => CabinetType.ROCK_GARDEN;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var sand = child.Find("Sand").Require<Sand>();
        var place = child.Find("Pattern");
        // Work rubs at this node, so it is moved to the middle of the sand before either tool is
        // used.
        place.WorldPosition = Sand.Middle;
        child.PlayAlong(() => child.Find("leveler").Require<DragNDrop2D>().IsInteractable);
        child.Expect(sand.Current == SandByColorData.All[child.Chosen["Colour"]], "the sand has another colour");
        Work(child, place, "leveler", () => sand.SandHills.All(hill => hill.IsSmoothed));
        child.PlayAlong(() => child.Find("rake").Require<DragNDrop2D>().IsInteractable);
        // A pattern that is still null equals no choice and fails here. Progress must be 0, or the
        // raking below would prove nothing.
        child.Expect((int?)sand.SandPattern.PatternType == child.Chosen["Pattern"] && sand.SandPattern.Progress == 0,
            "the pattern is another one, or raked already");
        // Raking ends as soon as progress passes 0.7; the pattern needn't be complete.
        Work(child, place, "rake", () => sand.SandPattern.Progress > 0.7f);

        child.Await(() => Shown("Rock").Length == 3, "stones");
        child.Wait(1);
        child.Drag(child.Find("Rock2"), World.Scene!.Root.AllBelow<GardenObjectTarget>().First(spot => spot.Node.Name == "Rock spot").Node);
        child.Wait(1);
        // The list pattern also demands exactly three filled spots: Rock2 changes the first from 0
        // to 2 and leaves the others at 0.
        child.Expect(Shown("Rock") is [2, 0, 0], $"one stone should differ: {string.Join(' ', Shown("Rock"))}");
        child.PlayAlong();
        foreach (var kind in Enum.GetNames<GardenDecorType>()) // the pulled stone stays until another one is chosen
        {
            var (shown, chosen) = (Shown(kind), child.Chosen[kind]);
            // Without the pulling habit the last spot is compared, because the first may still
            // hold the stone dragged above: with choice 1, a row of 2, 1, 1 passes.
            child.Expect(child.Habit == Habit.Pulls ? shown.Contains(chosen) : shown[^1] == chosen, $"{kind} is not as it was chosen");
        }
        child.Expect(World.Scene!.Root.GetBelow<RockGardenCharacter>()!.IsAtYoga, "no yoga");
    }

    static void Work(Child child, Node sand, string tool, Func<bool> isDone)
    {
        while (!isDone()) child.Rub(sand, new(11, 4.6f), 5, child.Find(tool));
    }

    /// <summary>
    /// Gives the selected number of each filled spot of a kind, in tree order. Negative selections
    /// are left out, so the length tells how many spots are filled.
    /// </summary>
    static int[] Shown(string kind) =>
        [.. World.Scene!.Root.AllBelow<GardenObjectTarget>().Where(spot => spot.Node.Name == kind + " spot")
            .Select(spot => spot.ObjectBySpriteSelector.Selected).Where(shown => shown >= 0)];
}
