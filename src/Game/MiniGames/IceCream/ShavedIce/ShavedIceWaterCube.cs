namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>The content of one cell of the tray: first water, then a cube that flies into the blender and falls there.</summary>
/// <param name="number">
/// The number of the cell. Cubes pass through each other, and those of later cells come to rest higher, so that they make a heap.
/// </param>
sealed class ShavedIceWaterCube(int number, float size) : Component
{
    /// <summary>The physics layers of the cubes and of the jug's walls. Cubes collide with nothing else.</summary>
    public const int Layer = 9, Walls = 10;

    const float WaterPourAnimationTime = 2, FlySeconds = 0.7f, InsideBlenderScale = 0.6f, LiftsTo = 1, StandsOut = 0.1f;
    const int InRow = 3;

    static readonly StageArt art = ShavedIceRecipe.Art;

    Sprite picture = null!;
    Body body = null!;

    /// <summary>
    /// Where the cube falls into the jug, from 0 at its left to 1 at its right: beside the others of its row, so that each is seen.
    /// </summary>
    public float Across { get; } = Math.Clamp((number % InRow + Chance.Range(-0.15f, 0.15f)) / (InRow - 1), 0, 1);

    protected override void OnPlaced()
    {
        if (picture != null) return;
        Node.Layer = Layer;
        picture = art.Put(Node, "cube-water", order: KitchenBlender.Pieces);
        Node.Scale = Vector2.Zero;
        var heap = number / InRow;
        Node.Add(new BoxCollider(1, 0.84f + heap * 0.74f) { Offset = new(0, -heap * 0.37f) });
        body = Node.Add(new Body { FixedRotation = true });
        SetRigidbodyActive(false);
    }

    public Task Appear() => Node.ScaleTo(size, WaterPourAnimationTime).From(Vector2.Zero).With(Ease.OutSine).AsTask();

    public void SetFrozen()
    {
        picture.Picture = Picture.Load(art["cube"]);
        Node.Scale = new(size);
        Node.Position += new Vector2(0, StandsOut);
    }

    /// <summary>Lets the cube jump up, fly to a place, and fall from there.</summary>
    public async Task Fly(Vector2 to)
    {
        await Node.MoveTo(Node.WorldPosition with { Y = LiftsTo }, FlySeconds / 2).With(Ease.OutSine);
        Node.ScaleTo(InsideBlenderScale, FlySeconds);
        Node.TurnTo(Chance.Range(-16f, 16), FlySeconds);
        await Node.MoveTo(to, FlySeconds).With(Ease.InOutSine);
        SetRigidbodyActive(true);
    }

    public void SetRigidbodyActive(bool enable) => body.Enabled = Node.Require<Collider>().Enabled = enable;
}
