namespace Common.Kit.Books;

/// <summary>One page of the book, with the picture on it.</summary>
sealed class BookPage
{
    const float Lift = 0.09f;

    /// <summary>The part of the page that a picture may fill, in units.</summary>
    static readonly Vector2 window = new(3.8f, 4.85f);

    static readonly Color dusk = Color.Hex("#C9A9C9");

    readonly Node page;
    readonly Sprite paper, picture;

    /// <param name="side">1 for the right page, -1 for the left one.</param>
    public BookPage(StageArt art, Node book, int side, int order)
    {
        page = book.Add(side > 0 ? "Right" : "Left");
        paper = art.Put(page, "page", order: order);
        paper.Node.Scale = new(side, 1);
        Place = page.Add("Picture", art.Point("page", "window") * new Vector2(side, 1));
        picture = Place.Add(new Sprite { SortingOrder = order + 1 });
    }

    /// <summary>The middle of the page's picture.</summary>
    public Node Place { get; }

    public Picture? Picture
    {
        get => picture.Picture;
        set
        {
            picture.Picture = value;
            if (value != null) Place.Scale = new(ScaleFor(value));
        }
    }

    /// <summary>Returns the scale at which a picture fills its place.</summary>
    public static float ScaleFor(Picture picture) => Math.Min(window.X / picture.Size.X, window.Y / picture.Size.Y) * 100;

    /// <param name="share">How flat the page lies: 1 lies flat, 0 stands upright and can't be seen.</param>
    public void Turn(float share)
    {
        page.Active = share > 0;
        page.Scale = new(share, 1 + Lift * (1 - share * share));
        paper.Tint = picture.Tint = Color.Lerp(dusk, Color.White, share);
    }
}
