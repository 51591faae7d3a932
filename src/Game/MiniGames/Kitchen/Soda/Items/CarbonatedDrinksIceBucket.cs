/*
 * Builds the ice bucket with its cubes and hands the cubes over to a glass. AddTo assembles the
 * node, including the Ingredient that holds its positions and its pouring pose; DropCubesIntoGlass
 * then passes the cubes one by one to the glass's AddCube, which makes them its own children.
 */
namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>A bucket of ice that the child carries to the glass, where it tips over.</summary>
sealed class CarbonatedDrinksIceBucket : Component
{
    const float CubeDropDelay = 0.3f;

    static readonly Vector2 mouth = new(0, 1.1f);

    readonly List<FloatingPiece> iceCubes = [];

    public Ingredient Ingredient => Node.Require<Ingredient>();

    public static CarbonatedDrinksIceBucket AddTo(Node parent)
    {
        var art = CarbonatedDrinksScene.Art;
        var node = parent.Add("IceBucket");
        var bucket = node.Add<CarbonatedDrinksIceBucket>();
        var shadow = art.Put(node, "ice-bucket-shadow", order: SodaDepth.Glass);
        art.Put(node, "ice-bucket-back", order: SodaDepth.Glass);
        // The count is read before the cube is added, so it is the cube's index: cubes 0, 1, 2, 3
        // get pictures 0, 1, 2, 0.
        foreach (var place in art.Points("ice-bucket-back", "cubes"))
            bucket.iceCubes.Add(FloatingPiece.AddTo(node, art[$"ice-cube-{bucket.iceCubes.Count % 3}"], place, order: SodaDepth.InWater));
        art.Put(node, "ice-bucket-front", order: SodaDepth.GlassFront);
        node.Add(new SortingGroup { SortingOrder = SodaDepth.IceBucket });
        node.Add(new BoxCollider(2.8f, 2.6f));
        Ingredient.AddTo(node, new()
        {
            ShowPosition = StageArt.At(1545, 836), HidePosition = StageArt.At(2160, 836), PourOffset = new(1.28f, 2.72f), PourAngle = 90,
        });
        node.Add(new DraggableShadow(shadow));
        return bucket;
    }

    /// <summary>Drops the cubes into the glass, one after the other.</summary>
    public async Task DropCubesIntoGlass(CarbonatedDrinksGlass glass)
    {
        AudioController.PlaySound("ice-cubes");
        foreach (var cube in iceCubes)
        {
            // The mouth is converted anew for each cube, so the cubes leave from where the tilted
            // bucket's opening is at that moment.
            glass.AddCube(cube, Node.PointToWorld(mouth));
            // Also waits after the last cube, whose fall takes 0.8 seconds, so the task ends while
            // that cube is still falling.
            await Delay.Seconds(CubeDropDelay);
        }
    }
}
