namespace Game.MiniGames.Fashion.Clothes;

/// <summary>Opens and closes the two halves, and lets fluff fly off the cloth.</summary>
sealed class ScissorsAnimation(Particles particle) : Component
{
    const float Open = 15, Snips = 3.4f;

    /// <summary>The screw's distance from the node, which is at the middle of the blades, where they cut.</summary>
    const float Screw = -1;

    readonly List<Node> halves = [];
    bool isCutting;
    float time;

    protected override void OnCreate()
    {
        foreach (var side in (int[])[1, -1])
        {
            var half = Atelier.Art.Put(Node, "scissors", new(Screw, 0), side < 0 ? 1 : 0);
            half.FlipY = side < 0;
            halves.Add(half.Node);
        }
        Atelier.Art.Put(Node, "screw", new(Screw, 0), 2);
        Show(Open);
    }

    public void Cut(bool play)
    {
        (isCutting, time) = (play, 0);
        if (play) particle.Play();
        else particle.Stop();
        if (!play) Show(Open);
    }

    protected override void OnUpdate()
    {
        if (!isCutting) return;
        time += Time.Delta;
        Show(Open * (0.55f + 0.45f * MathF.Cos(time * Snips * MathF.Tau)));
    }

    void Show(float angle) => (halves[0].Rotation, halves[1].Rotation) = (angle, -angle);
}
