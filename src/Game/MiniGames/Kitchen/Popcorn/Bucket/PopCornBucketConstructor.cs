/*
 * Assembles the stand with its bucket, the heap of popcorn, the plate and one constructor for each
 * category of things to choose, and moves the camera between their framings. The heap is shared by
 * the bucket, candy, berry and syrup constructors, and a new bucket takes it over from the last
 * one. The stand first comes in for filling, then moves aside for decorating, where choices arrive
 * through ChangeCustomizeByType, and Present closes the sequence.
 */
using Game.MiniGames.Kitchen.Popcorn.Items;
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>The bucket on its stand, with everything that is chosen for it.</summary>
sealed class PopCornBucketConstructor
{
    const float PlateSeconds = 0.4f;

    /// <summary>The framings for decorating. The panel covers their right side.</summary>
    static readonly ActionCameraPreset whole = OnStage(505, 215, 1848, 1010), onHeap = OnStage(560, 180, 1560, 840);

    static readonly ActionCameraPreset final = OnStage(560, 235, 1480, 1005) with { Duration = 1.2f };

    /// <summary>
    /// Each category needs an entry, as the lookup throws for a missing key. A new category also
    /// needs a case in ChangeCustomizeByType.
    /// </summary>
    static readonly Dictionary<PopCornCustomType, ActionCameraPreset> cameraPresetByCustomTypes = new()
    {
        [PopCornCustomType.Bucket] = OnStage(560, 260, 1500, 1000), [PopCornCustomType.Drink] = OnStage(505, 300, 1848, 1010),
        [PopCornCustomType.Candy] = onHeap, [PopCornCustomType.Syrup] = OnStage(480, 40, 1620, 850), [PopCornCustomType.Berry] = onHeap,
    };

    static readonly Vector2 fillPoint = StageArt.At(1165, 940), hidePoint = StageArt.At(2500, 940),
        customizeBucketPoint = StageArt.At(900, 930), platePoint = StageArt.At(1010, 908);

    readonly ActionCamera camera;
    readonly PopCornConstructorBucket constructorBucket;
    readonly PopCornConstructorDrink constructorDrink;
    readonly PopCornConstructorCandy candyConstructor;
    readonly PopCornConstructorSyrup constructorSyrup;
    readonly PopCornConstructorBerry constructorBerry;
    readonly RetractableGameObject stand;
    readonly Node plate;

    public PopCornBucketConstructor(Node stage, ActionCamera camera)
    {
        this.camera = camera;
        plate = CookingPopCornScene.Art.Put(stage, "plate", platePoint, PopcornDepth.Plate).Node;
        plate.Active = false;
        var node = stage.Add("BucketStand", fillPoint);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Near });
        CookingPopCornScene.Art.Put(node, "bucket-shadow");
        // The stand waits 1335 to the right of its filling place (2500 - 1165), at the same
        // height.
        stand = node.WaitOutside(hidePoint - fillPoint, 0.7f);
        var heap = node.Add("Heap").Add(new PopCornHeap());
        candyConstructor = new(heap.Node);
        constructorBerry = new(heap.Node);
        constructorSyrup = new(stage, heap);
        constructorDrink = new(node.Add("DrinkPlace", new(3.75f, -0.12f)));
        // The callback passes a change on to candy and berries, which are built on the heap; the
        // drink stands beside it and is left out.
        constructorBucket = new(node, heap, () =>
        {
            candyConstructor.ChangeCurrentItem();
            constructorBerry.ChangeCurrentItem();
        });
    }

    /// <summary>
    /// Expects that a bucket has been chosen already.
    /// </summary>
    public PopCornBucket CurrentPopCornBucket => constructorBucket.CurrentItem!;

    /// <summary>Whether syrup is still running.</summary>
    public bool IsPouring => constructorSyrup.IsPouring;

    /// <summary>Puts a thing into its place, instead of the last one of its category.</summary>
    public void ChangeCustomizeByType(PopCornCustomItemData item)
    {
        switch (item.CustomType)
        {
            case PopCornCustomType.Bucket: constructorBucket.ChangeItem(item); break;
            case PopCornCustomType.Drink: constructorDrink.ChangeItem(item); break;
            case PopCornCustomType.Candy: candyConstructor.ChangeItem(item); break;
            case PopCornCustomType.Syrup: constructorSyrup.ChangeItem(item); break;
            case PopCornCustomType.Berry: constructorBerry.ChangeItem(item); break;
            default: throw new ArgumentOutOfRangeException(nameof(item), item.CustomType, "There is no such category.");
        }
    }

    public Task ShowBucketToAddPopCorns() => stand.Show().AsTask();

    public void ShowBucketToCustomize()
    {
        constructorBucket.AllBucketsHavePopCorn = true;
        // The new place must be set before Show, which moves the stand there. The way from x 1165
        // to 900 is far shorter than the one from outside, and it takes half the time.
        stand.ShowPosition = customizeBucketPoint;
        stand.Show(stand.Duration / 2);
        plate.Active = true;
        // OutBack carries the scale a little beyond 1 before it settles, so the plate seems to pop
        // up.
        plate.ScaleTo(1, PlateSeconds).From(Vector2.Zero).With(Ease.OutBack);
        VisualizeCameraToDefault();
    }

    public void VisualizeCameraToDefault() => camera.MoveByPreset(whole);

    public void VisualizeCameraSelectedCustomType(PopCornCustomType type) => camera.MoveByPreset(cameraPresetByCustomTypes[type]);

    /// <summary>Shows the finished bucket, large and in the middle.</summary>
    public async Task Present()
    {
        // The framing stays as it is until the syrup has run out.
        await Delay.Until(() => !IsPouring);
        Particles.Show(Effects.Stars with { Area = new(2.4f) }, stand.Node.WorldPosition + new Vector2(1, 3), order: PopcornDepth.Front);
        await camera.MoveByPreset(final);
        // With the camera's 1.2 seconds, the caller goes on about 2 seconds after the syrup has
        // stopped.
        await Delay.Seconds(0.8f);
    }
}
