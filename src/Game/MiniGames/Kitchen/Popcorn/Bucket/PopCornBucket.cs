using Game.MiniGames.Kitchen.Popcorn.Items;

namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>A bucket, which the spoon fills by thirds. Its node is at its foot.</summary>
sealed class PopCornBucket(PopCornCustomItemData data) : PopCornCustomizeItem, IPourObjectsObject
{
    /// <summary>
    /// The heap's height when the bucket is full and when it is empty, and its scale at the bottom, where the bucket is narrower.
    /// </summary>
    const float Full = 3.8f, Empty = 1.85f, Narrow = 0.7f;

    static readonly StageArt art = CookingPopCornScene.Art;

    Node popCornContainer = null!;
    Particles steam = null!;
    Tween? dropEffect;
    int currentAddCount;
    bool havePopCorn;

    public override PopCornCustomItemData Data => data;
    public DragZoneObject TargetToPour { get; private set; } = null!;

    protected override void Build()
    {
        art.Put(Node, data.Picture.Replace("-", "-back-"), order: PopcornDepth.Back);
        popCornContainer = Node.Add("Popcorn");
        SetLevel(0);
        art.Put(Node, data.Picture, order: PopcornDepth.VesselFront);
        steam = Node.Add("Steam", new(0, Full)).Add(new Particles(Effects.Steam with { Area = new(2, 0.2f) }, PopcornDepth.VesselFront + 1)
        {
            StartsByItself = false,
        });
        TargetToPour = DragZoneObject.AddTo(Node, new(0, 4.6f), 1.1f, PopcornDepth.VesselFront + 2);
    }

    /// <summary>Shows how full the bucket is: 0 is empty, 1 is full.</summary>
    void SetLevel(float level) =>
        (popCornContainer.Y, popCornContainer.Scale) = (float.Lerp(Empty, Full, level), new(float.Lerp(Narrow, 1, level)));

    /// <summary>Takes over the heap from the last bucket.</summary>
    public void SetPopCorns(PopCornHeap heap, bool isFull)
    {
        heap.Node.SetParent(popCornContainer, keepPlace: false);
        if (isFull && !havePopCorn) ImmediateAddPopCorns();
    }

    public void ImmediateAddPopCorns()
    {
        havePopCorn = true;
        popCornContainer.KillTweens();
        SetLevel(1);
    }

    public void Pour(float duration)
    {
        var before = currentAddCount++;
        if (!steam.IsRunning) steam.Play();
        Tween.Value(before, currentAddCount, duration, count => SetLevel(count / CornSpoon.Spoonfuls)).BoundTo(popCornContainer);
    }

    public override void Change()
    {
        dropEffect?.Kill();
        Run(async () =>
        {
            if (await (dropEffect = Node.DoDrop(new(0, 1.5f), 0.35f))) await (dropEffect = Node.DoJelly());
        });
    }

    protected override void OnDisable() => dropEffect?.Kill();
}
