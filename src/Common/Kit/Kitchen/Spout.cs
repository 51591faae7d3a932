namespace Common.Kit.Kitchen;

/// <summary>
/// A mouth from which liquid runs into whatever stands below. The stream falls, thins, reaches the surface at any height and splashes
/// there; when the spout is closed, the last drops fall. Put it on a node at the vessel's lip or the machine's nozzle.
/// </summary>
public sealed class Spout : Component
{
    const int Points = 12;
    const float FirstSpeed = 1.6f, Gravity = 26, Sideways = 0.9f, SoundFade = 0.25f;

    Node? stage;
    Liquid? target;
    Func<float> surface = null!;
    Line stream = null!, shine = null!;
    Particles spray = null!;
    PlayingSound? sound;
    float head, tail;
    bool isOpen;

    /// <summary>The place that the liquid has left, and how fast it moves sideways. Where the vessel goes afterwards is no matter.</summary>
    Vector2 mouth;
    float leaning;

    /// <summary>The width of the stream at the mouth, in units.</summary>
    public float Width { get; set; } = 0.2f;

    public Color Color { get; set; } = Liquid.Water;

    /// <summary>The liquid that runs out. Its level falls while the spout is open.</summary>
    public Liquid? Content { get; init; }

    /// <summary>The sound while the spout is open. Its pitch rises as the vessel below fills. "" is silent.</summary>
    public string Sound { get; set; } = "pour";

    /// <summary>Whether the stream splashes; false for thick liquids, such as cream.</summary>
    public bool Splashes { get; init; } = true;

    /// <summary>Whether the stream has reached the surface below.</summary>
    public bool HasLanded { get; private set; }

    /// <summary>
    /// Opens the spout for some seconds. The liquid below rises and takes on the stream's colour by the amount that is added.
    /// </summary>
    /// <param name="level">The final level of the liquid below.</param>
    /// <param name="becomes">The final colour of the liquid below, if that isn't the mixture of both.</param>
    public async Task Pour(Liquid into, float level, float seconds = 1, Color? becomes = null)
    {
        if (into.Level == 0) into.Tint = Color;
        var mixture = becomes ?? Color.Lerp(into.Tint, Color, Math.Clamp((level - into.Level) / level, 0, 1));
        if (into.Tint != mixture) into.TintTo(mixture, seconds);
        Open(into);
        into.RiseTo(level, seconds);
        await Run(seconds);
    }

    /// <summary>Opens the spout for some seconds over something that shows no liquid, such as a funnel.</summary>
    /// <inheritdoc cref="Open(Node, int, Func{float})"/>
    public async Task Pour(Node behind, int order, float surface, float seconds = 1)
    {
        Open(behind, order, () => surface);
        await Run(seconds);
    }

    async Task Run(float seconds)
    {
        Content?.RiseTo(Content.Level * 0.35f, seconds);
        await Delay.Seconds(seconds);
        Close();
    }

    /// <param name="wall">The height in the world at which the stream meets the vessel's wall, if that isn't at its bottom.</param>
    public void Open(Liquid into, float wall = float.MinValue)
    {
        target = into;
        Begin(into.Node, into.SortingOrder + 1, () => MathF.Max(into.Surface.Y, wall));
    }

    /// <param name="behind">The stream is added to this node, so that it is sorted together with the node's pictures.</param>
    /// <param name="order">The stream's sorting order.</param>
    /// <param name="surface">Returns the height at which the stream ends, in the world.</param>
    public void Open(Node behind, int order, Func<float> surface)
    {
        target = null;
        Begin(behind, order, surface);
    }

    void Begin(Node place, int order, Func<float> end)
    {
        if (stage is { IsAlive: true }) stage.Destroy();
        (surface, head, tail, isOpen, HasLanded) = (end, 0, 0, true, false);
        stage = place.Add("Stream");
        stream = stage.Add(new Line
        {
            SortingOrder = order, Colors = [Color, Color.Lerp(Color, Color.White, 0.25f), Color], Width = Width, EndWidth = Width * 0.62f,
        });
        shine = stage.Add(new Line
        {
            SortingOrder = order, Colors = [Color.White.WithAlpha(0.75f), Color.White.WithAlpha(0.3f)], Width = Width * 0.24f,
            EndWidth = Width * 0.1f,
        });
        spray = stage.Add("Spray").Add(new Particles(KitchenEffects.Spray, order + 1)
        {
            StartsByItself = false, Tint = Color.Lerp(Color, Color.White, 0.35f).WithAlpha(1),
        });
        sound = Sound == "" ? null : AudioController.PlaySound(Sound);
        Show();
    }

    /// <summary>Closes the spout. Liquid that has left the mouth still falls.</summary>
    public void Close()
    {
        isOpen = false;
        sound?.Stop(SoundFade);
        sound = null;
    }

    protected override void OnUpdate()
    {
        if (stage is not { IsAlive: true }) return;
        head += Time.Delta;
        if (!isOpen) tail += Time.Delta;
        if (target is { IsAlive: true }) sound?.Pitch(0.8f + 0.5f * target.Level);
        Show();
    }

    void Show()
    {
        if (isOpen) (mouth, leaning) = (Node.WorldPosition, -MathF.Sin(Node.WorldRotation * (MathF.PI / 180)) * Sideways);
        var fall = TimeToFall(mouth.Y - surface());
        HasLanded |= head >= fall;
        if (tail >= fall)
        {
            spray.Stop();
            stage!.Destroy();
            stage = null;
            return;
        }
        var end = MathF.Min(head, fall);
        var way = Enumerable.Range(0, Points + 1).Select(i => tail + (end - tail) * i / Points)
            .Select(time => stage!.FromWorld(mouth
                + new Vector2(leaning * time + 0.025f * MathF.Sin((float)Time.Now * 24 - time * 30) * time, -Way(time)))).ToArray();
        stream.SetPoints(way);
        shine.SetPoints(way.Select(point => point - new Vector2(Width * 0.2f, 0)));
        if (head < fall || !Splashes) return;
        spray.Node.Position = way[^1];
        if (!spray.IsRunning) spray.Play();
        target?.Ripple(0.5f, -0.35f * MathF.Abs(MathF.Sin((float)Time.Now * 15)));
    }

    static float Way(float time) => FirstSpeed * time + Gravity / 2 * time * time;

    static float TimeToFall(float way) =>
        way <= 0 ? 0.02f : (MathF.Sqrt(FirstSpeed * FirstSpeed + 2 * Gravity * way) - FirstSpeed) / Gravity;

    protected override void OnDisable()
    {
        Close();
        if (stage is { IsAlive: true }) stage.Destroy();
        stage = null;
    }
}
