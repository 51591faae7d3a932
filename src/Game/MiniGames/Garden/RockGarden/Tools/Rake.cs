using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>A rake that draws the pattern's furrows where it is pulled.</summary>
sealed class Rake(Sand sand) : GardenInstrument(sand)
{
    /// <summary>How near the rake has to come to a point of the way, and how many points the helping hand shows at once.</summary>
    const float Reach = 0.9f;
    const int ShownAtOnce = 10;

    /// <summary>The rows of the way over the whole sand: their heights, and half their lengths.</summary>
    static readonly Vector2[] rows = [new(5.4f, 1), new(5.6f, -0.6f), new(5.9f, -2.2f), new(6.2f, -3.7f)];

    /// <summary>The way over the whole sand, to and fro.</summary>
    static readonly Vector2[] way = [.. rows.SelectMany((row, i) => new[] { 1, 0.5f, 0, -0.5f, -1 }
        .Select(share => new Vector2(i % 2 == 0 ? share : -share, 1) * row))];

    readonly HashSet<Vector2> raked = [];

    protected override string Sound => "rockgarden-rake";

    /// <summary>The next part of the way that isn't raked yet.</summary>
    public override IReadOnlyList<Vector2> HelpDragPoints =>
        [.. (raked.Count < way.Length ? way.Where(point => !raked.Contains(point)) : way).Take(ShownAtOnce)];

    public static Rake AddTo(Node root, Sand sand) => AddTo(root, "rake", new Rake(sand));

    protected override void Work()
    {
        if (!IsTouchSand) return;
        Sand.SandPattern.Draw(Node.WorldPosition);
        raked.UnionWith(way.Where(point => Vector2.Distance(point, Node.WorldPosition) < Reach));
    }

    protected override void Rest()
    {
        base.Rest();
        if (Sand.SandPattern.PatternType != null) Sand.SandPattern.EndStroke();
    }
}
