namespace Common.Kit.Kitchen;

/// <summary>
/// The bowl takes ingredients, shows sugar on top, and lets the child stir until it is dissolved: <c>await Fill(bowl.Stirring, Step.Stir,
/// bowl.Dissolve)</c>. Its node is at its foot.
/// </summary>
public sealed class MixingBowl : Component
{
    /// <summary>Sorting orders within the bowl. What games put into it is drawn between the two.</summary>
    public const int Content = 2, Front = 6;

    const int Back = 1;
    /// <summary>The height below which things are hidden by the bowl's front.</summary>
    public const float Lowest = 1.9f;

    const float SpoonSize = 0.78f, SpoonSeconds = 0.5f, HeapSeconds = 0.4f, NextHeap = 0.12f, BigHeap = 1.5f, BigHeapSinks = 1.2f,
    ScatterDelay = 0.5f;

    /// <summary>Each heap's place across the surface, from -1 to 1, and its size.</summary>
    static readonly Vector2[] heapPlaces = [new(-0.55f, 0.62f), new(0.1f, 0.8f), new(0.6f, 0.56f), new(-0.2f, 0.5f)];

    static readonly StageArt art = KitchenEffects.Art;

    readonly List<Node> heaps = [];
    Node spoon = null!;
    Node? bigHeap;
    Particles drops = null!;
    PlayingSound? stirring;

    public Liquid Liquid { get; private set; } = null!;

    /// <summary>The place to which ingredients are brought.</summary>
    public DragZoneObject Zone { get; private set; } = null!;

    public FillProcess Stirring { get; private set; } = null!;

    /// <param name="share">The share of the work that one second of stirring does.</param>
    public static MixingBowl AddTo(Node parent, Vector2 foot, int order, float share = 0.3f)
    {
        var node = parent.Add("Bowl", foot);
        node.Add(new SortingGroup { SortingOrder = order });
        node.Add(new BoxCollider(4.8f, 2.6f) { Offset = new(0, 1.3f) });
        var bowl = node.Add<MixingBowl>();
        var touch = node.Add("Stir", new(0, 2.2f)); // the touch area includes the spoon's handle and the surroundings of the bowl
        touch.Add(new BoxCollider(8, 6));
        touch.Active = false;
        bowl.Stirring = touch.Add(new MixUpProcessModel(touch.Add<DragEventObserver>(), share));
        bowl.Stirring.OnStartedMix += bowl.BeginStirring;
        bowl.Stirring.OnEndedMix += bowl.EndStirring;
        node.Add(new MixRotateAnimator(bowl.Stirring, bowl.spoon, new(new(-0.9f, 1.15f), 14), new(new(0.9f, 1.15f), -14)));
        return bowl;
    }

    protected override void OnPlaced()
    {
        if (spoon != null) return;
        art.Put(Node, "bowl-shadow");
        art.Put(Node, "bowl-back", order: Back);
        Liquid = Liquid.AddTo(Node, art, "bowl-back", Content);
        spoon = art.Put(Node, "stirrer", new(0, 1.15f), Content + 2).Node;
        spoon.Active = false;
        drops = Node.Add("Drops", new(0, Lowest + 0.4f)).Add(new Particles(KitchenEffects.Stirred, Content + 3) { StartsByItself = false });
        art.Put(Node, "bowl-front", order: Front).Node.Add(new LargeThing());
        Zone = DragZoneObject.AddTo(Node, new(0, 2.9f), 1, order: Front + 1);
    }

    /// <summary>Lets heaps of sugar grow on the bowl's content.</summary>
    public async Task AddSugar()
    {
        foreach (var place in heapPlaces)
        {
            Grow(AddHeap(place.X), place.Y);
            await Delay.Seconds(NextHeap);
        }
        await Delay.Seconds(HeapSeconds);
    }

    /// <summary>Lets one big heap of sugar grow, for a bowl without liquid.</summary>
    public Task PileSugar() => Grow(bigHeap = AddHeap(0, isSmall: false), BigHeap).AsTask();

    /// <summary>Replaces the big heap by small ones, as when something is poured over it.</summary>
    public async Task ScatterSugar()
    {
        if (bigHeap is not { } sinking) return;
        bigHeap = null;
        sinking.ScaleTo(0, BigHeapSinks).OnDone(sinking.Destroy);
        foreach (var place in heapPlaces)
        {
            var heap = AddHeap(place.X);
            heap.Scale = Vector2.Zero;
            Grow(heap, place.Y).After(Chance.Range(0, ScatterDelay));
        }
        await Delay.Seconds(BigHeapSinks);
    }

    Node AddHeap(float across, bool isSmall = true)
    {
        var heap = art.Put(Node, "heap", new(across * 1.7f, MathF.Max(Lowest, Node.FromWorld(Liquid.Surface).Y - 0.1f)), Content + 1).Node;
        if (isSmall) heaps.Add(heap);
        return heap;
    }

    static Tween Grow(Node heap, float size) => heap.ScaleTo(size, HeapSeconds).From(Vector2.Zero).With(Ease.OutBack);

    /// <param name="share">How much of the sugar is dissolved, from 0 to 1.</param>
    public void Dissolve(float share)
    {
        for (var i = 0; i < heaps.Count; i++)
        {
            heaps[i].KillTweens();
            heaps[i].Scale = new(heapPlaces[i % heapPlaces.Length].Y * (1 - share));
        }
        Liquid.Ripple(0.5f + 0.4f * MathF.Sin(share * 40), 0.25f);
    }

    public Task ShowSpoon()
    {
        AudioController.PlaySound("SFX_pop_3");
        spoon.Active = Stirring.Node.Active = true;
        return spoon.ScaleTo(SpoonSize, SpoonSeconds).From(Vector2.Zero).With(Ease.OutBounce).AsTask();
    }

    public async Task HideSpoon()
    {
        EndStirring();
        AudioController.PlaySound("SFX_pop_3");
        spoon.KillTweens();
        await spoon.ScaleTo(0, SpoonSeconds).With(Ease.InBack);
        spoon.Active = Stirring.Node.Active = false;
    }

    void BeginStirring()
    {
        stirring ??= AudioLauncher.PlaySound(new("stir", IsLooped: true));
        drops.Tint = Color.Lerp(Liquid.Tint, Color.White, 0.3f).WithAlpha(1);
        drops.Play();
    }

    void EndStirring()
    {
        drops.Stop();
        stirring?.Stop(0.25f);
        stirring = null;
    }

    protected override void OnDisable() => EndStirring();
}
