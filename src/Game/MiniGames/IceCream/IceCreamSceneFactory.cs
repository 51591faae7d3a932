namespace Game.MiniGames.IceCream;

/// <summary>A piece of fruit and its place, in units and degrees of its parent.</summary>
sealed record IngredientSpawnData(string Picture, Vector2 Position, float Rotation = 0, float Scale = 1);

/// <summary>Lets pieces fall to their places, one shortly after the other.</summary>
static class IceCreamSceneFactory
{
    const float NextIngredientSpawnDelay = 0.02f, ItemsDropTime = 0.35f;

    static readonly Spread dropHeight = (1.5f, 2);

    /// <returns>All pieces. The last ones are still falling when the task ends.</returns>
    public static async Task<List<Node>> CreateIngredients(Node parent, int order, IReadOnlyList<IngredientSpawnData> pieces,
        string appearSound = "pop-1", string placeSound = "")
    {
        var created = new List<Node>(pieces.Count);
        foreach (var piece in pieces)
        {
            var node = parent.Add("Piece", piece.Position);
            (node.Rotation, node.Scale) = (piece.Rotation, new(piece.Scale));
            node.Add(new Sprite(piece.Picture, order));
            created.Add(node);
            AudioController.PlaySound(appearSound);
            new Drop { HeightAdd = new(0, dropHeight.Pick()), Duration = ItemsDropTime, Ease = Ease.InCubic }.Apply(node).OnDone(() =>
            {
                node.DoJelly();
                if (placeSound != "") AudioController.PlaySound(placeSound);
            });
            await Delay.Seconds(NextIngredientSpawnDelay);
        }
        return created;
    }
}
