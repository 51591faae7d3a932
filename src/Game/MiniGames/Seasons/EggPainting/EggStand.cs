namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>The stand of the egg. Each kind has a back and a front, between which the egg sinks in.</summary>
sealed class EggStand : Component
{
    public const int Kinds = 6;

    IReadOnlyList<Node> stands = [];
    int chosen;

    /// <summary>The place of the egg's foot.</summary>
    public Vector2 EggPlace => Node.Position + EggPaintingScene.Art.Point($"stand-{chosen}", "egg");

    public static EggStand AddTo(Node root)
    {
        var node = root.Add("Stand", StageArt.At(960, 1000));
        var stands = Enumerable.Range(0, Kinds).Select(kind =>
        {
            var stand = node.Add($"Stand{kind}");
            EggPaintingScene.Art.Put(stand, $"stand-{kind}-back", order: EggDepth.Back);
            EggPaintingScene.Art.Put(stand, $"stand-{kind}", order: EggDepth.Front);
            stand.Active = kind == 0;
            return stand;
        });
        return node.Add(new EggStand { stands = [.. stands] });
    }

    public void Select(int id)
    {
        chosen = id;
        for (var i = 0; i < Kinds; i++) stands[i].Active = i == id;
        AudioController.PlaySound("egg-stand");
        Node.PunchScale(new Vector2(0.08f, -0.1f), 0.45f, 4);
    }
}
