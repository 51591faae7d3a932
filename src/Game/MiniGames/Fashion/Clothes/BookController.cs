namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The pattern book. It drops in, and shows two dresses at a time; a tap chooses one, and a wipe turns the pages.</summary>
sealed class BookController : Component, IDragStart, IDragEnd
{
    const float Above = 35, DropSeconds = 1, Size = 1.24f;

    Book book = null!;
    ChoiseButton left = null!, right = null!;
    PanelMover[] bookButtons = [];
    DressData? chosen;

    public required Node Canvas { get; init; }
    public required LessonHints Lesson { get; init; }

    /// <summary>The number of the pattern on the left page; the next one is on the right page.</summary>
    public int ClothIndex => book.Spread;

    protected override void OnCreate()
    {
        book = Book.AddTo(Node, new(0, Above), Atelier.Piece, "PatternBook");
        book.Node.Scale = new(Size);
        book.Pages = [.. DressData.AllVariants.Select(dress => Picture.Load(Atelier.Art[dress.Page]))];
        (left, right) = (AddChoice("LeftPattern", book.LeftPicture), AddChoice("RightPattern", book.RightPicture));
        bookButtons = [AddButton("PageBack", "ui/symbols/back", At.Left, 1, ToRight),
            AddButton("PageOn", "ui/symbols/next", At.Right, -1, ToLeft)];
        ShowButtonChoise();
    }

    ChoiseButton AddChoice(string name, Node page)
    {
        var choice = book.Node.Add(name, page.Position);
        choice.Add(new BoxCollider(4.3f, 5.5f) { IsTrigger = true }); // covers the whole page
        return choice.Add(new ChoiseButton(index => chosen ??= DressData.AllVariants[index]));
    }

    PanelMover AddButton(string name, string symbol, Vector2 side, int way, Action clicked) =>
        Canvas.AddButton("ui/buttons/round-primary", symbol, position: new(-way * 120, 0), at: side, name: name, clicked: clicked).Node
            .Add(new PanelMover { ShowPosition = new(way * 110, 0), HidePosition = new(-way * 120, 0) });

    /// <summary>Waits until the child has chosen; the first tap counts.</summary>
    public async Task<DressData> Choose()
    {
        ShowBook(true);
        Lesson.StartTutorial(0, hints => hints.StartTapHint(bookButtons[1].Node));
        await Delay.Until(() => chosen != null);
        Lesson.StopTutorial();
        AudioController.PlaySound("sfx_picture_in_a_book");
        var choice = chosen!.ID % 2 == 0 ? left : right;
        Particles.Show(Effects.Stars, choice.Node.WorldPosition);
        left.Node.Active = right.Node.Active = false;
        await Delay.Seconds(0.35f);
        ShowBook(false);
        await Delay.Seconds(0.5f);
        return chosen;
    }

    void ShowBook(bool show)
    {
        AudioController.PlaySound("sfx_magazine_appearance");
        book.Node.MoveYTo(show ? 0 : Above, DropSeconds).With(show ? Ease.OutElastic : Ease.InQuad);
        foreach (var button in bookButtons)
            if (show) button.ShowPanel();
            else button.HidePanel();
    }

    /// <summary>Turns to the next two patterns.</summary>
    void ToLeft()
    {
        if (chosen != null) return;
        Turn(book.TurnOn);
        Lesson.StartTutorial(1, hints => hints.StartTapHint(left.Node));
    }

    void ToRight() => Turn(book.TurnBack);

    Vector2 IDragStart.DragAxes => Vector2.UnitX;

    bool IDragStart.IgnoresSlips => true;

    void IDragStart.OnDragStart(PointerEvent e) { }

    void IDragEnd.OnDragEnd(PointerEvent e)
    {
        if (e.Position.X < e.Start.X) ToLeft();
        else ToRight();
    }

    void Turn(Func<float, Task<bool>> turn) => Run(async () =>
    {
        if (book.IsTurning || chosen != null) return;
        left.Node.Active = right.Node.Active = false;
        await turn(0.7f);
        ShowButtonChoise();
    });

    /// <summary>Shows the pages' patterns. A page without one can't be pressed.</summary>
    void ShowButtonChoise()
    {
        left.Show(book.Spread);
        right.Show(book.Spread + 1);
    }
}
