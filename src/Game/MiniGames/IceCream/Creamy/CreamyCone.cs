namespace Game.MiniGames.IceCream.Creamy;

/// <summary>A cone in its little stand, with a swirl of soft ice, syrup and a topping. The node is the stand's foot.</summary>
sealed class CreamyCone(int id, int order) : Component
{
    const int Cream = StandingCone.Inside, Syrup = Cream + 3, Topping = Syrup + 3;
    const float Height = 2.24f, RunSeconds = 0.45f, DripSeconds = 0.5f;

    public static readonly Color Plain = Color.Hex("#FFF6E4");

    static readonly StageArt art = CreamyRecipe.Art;

    readonly Vector2 mouth = StandingCone.Mouth;
    readonly Sprite[] cream = new Sprite[3];
    readonly List<Sprite> syrup = [], shines = [];
    readonly List<(Node Drip, Vector2 Size)> drips = [];
    Node window = null!, end = null!, cap = null!;
    Sprite topping = null!;
    StandingCone stand = null!;
    float grown;

    public int Id => id;

    /// <summary>How much of the swirl is there, from 0 to 1.</summary>
    public float Grown { get => grown; private set => Show(grown = value); }

    /// <summary>The top of the cream, in the world.</summary>
    public Vector2 Top => end.WorldPosition;

    protected override void OnCreate()
    {
        stand = Node.Add(new StandingCone(id, order));
        window = Node.Add("Window");
        var upTo = window.Add(Mask.Rectangle(new(3.2f, 6)));
        for (var i = 0; i < cream.Length; i++)
        {
            cream[i] = art.Put(Node, $"cream-{i + 1}", mouth, Cream + i);
            (cream[i].Tint, cream[i].Mask) = (Plain, upTo);
        }
        end = art.Put(Node, "cream-end", mouth, Cream + 2).Node;
        end.Require<Sprite>().Tint = Plain;
        PutSyrup();
        Grown = 0;
    }

    void PutSyrup()
    {
        foreach (var way in art.Points("syrup-cap", "drips").Chunk(2))
        {
            var drip = art.Put(Node, "syrup-drip", mouth + way[0], Syrup);
            shines.Add(art.Put(drip.Node, "syrup-drip-shine", order: Syrup));
            syrup.Add(drip);
            drips.Add((drip.Node, new(0.8f, way[0].Y - way[1].Y)));
        }
        var flow = art.Put(Node, "syrup-cap", mouth + art.Point("syrup-cap", "tip"), Syrup + 1, "tip");
        syrup.Add(flow);
        cap = flow.Node;
        shines.Add(art.Put(Node, "syrup-shine", mouth, Syrup + 2));
        topping = art.Put(Node, "topping-0", mouth, Topping);
        foreach (var part in (Sprite[])[.. syrup, .. shines, topping]) part.Node.Active = false;
    }

    /// <summary>Lets the swirl grow round by round, as the nozzle lays it.</summary>
    public void Grow(float seconds) => Tween.Value(0, 1, seconds, share => Grown = share).With(Ease.Linear).BoundTo(Node);

    /// <summary>Shows the whole swirl at once.</summary>
    public void Complete() => Grown = 1;

    void Show(float share)
    {
        var height = Height * share;
        window.Position = mouth + new Vector2(0, height - 3.1f);
        end.Active = share is > 0 and < 1;
        end.Position = mouth + new Vector2(0.62f * (1 - share) * MathF.Sin(share * 30), height - 0.1f);
        end.Scale = new(1.35f * (1 - 0.75f * share));
        foreach (var part in cream) part.Node.Active = share > 0;
        if (share < 1) return;
        foreach (var part in cream) part.Mask = null;
    }

    /// <summary>Completes the swirl, which settles with a wobble.</summary>
    public Task AppearCream()
    {
        Complete();
        Particles.Show(Effects.Stars, Top, order: IceCreamDepth.Effects);
        return new Jelly().Apply(Node).AsTask();
    }

    /// <summary>Moves the cone out of the machine onto the table, where it grows to its full size.</summary>
    /// <param name="place">The place on the table, in the world.</param>
    public async Task MoveToPreview(Vector2 place)
    {
        Node.SetParent(Node.Parent!.Parent);
        Node.Require<SortingGroup>().SortingOrder = IceCreamDepth.Carried;
        AudioController.PlaySound("SFX_whoosh_1");
        stand.ShowShadow();
        await Node.MoveTo(place, 1).With(Ease.OutSine);
        await Node.ScaleTo(1, 1).With(Ease.OutBack);
    }

    /// <summary>Colours the cream, lets the syrup run down over it, and drops its topping on top.</summary>
    public void SetCream(int id)
    {
        var data = CreamySyrupData.GetSyrupWithId(id);
        foreach (var part in cream) part.TintTo(data.CreamPartsColor, RunSeconds);
        foreach (var part in syrup) part.Tint = data.Syrup;
        RunDown();
        topping.Picture = Picture.Load(art[$"topping-{id}"]);
        topping.Node.Active = true;
        topping.FadeTo(1, 0.15f).From(0).After(RunSeconds + 0.2f);
        new Drop { HeightAdd = new(0, 1.6f), Duration = RunSeconds + 0.55f, Ease = Ease.InQuad }.Apply(topping.Node)
            .OnDone(() => Node.DoJelly());
    }

    void RunDown()
    {
        foreach (var part in (Sprite[])[.. syrup, .. shines]) part.Node.Active = true;
        cap.KillTweens();
        cap.ScaleTo(1, RunSeconds).From(new Vector2(0.3f, 0)).With(Ease.OutSine);
        for (var i = 0; i < drips.Count; i++)
        {
            var (drip, size) = drips[i];
            drip.KillTweens();
            drip.Scale = default;
            drip.ScaleTo(size, DripSeconds).From(size with { Y = 0 }).With(Ease.OutSine).After(RunSeconds * 0.7f + i % 4 * 0.07f);
        }
        shines[^1].FadeTo(1, 0.3f).From(0).After(RunSeconds * 0.8f);
    }
}
