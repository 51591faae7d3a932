/*
 * Sews one dress from the choice of a pattern to the packed gift, and checks that it reached the
 * collection and that its picture was kept. Play runs the whole course: Sew has the pattern chosen
 * and every piece cut out, Spray covers up to three parts with prints, and then the dress is
 * finished, packed and counted. The order matters, because cutting needs a chosen pattern and
 * spraying needs the parts that Sew waits for.
 */
using Game.MiniGames.Fashion.Clothes;

namespace Walks.Fashion;

/// <summary>A dress: its pattern is chosen, its pieces are cut out, sprayed with prints, photographed and packed as a gift.</summary>
sealed class Clothes : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.CREATE_CLOTH;
    public override int Reward => 20;

    /// <summary>The number of free prints; the later ones cost diamonds.</summary>
    const int FreePrints = 7;

    protected override void Play(Child child)
    {
        var root = World.Scene!.Root;
        var photos = SpritesRepository.GetTextureCount(CollectionType.Dresses);
        var dress = child.Pick(DressData.AllVariants);
        var maneken = Sew(child, dress);
        // The parts with the largest pieces come first, and only three of them are sprayed, each
        // with a print picked for itself.
        foreach (var part in maneken.PaintedParts.OrderByDescending(part => dress.AreaOf(part.Piece)).Take(3))
            Spray(child, part, child.Pick(FreePrints));
        child.Tap("FinishDress");
        child.Await(() => root.Find("FinalDress") is { IsLive: true }, "dress to pack", 60);
        child.Tap("FinalDress"); // it flies into the box
        child.Wait(2);
        child.Tap("PresentBox");
        child.PlayAlong();
        child.Expect(SpritesRepository.GetTextureCount(CollectionType.Dresses) == photos + 1, "the dress has not come into the collection");
        using var kept = SavedPicture.Load("0_DressScreen");
        child.Expect(kept?.Size == new Vector2(1024), "the dress's picture is not kept");
    }

    /// <summary>Makes the dress, until it hangs on the dummy, ready to be painted.</summary>
    internal static ManekenController Sew(Child child, DressData pattern)
    {
        ChoosePattern(child, pattern);
        var root = World.Scene!.Root;
        for (var piece = 0; piece < pattern.Pieces; piece++) CutOut(child, root.GetBelow<CutPathController>()!, piece);
        var maneken = root.GetBelow<CreateClothController>()!.CurrentPaintedDress!;
        child.Await(() => maneken.PaintedParts.All(part => part.CanBePressed), "dress to paint");
        return maneken;
    }

    internal static void ChoosePattern(Child child, DressData pattern)
    {
        // Two patterns share a page, counted from the first page: ID 5 turns 5 / 2 = 2 pages and,
        // being odd, lies on the right, while ID 4 lies on the left of the same page.
        for (var page = 0; page < pattern.ID / 2; page++)
        {
            child.Tap("PageOn");
            child.Wait(1);
        }
        child.Tap(pattern.ID % 2 == 0 ? "LeftPattern" : "RightPattern");
    }

    /// <summary>Takes the scissors to the line, and moves them once around it.</summary>
    static void CutOut(Child child, CutPathController cutting, int piece)
    {
        // The number of pieces already cut must equal this piece's index, so the scissors aren't
        // taken while the piece before is still being counted.
        child.Await(() => cutting.CuttedPartsCounter == piece && cutting.Scissors.IsReady, "scissors");
        const float seconds = 0.1f;
        // Held here so that the last wait asks about this piece, even if CurrentPart has moved on
        // by then.
        var path = cutting.CurrentPart!.Path;
        child.Do($"cutting of piece {piece}");
        var host = child.Host;
        host.Press(HeadlessHost.PlaceOf(cutting.Scissors.Node)).Run(0.1f);
        foreach (var place in child.Row(path.WayAhead(200)))
        {
            var (from, to) = (Pointer.Position, Camera.Main!.ToScreen(place));
            // One move is made per frame, so at 60 frames a second 0.1 s gives 6 moves. Max keeps
            // at least one when frames are long, and as the count is whole, i / frames ends at
            // exactly 1, on the place itself.
            var frames = Math.Max(1, MathF.Round(seconds / host.FrameSeconds));
            for (var i = 1; i <= frames; i++) host.Move(Vector2.Lerp(from, to, i / frames));
            if (path.WayAhead(200).Count < 12) child.Do($"the last snips at piece {piece}");
        }
        host.Release(Pointer.Position);
        child.Await(() => path.IsFinished, "loose piece");
    }

    internal static void Spray(Child child, DressPartController part, int print)
    {
        child.Tap(part.Node);
        child.Tap($"Prints{print}");
        if (child.Habit == Habit.Pulls) child.Tap(part.Node); // the print went to what is in the middle
        child.Rub(part.Node, part.TextureController.Surface.Picture.Size / 100, 3, tool: child.Find("Spray"));
        child.Expect(part.TextureController.Surface.ShareVisible > 0.9f, $"{part.PartType} is not covered with its print");
    }
}
