namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>A bottle of syrup. Its node is at its middle.</summary>
sealed class PopCornSyrup(PopCornCustomItemData data) : PopCornCustomizeItem
{
    const float Size = 0.8f, PourAngle = 155;

    static readonly StageArt art = CookingPopCornScene.Art;

    /// <summary>The way from the mouth of the tipped bottle to its middle.</summary>
    static Vector2 Lift => -(art.Point("syrup-0", "spout") * Size).Turned(PourAngle);

    Spout spout = null!;

    public override PopCornCustomItemData Data => data;

    protected override void Build()
    {
        art.Put(Node, data.Picture).Node.Scale = new(Size);
        spout = Node.Add("Spout", art.Point(data.Picture, "spout") * Size).Add(new Spout
        {
            Color = data.Colour, Width = 0.16f, Splashes = false, Sound = "popcorn/syrup-loop",
        });
    }

    /// <summary>Returns the bottle's place at which it pours onto a point.</summary>
    public static Vector2 Over(Vector2 point) => point + Lift;

    /// <summary>Lets the bottle tip over, move along the heap and stand up again, in two and a half seconds.</summary>
    public IEnumerator PourOut(PopCornHeap heap)
    {
        var path = heap.PathPoints;
        Node.TurnTo(PourAngle, 0.3f).With(Ease.InOutSine);
        yield return Wait.Seconds(0.3f);
        heap.Reveal();
        spout.Open(Node.Parent!, PopcornDepth.Stream, () => spout.Node.WorldPosition.Y - 0.7f);
        yield return Node.MoveAlong([.. path.Select(Over)], 2, smooth: false).With(Ease.Linear);
        spout.Close();
        Node.TurnTo(0, 0.2f);
        yield return Wait.Seconds(0.2f);
    }

    protected override void OnDisable()
    {
        Node.KillTweens();
        Node.Rotation = 0;
    }
}
