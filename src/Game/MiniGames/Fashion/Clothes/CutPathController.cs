namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Lets the child cut the dress out of its cloth, piece by piece. Each piece jumps onto the dummy above the table.</summary>
sealed class CutPathController : Component
{
    const float Zoom = 0.6f, ClothSize = 0.86f, Down = -20, JumpHeight = 2, JumpSeconds = 1;

    /// <summary>The cloth with its holes, and the table below it.</summary>
    Node pieceOfCloth = null!;
    Sprite cloth = null!, table = null!;

    public required CameraMover CameraMover { get; init; }
    public required Node Canvas { get; init; }
    public required LessonHints Lesson { get; init; }

    /// <summary>The room's interface, which takes no touches while the table covers it.</summary>
    public required AlphaGroup Room { get; init; }

    public required TrayController Tray { get; init; }
    public required ScissorsController Scissors { get; init; }

    /// <summary>The number of pieces that hang on the dummy.</summary>
    public int CuttedPartsCounter { get; private set; }

    /// <summary>The piece that is being cut.</summary>
    public CutPartController? CurrentPart { get; private set; }

    protected override void OnCreate()
    {
        Room.Interactable = false;
        table = Atelier.Art.Put(Node, "table", order: Atelier.Table);
        Atelier.Art.Put(Node, "things-0", new(-8.2f, -2.5f), Atelier.Table + 1);
        Atelier.Art.Put(Node, "things-1", new(8, 2.6f), Atelier.Table + 1);
        pieceOfCloth = Node.Add("Cloth", Atelier.WorkPlace with { Y = Down });
    }

    /// <summary>Lets all pieces be cut. Ends when the whole dress hangs on the dummy, and the table is gone.</summary>
    public async Task StartCut(DressData dress, ManekenController maneken)
    {
        cloth = Atelier.Art.Put(pieceOfCloth, "cloth", order: Atelier.Cloth);
        (cloth.Tint, cloth.Node.Scale) = (dress.Cloth, new(ClothSize));
        var parts = DefaultUIService.AddTo(Canvas, [.. Enumerable.Range(0, dress.Pieces)
            .Select(piece => ((Enum)(DressCreationPaintingParts)piece, Atelier.Art[dress.SignOf(piece)]))]);
        parts.ShowRecipePanel(true);
        for (var piece = 0; piece < dress.Pieces; piece++)
        {
            parts.SetIngredientAsCurrentHandled((DressCreationPaintingParts)piece);
            await CutOut(dress, piece);
            parts.SetIngredientAsPassed((DressCreationPaintingParts)piece);
            await SetComplete(dress, piece, maneken);
        }
        parts.ShowRecipePanel(false);
        await FinishCutting(maneken);
    }

    async Task CutOut(DressData dress, int piece)
    {
        var cut = Picture.Load(Atelier.Art[dress.CutOf(piece)]);
        await Delay.Until(() => cut.IsReady); // waits for the pictures, which would otherwise cause a hitch
        CurrentPart = CutPartController.AddTo(pieceOfCloth, dress, piece);
        AudioController.PlaySound("sfx_drag_dress_into_box");
        DownCloth(false);
        Atelier.Slide(Tray, true);
        await CameraMover.SowDetail(Zoom);
        Scissors.EnableFor(CurrentPart, cloth);
        Lesson.StartTutorial(2, hints => hints.StartPathHint(() => [Scissors.Node.WorldPosition, .. CurrentPart.Path.WayAhead(7)], 3));
        await Delay.Until(() => CurrentPart.Path.IsFinished);
        Lesson.StopTutorial();
        Atelier.Slide(Tray, false);
        CameraMover.BackCameraSize();
        await Delay.Seconds(0.5f);
    }

    void DownCloth(bool down) => pieceOfCloth.MoveYTo(down ? Down : 0, 1).With(down ? Ease.InQuad : Ease.OutQuad);

    /// <summary>Lets the piece jump out of its hole onto the dummy, with its twin if it has one.</summary>
    async Task SetComplete(DressData dress, int piece, ManekenController maneken)
    {
        var part = CurrentPart!;
        var loose = part.ComeOff(table);
        Node[] jumping = [loose];
        AudioController.PlaySound("snip");
        await loose.PunchScale(loose.Scale * 0.08f, 0.35f, 3);
        if (dress.HasTwin(piece)) jumping = [loose, await LayTwinBeside(part, loose)];
        CuttedPartsCounter++;
        var swing = CameraMover.Move();
        DownCloth(true);
        for (var i = 0; i < jumping.Length; i++)
        {
            var side = i == 0 ? 1 : -1;
            jumping[i].ScaleTo(new Vector2(side, 1), JumpSeconds);
            jumping[i].JumpTo(maneken.PlaceOf(piece, side), JumpHeight, 1, JumpSeconds);
        }
        await Delay.Seconds(JumpSeconds);
        AudioController.PlaySound("sfx_magic_1");
        maneken.ShowPart(piece);
        foreach (var piece2 in jumping) piece2.Destroy();
        if (CuttedPartsCounter == dress.Pieces) maneken.ShowAllDress();
        await swing;
        part.Node.Destroy();
    }

    static async Task<Node> LayTwinBeside(CutPartController part, Node loose)
    {
        var apart = 0.26f * loose.Scale.X * 10;
        var twin = part.MakeLoose();
        var size = twin.Scale;
        twin.ScaleTo(size * new Vector2(-0.7f, 0.7f), 0.6f).From(default(Vector2)).With(Ease.OutBack);
        twin.MoveBy(new(-apart / 2, 0), 0.6f);
        loose.ScaleTo(size * 0.7f, 0.6f);
        await loose.MoveBy(new(apart / 2, 0), 0.6f);
        return twin;
    }

    /// <summary>Moves the table away, and the dummy down.</summary>
    async Task FinishCutting(ManekenController maneken)
    {
        Node.MoveYTo(Down, 1.2f).With(Ease.InQuad);
        await Delay.Seconds(0.5f);
        await maneken.Fall();
        (Node.Active, Room.Interactable) = (false, true);
    }
}
