namespace Game.MiniGames.Seasons.Cookies;

/// <summary>
/// The baking sheet with cookies, of which the child takes one, and then the plate for that one. Its node is at its middle.
/// </summary>
sealed class Tray : Component
{
    const float Width = 11.9f, Height = 3.8f, SheetSize = 0.92f, Pop = 0.35f, BetweenPops = 0.05f, Touch = 2.9f;

    static readonly Vector2 bowPlace = new(2.8f, -2.6f);

    Node sheet = null!;

    /// <summary>The cookie that the child took last. It stays until the next step puts something in its place.</summary>
    Node? taken;

    /// <summary>The colour of the plate.</summary>
    public required Color Color { get; init; }

    public required Color BowColor { get; init; }

    protected override void OnCreate()
    {
        sheet = CookiesScene.Art.Put(Node, "tray", order: CookieDepth.Tray).Node.Add(new LargeThing()).Node;
        sheet.Scale = new(SheetSize);
    }

    /// <summary>Replaces the baking sheet by a plate with lace for the chosen cookie.</summary>
    public void ChangeToPlate()
    {
        taken?.Destroy();
        sheet.MoveLocalTo(new(0, -12), 0.6f).With(Ease.InQuad).OnDone(sheet.Destroy);
        var plate = CookiesScene.Art.Put(Node, "plate", order: CookieDepth.Plate);
        plate.Tint = Color;
        CookiesScene.Art.Put(plate.Node, "lace", order: CookieDepth.Plate + 1);
        plate.Node.ScaleTo(SheetSize, 0.5f).From(new Vector2(0.3f)).With(Ease.OutBack);
        AudioController.PlaySound("cookie-plate");
    }

    /// <summary>Ties a bow to the plate, which makes it a present.</summary>
    public void TieBow()
    {
        var bow = CookiesScene.Art.Put(Node, "bow", bowPlace, CookieDepth.Bow);
        bow.Tint = BowColor;
        bow.Node.Rotation = 14;
        bow.Node.ScaleTo(0.72f, 0.5f).From(default(Vector2)).With(Ease.OutBack);
        AudioController.PlaySound("cookie-plate");
    }

    /// <summary>Lays out some cookies in two rows, and lets the child tap one. That one comes into the middle.</summary>
    /// <param name="put">Puts a cookie with this number on its node.</param>
    /// <returns>The number of the chosen cookie.</returns>
    public async Task<int> Choose(IReadOnlyList<string> names, Action<Node, int> put)
    {
        taken?.Destroy();
        Pointer.SeesAnew();
        var count = names.Count;
        var above = (count + 1) / 2;
        var size = above > 3 ? 0.44f : 0.54f;
        var chosen = new TaskCompletionSource<int>(TaskCreationOptions.RunContinuationsAsynchronously);
        var cookies = Enumerable.Range(0, count).Select(number =>
        {
            var (column, columns, row) = number < above ? (number, above, 0.5f) : (number - above, count - above, -0.5f);
            var place = new Vector2((column - (columns - 1) / 2f) * Width / above, row * Height);
            var cookie = Node.Add(names[number], place);
            put(cookie, number);
            cookie.Scale = default;
            cookie.ScaleTo(size, Pop).After(number * BetweenPops).With(Ease.OutBack)
                .OnStart(() => AudioController.PlaySound("cookie-pop"));
            cookie.Add(new CircleCollider(Touch));
            cookie.Add<PointerEventsObserver>().OnPointerEvent += (kind, _) =>
            {
                if (kind == PointerEventKind.Click) chosen.TrySetResult(number);
            };
            return cookie;
        }).ToArray();
        await Delay.Seconds(count * BetweenPops + Pop);
        var hints = DefaultHintService.Of(Node);
        hints.StartTapHint(Chance.Pick(cookies));
        taken = cookies[await chosen.Task];
        hints.CancelHint();
        AudioController.PlaySound("cookie-take");
        foreach (var cookie in cookies.Where(cookie => cookie != taken))
            cookie.ScaleTo(0, Pop * 0.7f).With(Ease.InBack).OnDone(cookie.Destroy);
        taken.ScaleTo(Cookie.Size, Pop * 1.5f).With(Ease.InOutSine);
        await taken.MoveLocalTo(default, Pop * 1.5f).With(Ease.InOutSine);
        return Array.IndexOf(cookies, taken);
    }
}
