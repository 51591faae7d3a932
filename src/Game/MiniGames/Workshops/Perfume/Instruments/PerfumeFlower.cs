namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>A flower on the board: leaves, petals that come off, and a heart.</summary>
sealed class PerfumeFlower : Component
{
    /// <summary>The scale of the petals, which stand a little out of the leaves, and the radius in which a touch takes one.</summary>
    const float PetalSize = 1.1f, TouchRadius = 1.5f;

    readonly List<FlowerPetal> petals = [];
    DragNDrop2DInputSystem input = null!;

    public int Kind { get; private init; }

    public IReadOnlyList<FlowerPetal> FreePetals => petals;

    public bool IsHasAnyPetals => petals.Count > 0;

    public static PerfumeFlower AddTo(Node board, int kind, Vector2 at)
    {
        var art = PerfumesCreationScene.Art;
        var node = board.Add("Flower", at);
        var flower = new PerfumeFlower { Kind = kind };
        art.Put(node, $"flower-{kind}-leaves", order: PerfumeDepth.Board + 1);
        foreach (var (i, place) in ArtPoints.All(art[$"flower-{kind}-heart"], "petals").Index())
            flower.petals.Add(FlowerPetal.AddTo(node, kind, place.X, place.Y * PetalSize, PerfumeDepth.Board + 2 + i));
        art.Put(node, $"flower-{kind}-heart", order: PerfumeDepth.Board + 20);
        node.Add(new CircleCollider(TouchRadius));
        node.Add<PointerEventsObserver>().OnPointerEvent += flower.Touch;
        node.Add<AppearAnimator>().AppearEffect();
        return node.Add(flower);
    }

    void Touch(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.Down) Run(TearAnyPetal);
    }

    /// <summary>
    /// Puts one of the petals under the finger when the child touches the flower beside them. While none comes off, the flower hops.
    /// </summary>
    async Task TearAnyPetal()
    {
        await Delay.NextFrame();
        DragNDrop2D[] free = [.. petals.Select(petal => petal.DragToZone.DragNDrop).Where(petal => petal.IsInteractable)];
        if (free.Length == 0) Node.PunchScale(0.1f, 0.4f, 4);
        else if (Pointer.IsDown && !free.Any(petal => petal.IsDragged)) input.ForciblyDrag(Chance.Pick(free));
    }

    protected override void OnCreate() => input = DragNDrop2DInputSystem.Of(Node);

    public void RemovePetal(FlowerPetal petal) => petals.Remove(petal);
}
