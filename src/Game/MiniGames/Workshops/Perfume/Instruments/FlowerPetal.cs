namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>A petal. It hangs on its flower, comes off under the finger, and flies back if it misses the bowl.</summary>
sealed class FlowerPetal : Component
{
    const float TornSize = 1.15f, TearTime = 0.12f, FlightTime = 0.3f, FallTime = 0.55f;

    /// <summary>The way from the finger to the petal, so that the finger doesn't cover it.</summary>
    static readonly Vector2 fromFinger = new(0, 0.35f);

    public const float InBowlSize = 0.85f;

    static readonly Color[] colours =
        [.. new[] { "#F9709F", "#FFFFFF", "#FFCB45", "#FF9A63", "#9878E8", "#F0485A", "#6B9CF5", "#FBC0D8" }.Select(Color.Hex)];

    Node flower = null!;
    Vector2 home;
    float angle, size;
    bool isTorn;

    public DragToZone DragToZone { get; private set; } = null!;
    public Sprite Graphics { get; private set; } = null!;

    /// <summary>The colour of the mash that is made of the petal.</summary>
    public Color Colour { get; private init; }

    /// <param name="angle">The angle in degrees, clockwise from straight up.</param>
    public static FlowerPetal AddTo(Node flower, int kind, float angle, float size, int order)
    {
        const float fromHeart = 0.66f;
        var node = flower.Add("Petal", Vector2.UnitY.Turned(-angle) * fromHeart * size);
        (node.Rotation, node.Scale) = (-angle, new(size));
        node.Add(new SortingGroup { SortingOrder = order });
        var picture = PerfumesCreationScene.Art[$"petal-{kind}"];
        var petal = new FlowerPetal
        {
            flower = flower, home = node.Position, angle = -angle, size = size, Colour = colours[kind],
            Graphics = node.Add(new Sprite(picture) { Pivot = ArtPoints.One(picture, "middle") }),
        };
        node.Add(new BoxCollider(0.8f, 1.1f));
        petal.DragToZone = DragToZone.AddTo(node, fromFinger);
        petal.DragToZone.DragNDrop.OnStartDrag += petal.Tear;
        petal.DragToZone.DragNDrop.OnReturnedBack += petal.GrowOn;
        return node.Add(petal);
    }

    void Tear()
    {
        if (isTorn) return;
        isTorn = true;
        AudioLauncher.PlaySound(PerfumeSounds.TearPetal);
        Node.TurnTo(Chance.Range(-18, 18f), TearTime);
        Node.ScaleTo(TornSize, TearTime).With(Ease.OutBack);
        flower.PunchScale(0.1f, 0.4f, vibrato: 4);
    }

    void GrowOn()
    {
        isTorn = false;
        Node.Position = home;
        Node.TurnTo(angle, TearTime);
        Node.ScaleTo(size, TearTime);
    }

    /// <summary>Puts the petal back to where it grew, even if the child holds it.</summary>
    public void ReturnBack()
    {
        DragToZone.Disable();
        if (isTorn) Node.MoveLocalTo(home, FlightTime).OnDone(GrowOn);
    }

    /// <summary>Moves the petal over the bowl and lets it sink in.</summary>
    /// <param name="over">The first place, over the bowl. Both places are in the bowl's space.</param>
    public async Task MoveIntoBowl(Node bowl, Vector2 over, Vector2 rest, int order)
    {
        DragToZone.Disable();
        Node.SetParent(bowl);
        Node.Require<SortingGroup>().SortingOrder = order;
        if (!await Node.MoveLocalTo(over, FlightTime)) return;
        AudioLauncher.PlaySound(PerfumeSounds.PetalLands);
        Node.TurnTo(Chance.Range(-80, 80f), FallTime).With(Ease.OutSine);
        Node.ScaleTo(InBowlSize, FallTime);
        await Node.MoveLocalTo(rest, FallTime).With(Ease.OutBounce);
    }
}
