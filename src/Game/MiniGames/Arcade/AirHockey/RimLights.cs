namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>Lamps in the table's rim. Some of them burn, and their light runs on; at a goal it races away from there in the scorer's colour.</summary>
sealed class RimLights(IReadOnlyList<Vector2[]> halves) : Component
{
    const int Group = 4;
    const float Distance = 0.42f, Size = 0.2f, Pace = 0.3f, Race = 0.05f, Celebration = 1.6f;

    static readonly Color calm = Color.Hex("#FFE49A");

    readonly List<Line> burning = [];
    float step, sinceStep, left;
    int direction = 1;

    protected override void OnCreate()
    {
        foreach (var half in halves)
        {
            var length = half.Zip(half.Skip(1), Vector2.Distance).Sum();
            var gap = length / MathF.Round(length / Distance);
            Add(half, Size, gap, Color.Hex("#6E66D8"));
            burning.Add(Add(half, Size * 2.5f, gap * Group, calm.WithAlpha(0.3f)));
            burning.Add(Add(half, Size, gap * Group, calm));
            step = gap;
        }
    }

    Line Add(Vector2[] half, float width, float gap, Color color) => Node.Add("Lamps").Add(new Line(half)
    {
        Width = width,
        Dashes = (0.001f, gap - 0.001f),
        Colors = [color],
        SortingOrder = 3,
    });

    /// <param name="goal">Where the puck went in: -1 is the left end.</param>
    public void Celebrate(int goal, Color color)
    {
        (left, direction) = (Celebration, -goal);
        Show(color);
    }

    protected override void OnUpdate()
    {
        if (left > 0 && (left -= Time.Delta) <= 0) Show(calm);
        sinceStep += Time.Delta;
        if (sinceStep < (left > 0 ? Race : Pace)) return;
        sinceStep = 0;
        foreach (var line in burning) line.DashOffset += direction * step;
    }

    void Show(Color color)
    {
        foreach (var line in burning) line.Colors = [color.WithAlpha(line.Colors[0].A)];
    }
}
