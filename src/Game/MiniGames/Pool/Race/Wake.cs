namespace Game.MiniGames.Pool.Race;

/// <summary>Rings and spray around a swimmer.</summary>
sealed class Wake(Swimmer swimmer, WaterSheet water, float size, float lean, int order) : Component
{
    WaterRings rings = null!;

    protected override void OnCreate()
    {
        rings = Node.Add(new WaterRings { Water = water, Size = size * 1.9f, Orders = (order + 2, order + 10) });
        swimmer.Skeleton.Moment += Hear;
    }

    protected override void OnDestroy() => swimmer.Skeleton.Moment -= Hear;

    protected override void OnUpdate()
    {
        Node.X = swimmer.Node.WorldPosition.X / SwimmingCompetitionScene.Scale + lean;
        (rings.IsInWater, rings.IsSwimming) = (swimmer.IsInWater, swimmer.Skeleton.Playing()?.Animation == "swim");
    }

    void Hear(string moment)
    {
        if (moment != "splash" || !swimmer.IsInWater) return;
        water.Stir(Node.X, 0.12f);
        WaterSplash.Show(Node.Parent!, new(Node.X + 2.2f * size, Node.Y), order + 11, size * 0.5f);
    }
}
