namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The glass mortar. Petals heap up in it and are ground to a mash of their colours, which then slides into the flask.</summary>
sealed class PerfumeBowl : Instrument
{
    const int Pieces = 9, InARow = 5;
    const float MixShare = 0.28f, SpoonTime = 0.5f, DropAngle = -55;
    const float PieceFlight = 1, LongestPause = 0.6f, PieceSize = 0.52f, MashSize = 0.9f;

    /// <summary>The angle by which the mash slides along the round glass when the bowl tips.</summary>
    const float Slide = 42;

    /// <summary>The middle of the glass's round.</summary>
    static readonly Vector2 middle = new(0, 2.9f);

    static readonly Vector2 left = new(-1.2f, 3.2f), right = new(1.2f, 3.2f), lip = new(2.35f, 2.9f);

    readonly List<FlowerPetal> petals = [];
    readonly List<Sprite> mash = [];
    Node inside = null!, pestle = null!;
    Particles crumbs = null!;

    /// <summary>The number of petals from which on the child may go on.</summary>
    public const int MinApplyPetalsCount = 5;

    public bool CouldApplyPetalsMix => petals.Count >= MinApplyPetalsCount;

    /// <summary>The place to which petals are brought.</summary>
    public DragZoneObject PetalsZone { get; private set; } = null!;

    public FillProcess Mixing { get; private set; } = null!;

    public static PerfumeBowl AddTo(Node bench) => Put<PerfumeBowl>(bench, "Bowl", new(4.2f, 2.8f));

    protected override void Build()
    {
        Art.Put(Node, "bowl-back", order: PerfumeDepth.Back);
        inside = Node.Add("Inside");
        inside.Add(new SortingGroup { SortingOrder = PerfumeDepth.Inside });
        for (var i = 0; i < Pieces; i++)
        {
            var (row, column) = (i / InARow, i % InARow);
            var place = new Vector2(-1 + 0.5f * column + 0.25f * row, 1 + 0.5f * row + 0.05f * MathF.Abs(column - 2));
            var piece = Art.Put(inside, $"mash-{i % 4}", place, 100 + i);
            (piece.Tint, piece.Node.Scale) = (Color.White.WithAlpha(0), Vector2.Zero);
            mash.Add(piece);
        }
        pestle = Art.Put(Node, "pestle", new(0, 0.8f), PerfumeDepth.Tool).Node;
        pestle.Scale = Vector2.Zero;
        Art.Put(Node, "bowl-front", order: PerfumeDepth.Front).Node.Add(new LargeThing());
        crumbs = Node.Add("Crumbs", lip).Add(new Particles(PerfumeEffects.Crumbs, PerfumeDepth.Ornament) { StartsByItself = false });
        // The reach is larger than the ring, so that small hands can let go anywhere over the glass.
        PetalsZone = DragZoneObject.AddTo(Node, new(0, 2.7f), 1, PerfumeDepth.Ornament, reach: 1.9f);

        var touch = Node.Add("Stir");
        touch.Add(new BoxCollider(8, 6) { Offset = new(0, 2.6f) });
        Mixing = touch.Add(new MixUpProcessModel(touch.Add<DragEventObserver>(), MixShare));
        touch.Add(new MixRotateAnimator(Mixing, pestle, new(new(-0.8f, 0.75f), 16), new(new(0.8f, 0.75f), -16)));
        touch.Active = false;
    }

    /// <summary>Adds a petal, which sinks onto the heap.</summary>
    public Task AddPetal(FlowerPetal petal)
    {
        var place = petals.Count;
        petals.Add(petal);
        var row = place / InARow;
        var across = (place % InARow - 2) * 0.5f * (1 + 0.1f * row) + Chance.Range(-0.12f, 0.12f);
        var rest = new Vector2(across, 1.16f + 0.34f * Math.Min(row, 4) + 0.12f * across * across);
        return petal.MoveIntoBowl(inside, Vector2.Lerp(left, right, Chance.Value), rest, place);
    }

    public Task ShowSpoon()
    {
        Mixing.Node.Active = true;
        return pestle.ScaleTo(1, SpoonTime).With(Ease.OutBounce).AsTask();
    }

    public async Task HideSpoon()
    {
        pestle.KillTweens();
        await pestle.ScaleTo(0, SpoonTime).With(Ease.InBack);
        Mixing.Node.Active = false;
    }

    /// <param name="progress">How far the petals are ground, from 0 to 1. They shrink and fade, and the mash grows.</param>
    public void MixPetalsIntoMash(float progress)
    {
        foreach (var (i, petal) in petals.Index())
        {
            petal.Node.KillTweens();
            petal.Graphics.Tint = Color.White.WithAlpha(1 - progress);
            petal.Node.Scale = new(FlowerPetal.InBowlSize * (1 - progress));
            petal.Node.Rotation += i % 2 == 0 ? 2.5f : -2;
        }
        foreach (var (i, piece) in mash.Index())
        {
            var colour = petals.Count > 0 ? petals[i * 4 % Pieces * petals.Count / Pieces].Colour : Color.White;
            (piece.Tint, piece.Node.Scale) = (colour.WithAlpha(progress), new(MashSize * progress));
        }
    }

    /// <summary>Tips the bowl, and lets the mash slide piece by piece into the flask below.</summary>
    public async Task DropPieces(PerfumeFlask flask)
    {
        Tween.Value(0, Slide, MoveTime, angle => (inside.Rotation, inside.Position) = (angle, middle - middle.Turned(angle)))
            .With(Ease.InSine).BoundTo(Node);
        await Node.TurnTo(DropAngle, MoveTime).With(Ease.InSine);
        AudioLauncher.PlaySound(PerfumeSounds.DropPiecesIntoFlask);
        crumbs.Play();
        var flights = new List<Task>();
        foreach (var piece in mash)
        {
            flights.Add(MovePieceIntoFlask(flask, piece));
            await Delay.Seconds(Chance.Range(0, LongestPause));
        }
        crumbs.Stop();
        await Task.WhenAll(flights);
        await Node.TurnTo(0, MoveTime).With(Ease.OutSine);
    }

    async Task MovePieceIntoFlask(PerfumeFlask flask, Sprite piece)
    {
        Vector2[] path = [piece.Node.WorldPosition, Node.PointToWorld(lip), .. flask.Pieces.GetPieceIntoFlaskPath()];
        flask.Pieces.Hold(piece);
        piece.Node.ScaleTo(PieceSize, PieceFlight / 2);
        await piece.Node.MoveAlong(path, PieceFlight).With(Ease.Linear);
        flask.Pieces.AddPiece(piece.Node);
    }
}
