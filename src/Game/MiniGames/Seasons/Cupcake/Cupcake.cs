namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>The cupcake with all its layers. Its node is at its foot.</summary>
sealed class Cupcake : Component
{
    public const int Choices = 6;

    const float Size = 0.93f, Drop = 8;

    static readonly StageArt art = CupcakeScene.Art;
    static readonly Vector2 creamPlace = art.Point("shadow", "cream");

    readonly Dictionary<Items, int> chosen = [];
    readonly Dictionary<Items, Node> layers = [];
    readonly string look;

    /// <param name="feast">The feast, each of which has its own things.</param>
    /// <param name="napkin">The mat on which the cupcake stands.</param>
    public Cupcake(Event feast, Node napkin)
    {
        look = feast switch { Event.Easter => "easter", Event.Halloween => "halloween", _ => "winter" };
        Cakes = feast == Event.Easter ? 1 : 6;
        layers[Items.Napkin] = napkin;
    }

    /// <summary>The number of cakes to choose from.</summary>
    public int Cakes { get; }

    public IReadOnlyList<string> Cards => [.. Enumerable.Range(0, Cakes).Select(id => art[$"{look}-cake-{id}-card"])];

    /// <summary>The pictures that come on stage after the cake is chosen, and are loaded ahead.</summary>
    public IEnumerable<string> Later =>
    [
        art["bag"], art["eye"], art["pupil"], .. Enumerable.Range(0, Cakes).Select(id => art[$"{look}-cake-{id}"]),
        .. Enumerable.Range(0, Choices).Select(id => NameOf(Items.Decoration, id))
            .SelectMany(name => Enumerable.Range(0, KindsOf(name)).Select(kind => art[$"{name}-{kind}"])),
    ];

    /// <summary>The number of the thing on a layer; null if there is none.</summary>
    public int? this[Items layer] => chosen.TryGetValue(layer, out var id) ? id : null;

    /// <summary>The tip of the cream, in the world.</summary>
    public Vector2 Top => Node.PointToWorld(art.Point($"{look}-cream-0", "top"));

    /// <summary>The area of the finished cupcake in the world, with some space around it.</summary>
    public Box Area => new(Node.WorldPosition - new Vector2(3.9f, 0.75f), Node.WorldPosition + new Vector2(3.9f, 9));

    /// <summary>Returns the picture of a thing on its button.</summary>
    public string ButtonOf(Items layer, int id) => art[NameOf(layer, id) + (layer == Items.Decoration ? "-button" : "")];

    string NameOf(Items layer, int id) => $"{look}-{layer.ToString().ToLowerInvariant()}-{id}";

    /// <summary>Returns how many different things a decoration has.</summary>
    static int KindsOf(string decoration) => (int)art.Number(decoration + "-0", "kinds");

    protected override void OnCreate() => Node.Scale = new(Size);

    /// <summary>Lets the bare cake fall onto the table.</summary>
    public async Task Init(int cake)
    {
        art.Put(Node, "shadow", order: CupcakeDepth.Shadow).FadeTo(1, 0.4f).From(0);
        var body = Node.Add("Cake");
        var name = $"{look}-cake-{cake}";
        art.Put(body, name, order: CupcakeDepth.Cake).Node.Add(new LargeThing());
        body.Add(new Eyes { Places = art.Points(name, "eyes"), Size = art.Number(name, "eye") });
        AudioController.PlaySound("cupcake-lands");
        body.Position = new(0, Drop);
        await body.MoveLocalTo(default, 0.45f).With(Ease.InQuad);
        Squash(0.1f);
        Particles.Show(Effects.Puff, Node.WorldPosition);
    }

    /// <summary>Puts something on a layer, in place of what was there.</summary>
    public void SetItem(Items layer, int id)
    {
        if (this[layer] == id || layer == Items.Napkin) return;
        chosen[layer] = id;
        if (layers.Remove(layer, out var last)) last.Destroy();
        var thing = layers[layer] = Node.Add(layer.ToString());
        switch (layer)
        {
            case Items.Mold: PutMold(thing, id); break;
            case Items.Cream: PipeCream(thing, id); break;
            case Items.Decoration: Scatter(thing, id); break;
            default: PutOnTop(thing, id); break;
        }
    }

    /// <summary>A layer that the child has not touched gets its usual thing.</summary>
    public void Check(Items layer)
    {
        if (!layers.ContainsKey(layer)) SetItem(layer, 0);
    }

    void Squash(float strength) => Node.PunchScale(new Vector2(strength, -1.2f * strength) * Size, 0.5f, 3);

    /// <summary>Lets the cake hop, and come down in its mould.</summary>
    void PutMold(Node thing, int id)
    {
        art.Put(thing, NameOf(Items.Mold, id), order: CupcakeDepth.Mold);
        thing.ScaleTo(1, 0.35f).From(new Vector2(1.25f, 0)).With(Ease.OutBack);
        var cake = Node.Find("Cake")!;
        cake.KillTweens();
        cake.Position = default;
        cake.JumpTo(default, 1.5f, 1, 0.45f).OnDone(() => Squash(0.06f));
        AudioController.PlaySound("cupcake-mold");
    }

    void PipeCream(Node thing, int id) =>
        thing.Add(new Piping { Cream = art.Put(thing, NameOf(Items.Cream, id), creamPlace, CupcakeDepth.Cream) });

    /// <summary>Lets small things rain on the cream.</summary>
    void Scatter(Node thing, int id)
    {
        const float falling = 0.38f, rain = 0.8f;
        var name = NameOf(Items.Decoration, id);
        var places = art.Points(name + "-0", "places");
        var (kinds, lieAnyhow) = (KindsOf(name), art.Number(name + "-0", "spin") > 0);
        for (var i = 0; i < places.Length; i++)
        {
            var piece = art.Put(thing, $"{name}-{i % kinds}", places[i] + new Vector2(0, Drop), CupcakeDepth.Decoration).Node;
            piece.Rotation = lieAnyhow ? i * 67 % 180 - 90 : -8 * places[i].X;
            piece.MoveLocalTo(places[i], falling).After(rain * (i * 7 % places.Length) / places.Length).With(Ease.InQuad)
                .OnDone(() => piece.PunchScale(new Vector2(0.3f, -0.3f), 0.3f, 3));
        }
        AudioController.PlaySound("cupcake-rain");
    }

    /// <summary>Lets a figure fall from above and sink into the cream a little.</summary>
    void PutOnTop(Node thing, int id)
    {
        thing.Position = creamPlace + art.Point($"{look}-cream-{this[Items.Cream] ?? 0}", "top");
        var figure = art.Put(thing, NameOf(Items.Other, id), new(0, Drop / 2), CupcakeDepth.Other).Node;
        AudioController.PlaySound("cupcake-top");
        figure.MoveLocalTo(default, 0.35f).With(Ease.InQuad).OnDone(() =>
        {
            Squash(0.07f);
            figure.PunchScale(new Vector2(0.18f, -0.2f), 0.6f, 3);
            Particles.Show(Effects.Stars, thing.WorldPosition);
        });
    }
}
