/*
 * Finds the egg's card in the workshop, chooses a stand and an egg, paints it with two pens and a
 * pattern, and checks that the same painted egg is still there after the win. Colours are read at
 * one point, through which both pen strokes pass, so each check shows the pen used last. The share
 * painted is noted before the step is completed and must not change afterwards.
 */
namespace Walks.Seasons;

/// <summary>An Easter egg: its card is among those of the accessory workshop.</summary>
sealed class EggPainting : WalkThrough
{
    const int FirstPattern = 10;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.CREATE_ACCESSORY;
    protected override bool IsAdmired => true;
    public override Scenes Scene => Scenes.EventScene;
    public override DateTime? Day => new(2028, 4, 14, 12, 0, 0);
    public override int Reward => 20;
    public override ResourceType Currency => ResourceType.Eggs;

    protected override void NoteChoice() => PickedDish.Forget();

    protected override void Enter(Child child)
    {
        base.Enter(child);
        child.AwaitScene(Scenes.AccessorySelectType);
        child.Wait(1);
        var root = World.Scene!.Root;
        var bank = root.GetBelow<AccessoriesListBank>()!;
        // The card is found by its type, not by a fixed place; without such a card, First throws.
        var eggs = Enumerable.Range(0, bank.GetListLength()).First(card => bank.GetListContent(card).AccessoryType == AccessoryType.Eggs);
        child.Choose(root.GetBelow<CardList>()!, eggs);
    }

    protected override void Play(Child child)
    {
        var (stand, kind) = (child.Pick(6), child.Pick(6));
        child.Tap($"stand{stand}");
        Complete(child);
        child.Tap($"egg{kind}");
        Complete(child);
        var egg = child.Find($"Egg{kind}");
        var paint = egg.GetBelow<Drawable>()!.Surface;
        child.Expect(child.Sees(child.Find("Stand")).Contains($"stand-{stand}"), "it is another stand");
        child.Expect(paint.ShareVisible == 0, "the egg is painted already");

        child.Wait(2);
        var surface = egg.GetBelow<Drawable>()!.Node;
        // The middle of the collider is the origin for the strokes and for the point at which the
        // colour is read.
        var middle = egg.GetBelow<Collider>()!.Bounds.Center;
        Stroke(child, middle, 0.8f);
        child.Expect(IsPainted("#F4558E"), "the first pen doesn't paint");
        child.Tap("pen6");
        child.Do("a stroke that begins beside the egg");
        // Goes from 3 left of the middle to 2 right of it at the height of the first stroke, so it
        // has to paint over that one.
        child.Host.Drag(Camera.Main!.ToScreen(middle + new Vector2(-3, 0.8f)), Camera.Main!.ToScreen(middle + new Vector2(2, 0.8f)));
        child.Expect(IsPainted("#3F9BF5"), "the blue pen doesn't paint");
        child.Tap($"pattern{FirstPattern + child.Pick(8)}");
        // Five strokes, from 0.4 down to -1.2, below the height at which the pens were tested.
        for (var y = 0.4f; y > -1.6f; y -= 0.4f) Stroke(child, middle, y);
        var covered = paint.ShareVisible;
        child.Expect(covered > 0.4f, $"only {covered:P0} of the egg are painted");
        Complete(child);
        child.AwaitWinPanel();
        child.Expect(surface.IsLive && paint.ShareVisible == covered, "another egg lies in the basket");

        // The surface takes places in its own space, so the point in the world is converted first;
        // the colour has to match exactly.
        bool IsPainted(string color) => paint.ColorAt(surface.FromWorld(middle + new Vector2(0, 0.8f))) == Color.Hex(color);
    }

    static void Complete(Child child)
    {
        child.Await(() => World.Scene!.Root.GetBelow<CompleteStepButton>()!.IsShown, "button that ends the step");
        child.Tap("Complete");
    }

    static void Stroke(Child child, Vector2 middle, float y) => child.Stroke(middle + new Vector2(0, y), 2.6f);
}
