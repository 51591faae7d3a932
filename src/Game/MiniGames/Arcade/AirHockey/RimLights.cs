namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>
/// The lamps in the table's rim. Some of them are lit, and their light runs on. At a goal it races away from there in the scorer's colour.
/// </summary>
sealed class RimLights : Component
{
    /// <summary>One of this many lamps is lit.</summary>
    const int Group = 4;
    const float Pace = 0.3f, Race = 0.05f, Celebration = 1.6f;

    static readonly Color calm = Color.Hex("#FFE49A");

    readonly List<(Sprite Light, Vector2[] Half, int First)> burning = [];
    float sinceStep, left;
    int step, direction = 1;

    protected override void OnPlaced()
    {
        foreach (var name in (ReadOnlySpan<string>)["upper", "lower"])
        {
            var half = AirHockeyScene.Art.Points("2-table", name);
            for (var i = 0; i < half.Length; i += Group) burning.Add((AirHockeyScene.Art.Put(Node, "lamp", half[i], order: 3), half, i));
        }
        Show(calm);
    }

    /// <param name="goal">The end of the table where the puck went in: -1 is the left one.</param>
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
        (sinceStep, step) = (0, (step + direction + Group) % Group);
        foreach (var (light, half, first) in burning) light.Node.Position = half[first + step];
    }

    void Show(Color color)
    {
        foreach (var (light, _, _) in burning) light.Tint = color;
    }
}
