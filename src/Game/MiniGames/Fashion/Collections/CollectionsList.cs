namespace Game.MiniGames.Fashion.Collections;

/// <summary>
/// The pictures on the ledge. They can be pushed along, in an endless ring; a tap on one brings it to the middle, and there it dances.
/// </summary>
sealed class CollectionsList : Component
{
    const float Step = 560, SideScale = 0.74f;
    const int Boxes = 5;

    /// <summary>How long a finger that drums on the bin may go on, when the question has closed and a picture lies below it.</summary>
    const float DrumSeconds = 0.8f;

    CircularList ring = null!;
    CollectionItem[] items = [];
    double listensAt;

    /// <summary>Another picture has come to the middle, or the pictures are new.</summary>
    public event Action? Changed;

    public required CollectionsListBank Bank { get; init; }

    /// <summary>The number of the picture in the middle.</summary>
    public int Centred => ring.Chosen;

    /// <param name="ledge">The middle of the line on which the pictures stand.</param>
    public static CollectionsList AddTo(Node canvas, CollectionsListBank bank, Vector2 ledge)
    {
        const float height = 1300;
        var frame = canvas.AddFrame("Pictures", ledge, new(2800, height)).Node;
        frame.Add(new Image { Tint = Color.Clear });
        return frame.Add(new CollectionsList { Bank = bank });
    }

    protected override void OnCreate()
    {
        items = [.. Enumerable.Range(0, Boxes).Select(i => CollectionItem.AddTo(Node, i))];
        ring = Node.Add(new CircularList
        {
            Boxes = [.. items.Select(item => item.Node.Frame)], Step = Step, SideScale = SideScale, Fill = Fill,
        });
        ring.Changed += _ =>
        {
            AudioController.PlaySound("sfx_intarface_taps");
            Changed?.Invoke();
        };
        foreach (var item in items)
        {
            item.Tapped += () => Answer(item);
            item.Node.Active = false; // until the first pictures have been read
        }
    }

    void Fill(Frame box, int index) => box.Node.Require<CollectionItem>().UpdateDisplayContent(index, Bank.GetListContent(index));

    void Answer(CollectionItem item)
    {
        if (Time.RealNow < listensAt) return;
        var way = (int)MathF.Round((item.Node.Position.X - Node.Frame.Area.Center.X) / Step);
        if (way != 0)
        {
            ring.ScrollTo(ring.Chosen + way);
            return;
        }
        AudioController.PlaySound(CommonIndents.FunTouchSound);
        new FunTouchItem().Apply(item.Node);
    }

    /// <summary>Shows the bank's contents again. Few pictures need few frames: one, three or five of them.</summary>
    public void Refresh()
    {
        var shown = Bank.DataLenght switch { < 2 => 1, < 4 => 3, _ => Boxes };
        for (var i = 0; i < Boxes; i++) items[i].Node.Active = i < shown;
        ring.Boxes = [.. items.Take(shown).Select(item => item.Node.Frame)];
        ring.SetCount(Bank.GetListLength());
        Changed?.Invoke();
    }

    /// <summary>Shows the others after a picture was deleted. The one before it comes to the middle.</summary>
    public void CloseGap(int deleted)
    {
        if (Centred >= deleted) ring.Place = Math.Max(0, Centred - 1);
        Refresh();
        listensAt = Time.RealNow + DrumSeconds;
    }

    /// <summary>Scrolls to the picture that was made last.</summary>
    public void ShowNewest()
    {
        ring.Place = Math.Max(0, Bank.DataLenght - 1);
        Refresh();
    }

    /// <summary>The frame in the middle.</summary>
    public CollectionItem GetCenteredBox() => items.First(item => item.Node.Active && item.ContentID == Centred);

    public IEnumerable<CollectionItem> Items => items;
}
