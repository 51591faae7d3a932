namespace Common.Kit.Books;

/// <summary>An open book that stands in the world. Any pictures can lie on its pages, and its leaves turn to both sides.</summary>
public sealed class Book : Component
{
    const float TurnSeconds = 0.7f;

    static readonly StageArt art = new("book");

    BookPage left = null!, right = null!, leftLeaf = null!, rightLeaf = null!;

    /// <summary>
    /// The pictures in the order of the pages; null leaves a page empty. After a change within the list, call <see cref="Show"/>.
    /// </summary>
    public IReadOnlyList<Picture?> Pages { get; set { field = value; Show(); } } = [];

    /// <summary>The number of the left page, always even.</summary>
    public int Spread { get; private set; }

    public bool IsTurning { get; private set; }

    /// <summary>The middle of the open left or right picture, for things that stand on it or fly there.</summary>
    public Node LeftPicture => left.Place;
    public Node RightPicture => right.Place;

    /// <summary>Whether there are further pages to the right, or to the left.</summary>
    public bool HasNext => Spread + 2 < Pages.Count;
    public bool HasPrevious => Spread > 0;

    /// <summary>Adds a book with its middle at the node's origin. It is 10 units wide and 6.6 high.</summary>
    public static Book AddTo(Node parent, Vector2 at = default, int order = 0, string name = "Book")
    {
        var node = parent.Add(name, at);
        art.Put(node, "cover", order: order);
        var book = node.Add(new Book());
        (book.left, book.right) = (new(art, node, -1, order + 1), new(art, node, 1, order + 1));
        (book.leftLeaf, book.rightLeaf) = (new(art, node, -1, order + 3), new(art, node, 1, order + 3));
        book.leftLeaf.Turn(0);
        book.rightLeaf.Turn(0);
        return book;
    }

    /// <summary>Returns the scale in the world at which the picture fills its place in the book.</summary>
    public float ScaleFor(Picture picture) => BookPage.ScaleFor(picture) * Node.WorldScale.X;

    public void Show() => Lay(Spread, Spread + 1);

    void Lay(int leftPage, int rightPage) => (left.Picture, right.Picture) = (At(leftPage), At(rightPage));

    Picture? At(int page) => page >= 0 && page < Pages.Count ? Pages[page] : null;

    /// <summary>Opens the book at a page at once, without turning a leaf.</summary>
    public void OpenAt(int page)
    {
        Spread = Math.Max(0, page / 2 * 2);
        Show();
    }

    /// <summary>Turns to the next pages. Returns false at the last page, and while another leaf turns.</summary>
    public Task<bool> TurnOn(float seconds = TurnSeconds) => HasNext ? Turn(2, seconds) : Refuse();

    public Task<bool> TurnBack(float seconds = TurnSeconds) => HasPrevious ? Turn(-2, seconds) : Refuse();

    /// <summary>Lets the book shake its head, because there are no further pages on that side.</summary>
    Task<bool> Refuse()
    {
        if (!IsTurning)
        {
            AudioController.PlaySound("sfx_button_wrong");
            Node.PunchRotation(1.5f, 0.5f, 6);
        }
        return Task.FromResult(false);
    }

    async Task<bool> Turn(int way, float seconds)
    {
        if (IsTurning) return false;
        IsTurning = true;
        AudioController.PlaySound("sfx_magazine_page");
        var (from, to) = way > 0 ? (rightLeaf, leftLeaf) : (leftLeaf, rightLeaf);
        (from.Picture, to.Picture) = way > 0 ? (At(Spread + 1), At(Spread + 2)) : (At(Spread), At(Spread - 1));
        if (way > 0) Lay(Spread, Spread + 3);
        else Lay(Spread - 2, Spread + 1);
        await Tween.Value(1, 0, seconds / 2, from.Turn).With(Ease.InSine).BoundTo(Node).AsTask();
        await Tween.Value(0, 1, seconds / 2, to.Turn).With(Ease.OutSine).BoundTo(Node).AsTask();
        Spread += way;
        Show();
        to.Turn(0);
        IsTurning = false;
        return true;
    }
}
