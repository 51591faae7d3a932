/*
 * Trims, files and creams the hand, then paints two nails in the painting scene and checks what
 * becomes of their looks. The first look is applied with the answer No and must stay on its own
 * nail; the second is applied with Yes and must spread to the bare ones. The preparation has to
 * end with a tap on a nail, because that leads to the scene in which the painting controller is
 * found. Opening a nail and applying its look are shared by both rounds.
 */
using Game.MiniGames.Salon.Nails.Hand;
using Game.MiniGames.Salon.Nails.Paint;

namespace Walks.Salon;

/// <summary>A manicure, from the jagged nails to two painted ones whose look the doll takes home.</summary>
sealed class Nails : WalkThrough
{
    /// <summary>
    /// Each number is the end of a button's name, after the number of its shelf: Polish 6 is tapped
    /// as Nails0-6.
    /// </summary>
    const int Polish = 6, Sticker = 3, Glitter = 1;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.NAILS;
    protected override bool IsAdmired => true;
    public override int Reward => 20;

    protected override void Play(Child child)
    {
        Prepare(child);
        child.AwaitScene(Scenes.Paint);
        var painting = World.Scene!.Root.GetBelow<PaintSceneController>()!;

        var nail = OpenNail(child, painting);
        child.Tap($"Nails0-{Polish}");
        child.Rub(nail.Paint.Node, new(4, 5.2f), 3);
        // The colour is read at the middle of the nail, and the share below shows that the rest is
        // covered as well.
        child.Expect(nail.Paint.GetColor(nail.Node.WorldPosition) == NailKit.ColourOf(NailKit.Shelf.Polish, Polish),
            "the nail has not the colour of the polish");
        child.Expect(nail.Paint.Surface.ShareVisible > 0.9f, "the nail is not covered");
        child.Tap("Nails4");
        child.Tap($"Nails4-{Sticker}");
        child.Expect(painting.Frames.TargetItem != null, "no sticker has come");
        child.Drag(painting.Frames.TargetItem!.Node, nail.Node);
        // A child that repeats its actions may leave another count of stickers, so the count isn't
        // held against it.
        child.Expect(painting.Frames.CountStickers == 1 || child.Habit == Habit.Repeats, "the sticker is not on the nail");
        Apply(child, "No");

        child.Tap("Nail_2");
        nail = OpenNail(child, painting);
        child.Tap("Nails2");
        child.Tap($"Nails2-{Glitter}");
        child.Rub(nail.Paint.Node, new(3, 4), 2);
        // Kept before the second look is applied, to show that Yes leaves the nail that was
        // painted first alone.
        var first = painting.Painted[0];
        Apply(child, "Yes");
        child.Expect(painting.Painted[0] == first && painting.Painted[1] != first, "the nails don't keep their own looks");
        // Index 0 is the first nail; from index 1 on, each look has to equal that of the second
        // nail.
        child.Expect(painting.Painted.Skip(1).All(look => look == painting.Painted[1]), "not all bare nails have taken the look");
        child.Tap("Finish");
        child.AwaitWinPanel();
        child.Expect(NailPolish.Of(MainGameController.Instance!.currentDollSkin).All(colour => colour != null),
            "the doll goes home with bare nails");
    }

    static void Prepare(Child child)
    {
        var hand = World.Scene!.Root.GetBelow<HandAndNailController>()!;
        foreach (var nail in hand.listNails)
        {
            child.Tap(nail.Node);
            child.Await(() => nail.CuttingFinished, "neat nail");
        }
        if (child.Habit == Habit.RubsOn) child.PlayAlong(until: () => hand.Node.Scene!.Root.Find("arrow") != null);
        else FileAndCream(child, hand);
        // Both ways through the preparation meet here: the arrow has to be live, not just present,
        // before the nail is tapped.
        child.Await(() => hand.Node.Scene!.Root.Find("arrow") is { IsLive: true }, "arrow at the nails");
        child.Tap("Nail_1");
    }

    static void FileAndCream(Child child, HandAndNailController hand)
    {
        foreach (var nail in hand.listNails)
        {
            // The file is awaited anew for each nail, and the next nail waits until this one is
            // polished.
            child.Await(() => hand.Node.Scene!.Root.Find("file") is { IsLive: true }, "nail file");
            child.Rub(nail.Node, new(0.6f), 2.2f, tool: child.Find("file"));
            child.Await(() => nail.PolishFinished, "shining nail");
        }
        child.Drag(child.Find("tube"), child.Find("CremaLine"));
        child.Tap("CremaSplash");
        child.Rub(child.Find("CremaSmudge"), new(7, 5.4f), 4);
    }

    static BigNail OpenNail(Child child, PaintSceneController painting)
    {
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "nail under the magnifier");
        // The wait above has made sure that there is a nail, and that the scene isn't busy with
        // it.
        return painting.CurrentNail!;
    }

    static void Apply(Child child, string answer)
    {
        child.Tap("NailsApply");
        child.Tap(answer);
    }
}
