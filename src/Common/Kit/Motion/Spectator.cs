namespace Common.Kit.Motion;

/// <summary>
/// Somebody in the background who looks on. What has a face is seen whole or not at all, and each spectator sees to that by itself: where
/// the edge of the view would cut it, or the house lie on it, they step aside or leave; while a panel, a card, a button or a
/// <see cref="LargeThing"/> lies over it, they leave. They come back as soon as there has been room for a second, but after the third time
/// only after a long rest, so that nobody glides in and out all the time. Who is hidden altogether, or but for a tail, stays, such as those
/// at the very right behind an open panel. Who sits on something is its child: then both go together.
/// </summary>
public sealed class Spectator : Component
{
    /// <summary>The width of the corner with the house, as a share of the view.</summary>
    const float House = 0.09f;

    /// <summary>The share of the way that is left after a second.</summary>
    const float Remains = 0.00001f;

    /// <summary>Units a second: fast enough to keep up with the view, and slow enough that who leaves is seen to go.</summary>
    const float Fastest = 14;

    /// <summary>The share of a picture's half that is more than shadow and air.</summary>
    const float Body = 0.8f;

    /// <summary>The seconds between two looks at what lies over the face.</summary>
    const float Interval = 0.1f;

    /// <summary>The seconds after which a covered spectator leaves, and those with room after which it comes back.</summary>
    const float Patience = 0.3f, Caution = 1;

    /// <summary>After leaving so many times, a spectator comes back only after so many seconds with room.</summary>
    const int Often = 3;
    const float Rest = 15;

    /// <summary>While the whole face is hidden, so many of the points that are looked at may be seen: they are a tail.</summary>
    const int Tail = 3;

    /// <summary>The size of a doll's face for each unit of her scale, and that of an animal whose art notes where its face is.</summary>
    static readonly Vector2 dollsFace = new(1.4f, 1.2f), animalsFace = new(0.8f, 0.7f);

    Vector2 home;
    float half, length;
    bool isCut, wasCut, isCovered, isAway, isLastLook;
    double looked, changed;
    int times;
    MiniGameController? game;

    /// <summary>Half of the width that must be seen; 0 for that of the node's picture.</summary>
    public float Half { get; init; }

    /// <summary>How far those at the right go. The usual room has a wall there.</summary>
    public float Furthest { get; init; } = 6.4f;

    /// <summary>Whether they leave instead of stepping aside: others or the finished thing may stand there.</summary>
    public bool Leaves { get; init; }

    /// <summary>Whether they hang at the left. Then they are drawn up instead of leaving at the side.</summary>
    public bool Hangs { get; init; }

    /// <summary>
    /// The area of all that is drawn, and that of the face, at the present place. An animal's face is in the middle of its upper half,
    /// unless the art notes another place.
    /// </summary>
    public (Box Whole, Box Face) Area
    {
        get
        {
            if (Node.GetBelow<DollsSkinController>() is { } doll)
            {
                var seen = Box.Around(doll.Face.Center, dollsFace * MathF.Abs(doll.Node.WorldScale.Y));
                return (seen.Join(doll.Doll.WorldBounds), seen);
            }
            var (whole, face) = (Box.Nothing, Box.Nothing);
            foreach (var sprite in Node.AllBelow<Sprite>())
            {
                whole = whole.Join(sprite.WorldBounds);
                if (sprite.Picture is { } picture && ArtPoints.Has(picture.Name, "face"))
                    face = Box.Around(PlaceOf(ArtPoints.One(picture.Name, "face"), sprite), animalsFace * sprite.Node.WorldScale);
            }
            return (whole, face != Box.Nothing ? face : Box.Around(whole.Min + whole.Size * new Vector2(0.5f, 0.7f), whole.Size * 0.4f));
        }
    }

    static Vector2 PlaceOf(Vector2 pixel, Sprite sprite)
    {
        var way = (pixel - (sprite.Pivot ?? sprite.Picture!.Pivot)) / 100;
        return sprite.Node.PointToWorld(new(way.X, -way.Y));
    }

    protected override void OnStart()
    {
        home = Node.WorldPosition;
        var whole = Area.Whole;
        half = Half > 0 ? Half : whole.Width / 2;
        length = whole.Height;
        game = Node.Scene!.Root.GetBelow<MiniGameController>();
    }

