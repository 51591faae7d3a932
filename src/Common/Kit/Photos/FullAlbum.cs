namespace Common.Kit.Photos;

/// <summary>
/// Shows an album that has no room for the new picture, so that the child decides which one goes. A tapped picture changes places with the
/// one outside the album, as often as the child likes. Only the bin, which shows after the first tap, throws the outer picture away.
/// </summary>
public sealed class FullAlbum : Component
{
    const int Columns = 6, Rows = 5, InFrontOfGame = 690;
    const float Seconds = 0.35f, Pause = 1.4f, OutsideScale = 2;

    static readonly Vector2 cell = new(150, 164), printSize = new(168, 182), outside = new(-515, 0), middle = new(190, 0);

    /// <summary>The pictures in the order of the collection, the newest last.</summary>
    readonly List<Button> prints = [];

    /// <summary>The place where each picture lies, or to which it is on its way.</summary>
    readonly Dictionary<Button, Vector2> places = [];
    Picture[] old = [];
    DefaultHintService hints = null!;
    Node page = null!;
    Button bin = null!;
    Button? leaving;
    bool isOver;

    public required Picture Newest { get; init; }

    /// <summary>Waits until one picture has left the collection. With Escape, it is the newest.</summary>
    /// <param name="newest">The last picture of the collection, which lies outside the album at first.</param>
    /// <returns>Whether the newest picture was kept.</returns>
    public static async Task<bool> MakeRoom(Node root, CollectionType collection, Picture newest)
    {
        var album = root.AddCanvas("Full album", InFrontOfGame).Node.Add(new FullAlbum { Newest = newest });
        album.Node.Add(new ClosesOnBack(album.DiscardNewest));
        album.Open(await Task.Run(() =>
            SpritesRepository.GetPrints(collection, Columns * Rows, side: (int)(printSize.Y * OutsideScale))));
        await Delay.Until(() => album.isOver);
        if (album.leaving is { } thrown) await album.Discard(thrown);
        album.hints.CancelHint();
        var fading = album.Node.Add<FadesAway>().Close();
        var isKept = album.leaving is not { } gone || await album.Remove(collection, gone);
        await fading; // the picture that it shows may be given back now
        album.Node.Destroy();
        return isKept;
    }

    /// <summary>Removes a picture from the collection. Returns whether the newest one is still there.</summary>
    async Task<bool> Remove(CollectionType collection, Button gone)
    {
        var number = prints.IndexOf(gone);
        var isNewest = number == old.Length;
        await SpritesRepository.RemoveAt(collection, isNewest ? ^1 : number, isNewest ? null : old[number]);
        return !isNewest;
    }

    protected override void OnCreate()
    {
        hints = DefaultHintService.Of(Node);
        Node.AddCurtain(Color.Hex("#4B2C6B").WithAlpha(0)).FadeTo(0.5f, Seconds);
        page = Node.AddFrame("Page").Node;
        bin = Node.AddButton("ui/buttons/round-danger", "ui/symbols/delete", position: outside + new Vector2(112, -136),
            size: new(140, 150), name: "Discard", clicked: () => isOver = true);
        bin.Node.Add<SeenFirst>(); // it lies on the outer picture's corner
        bin.Node.Active = false;
        prints.Add(AddPrint("NewPrint", Newest, outside, OutsideScale));
    }

    void Open(Picture[] pictures)
    {
        old = pictures;
        if (isOver = old.Length == 0) return; // nothing can be read now, so nothing can be thrown away
        AudioController.PlaySound("sfx_central_panel_appearance");
        var size = new Vector2(Columns, Rows) * cell + new Vector2(160, 150);
        page.AddImage("ui/panels/dialogue", middle, size, name: "AlbumPage").Node.SiblingIndex = 0;
        prints.InsertRange(0, old.Select((picture, i) => AddPrint($"OldPrint{i}", picture, PlaceOf(i), 1)));
        page.ScaleTo(1, Seconds).From(new(0.8f)).With(Ease.OutBack);
        hints.StartTapHint(prints[0].Node);
        Run(Invite);
    }

    static Vector2 PlaceOf(int number) =>
        middle + new Vector2(number % Columns - (Columns - 1) / 2f, (Rows - 1) / 2f - number / Columns) * cell;

    Button AddPrint(string name, Picture picture, Vector2 place, float scale)
    {
        var print = page.AddButton("ui/panels/slot-normal", position: place, size: printSize, name: name);
        print.Node.Scale = new(scale);
        print.Face!.Node.AddFilling("Picture", -8).Node.Add(new Image(picture) { KeepsShape = true }).TakesTouches = false;
        print.Clicked += () => Take(print);
        places[print] = place;
        return print;
    }

    /// <summary>Lets one picture after the other hop until the child has tapped one.</summary>
    async Task Invite()
    {
        while (leaving == null)
        {
            await Delay.Seconds(Pause);
            if (leaving == null) Chance.Pick(prints[..^1]).Node.PunchScale(0.2f, 0.6f, 3);
        }
    }

    /// <summary>Moves a picture out of the album, and the one that was outside into its place.</summary>
    void Take(Button taken)
    {
        if (isOver || old.Length == 0) return;
        var before = leaving ?? prints[^1];
        if (taken == before) taken.Node.PunchScale(0.1f, 0.4f, 3);
        else
        {
            AudioController.PlaySound("sfx_whoosh");
            (places[before], places[taken]) = (places[taken], places[before]);
            Move(before, 1);
            Move(taken, OutsideScale);
        }
        leaving = taken;
        hints.StartTapHint(bin.Node);
        bin.Node.Active = true;
        bin.Node.ScaleTo(1, Seconds).From(new(0.3f)).With(Ease.OutBack);
    }

    void Move(Button print, float scale)
    {
        print.Node.KillTweens(); // stops the movement that an earlier tap has started
        print.Node.SiblingIndex = print.Node.Parent!.Children.Count - 1;
        print.Node.Frame.MoveTo(places[print], Seconds).With(Ease.InOutSine);
        print.Node.ScaleTo(scale, Seconds).With(Ease.InOutSine);
    }

    void DiscardNewest()
    {
        if (old.Length > 0 && !isOver) (leaving, bin.Node.Active, isOver) = (prints[^1], true, true);
    }

    async Task Discard(Button gone)
    {
        gone.Node.Frame.MoveTo(bin.Node.Frame.Position, Seconds).With(Ease.InBack);
        gone.Node.TurnBy(180, Seconds);
        await gone.Node.ScaleTo(0, Seconds).With(Ease.InQuad).AsTask();
        await bin.Node.PunchScale(0.2f, 0.4f, 4).AsTask();
    }

    protected override void OnDestroy()
    {
        foreach (var picture in old) picture.Dispose();
    }
}
