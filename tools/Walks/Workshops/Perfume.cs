/*
 * Makes a perfume and works out the reward that its met wishes should bring. Play halts at the
 * Apply button to tap it itself, then goes on until the sparkles appear and compares the bottle
 * with the child's choices. The wishes are counted last, so Reward reads 0 until Play is through.
 */
using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.Instruments;

namespace Walks.Workshops;

/// <summary>A perfume for a customer, out of more petals than are needed. The reward depends on the wishes that it meets.</summary>
sealed class Perfume : WalkThrough
{
    /// <summary>The reward by the number of wishes that were met.</summary>
    static readonly int[] rewards = [0, 8, 15, 22, 30];

    int reward;

    public override Scenes Floor => Scenes.ReceptionFloor_4;
    public override CabinetType Entry => CabinetType.PERFUME_CREATION;
    protected override bool IsAdmired => true;
    public override int Reward => reward;

    protected override void Play(Child child)
    {
        var apply = child.Find("Apply").Require<ApplyButton>();
        child.PlayAlong(until: () => apply.IsShown);
        child.Tap(apply.Node);
        child.PlayAlong(until: () => World.Scene!.Root.Find("Sparkles") != null);
        var bottle = child.Find("PerfumeBottle").Require<PerfumeBottle>();
        var chosen = (child.Chosen["Bottle"], child.Chosen["Color"], child.Chosen["Sticker"]);
        child.Expect((bottle.Shape, bottle.Colour, bottle.Sticker) == chosen, "the bottle isn't what was chosen");
        child.Expect(bottle.IsClosed && bottle.Level > 0.5f, "the bottle isn't full and closed");
        var wishes = World.Scene!.Root.GetBelow<RecipeHandleService>()!;
        var met = new[] { PerfumeItemKind.Bottle, PerfumeItemKind.Color, PerfumeItemKind.Sticker }
            .Count(kind => wishes.WishOf(kind)!.Id == child.Chosen[kind.ToString()]);
        // The flower counts once, however many in the scene are of the wished kind, so met stays
        // between 0 and 4, the range of rewards. With bottle, sticker and flower right, it is 3
        // and the reward 22.
        if (World.Scene.Root.AllBelow<PerfumeFlower>().Any(flower => flower.Kind == wishes.WishOf(PerfumeItemKind.Flower)!.Id)) met++;
        reward = rewards[met];
    }
}