    protected override void OnUpdate()
    {
        var view = Camera.Main!.View;
        var place = home;
        if (!Leaves) place.X = home.X < 0 ? AtLeft(view) : AtRight(view);
        Decide(view, place);
        if (Hangs)
        {
            Node.Y += Step(Node.WorldPosition.Y, isAway ? view.Max.Y + length : home.Y);
            if (isAway) return;
        }
        Node.X += Step(Node.WorldPosition.X, isAway ? Outside(view) : place.X);
    }

    void Decide(Box view, Vector2 place)
    {
        var (hadRoom, wasAway) = (!isCut && !isCovered, isAway);
        isCut = HasNoPlaceIn(view);
        if (Time.Now - looked >= Interval) (looked, isCovered) = (Time.Now, IsCoveredAt(place));
        var hasRoom = !isCut && !isCovered;
        if (hasRoom != hadRoom) (changed, isLastLook) = (Time.Now, game is { IsComplete: true });
        if (isCut) isAway = wasCut = true;
        else if (isCovered) isAway |= Time.Now - changed > Patience;
        // the last look at what was made is short, and its view widens: who was out of view isn't called in for it
        else if (Time.Now - changed > (times < Often || isLastLook ? Caution : Rest) && !(wasCut && isLastLook)) isAway = wasCut = false;
        if (isAway && !wasAway) times++;
    }

    /// <summary>Whether something would lie over the face at a place, but leave other parts to be seen.</summary>
    bool IsCoveredAt(Vector2 place)
    {
        var (whole, face) = Area;
        var way = place - Node.WorldPosition;
        var seen = Seen(face, 2, 2);
        return seen < 4 && Seen(Box.Around(whole.Center, whole.Size * Body), 5, 3) > (seen == 0 ? Tail : 0);

        int Seen(Box box, int columns, int rows)
        {
            var count = 0;
            for (var i = 0; i < columns * rows; i++)
            {
                var at = new Vector2(i % columns, i / columns) / new Vector2(columns - 1, rows - 1) - new Vector2(0.5f);
                if (!IsHidden(box.Center + way + box.Size * at)) count++;
            }
            return count;
        }
    }

    bool IsHidden(Vector2 place)
    {
        var screen = Camera.Main!.ToScreen(place);
        return screen.Y < 0 || screen.Y > Screen.Height || LargeThing.IsAt(place)
            || IsSeen(Interface.Touched(screen, IsCurtain));
    }

    /// <summary>Whether there is something to see, be it of a panel behind. Between the cards of a ring there isn't.</summary>
    static bool IsSeen(Node? touched)
    {
        while (touched is { } node && node.Get<Graphic>() is not { Tint.A: > 0 }) touched = node.Parent;
        return touched != null;
    }

    /// <summary>Whether something lies over the whole screen. It dims all that is behind it, or isn't even seen.</summary>
    static bool IsCurtain(Node touched)
    {
        var area = touched.Frame.Area.Transform(touched.ToWorld * Interface.ToScreen(touched));
        return area.Min is { X: <= 0, Y: <= 0 } && area.Max.X >= Screen.Width && area.Max.Y >= Screen.Height;
    }

    static float Step(float from, float to) =>
        Math.Clamp((to - from) * (1 - MathF.Pow(Remains, Time.Delta)), -Fastest * Time.Delta, Fastest * Time.Delta);

    bool HasNoPlaceIn(Box view) =>
        Leaves ? (home.X < 0 ? home.X - view.Min.X : view.Max.X - home.X) < half * Body
        : home.X < 0 ? home.X < view.Min.X : home.X - half > view.Max.X;

    /// <summary>Returns a place so far beyond the edge that no tail looks in while the view widens.</summary>
    float Outside(Box view) =>
        home.X < 0 ? MathF.Min(home.X, view.Min.X - 2 * half) : MathF.Max(home.X, view.Max.X + 2 * half);

    float AtLeft(Box view) => MathF.Max(home.X, view.Min.X + House * view.Width + half);

    float AtRight(Box view) => MathF.Min(view.Max.X - half, Furthest);
}
