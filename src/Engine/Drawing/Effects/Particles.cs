using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>Shows an effect of many small pictures. It starts by itself unless <see cref="StartsByItself"/> is off.</summary>
public sealed class Particles : Renderer
{
    const float LongestStep = 0.05f;

    readonly ParticleSwarm swarm = new();
    readonly ParticleDrawing drawing = new();
    readonly HashSet<Collider> met = [];
    float elapsed, owed;
    bool isInInterface;
    Box bounds = Box.Nothing;

    public Particles(ParticleEffect effect, int order = 0) => (Effect, SortingOrder) = (effect, order);

    /// <summary>The effect that is shown. It may change at any time; particles that are already there keep their course.</summary>
    public ParticleEffect Effect
    {
        get;
        set
        {
            field = value;
            drawing.Load(value);
        }
    }

    /// <summary>Shades the pictures of all particles, also of those that are already there.</summary>
    public Shading? Shading { get; set; }

    public bool StartsByItself { get; set; } = true;

    /// <summary>True while new particles come.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>True while particles can be seen or are still to come.</summary>
    public bool IsPlaying => IsRunning || swarm.Count > 0;

    public int Count => swarm.Count;

    /// <summary>Raised when the last particle is gone.</summary>
    public event Action? Ended;

    /// <summary>
    /// Raised when particles meet a collider on a layer of <see cref="ParticleEffect.CollidesWith"/>, once a frame for each collider, also
    /// for triggers.
    /// </summary>
    public event Action<Collider>? Met;

    public override Box Bounds => bounds;

    /// <summary>
    /// Whether particles stay where they are when the node moves. In the interface they never do: panels move as a whole.
    /// </summary>
    bool StaysBehind => Effect.StaysBehind && !isInInterface;

    protected internal override Matrix3x2 ToWorld => StaysBehind ? Matrix3x2.Identity : Node.ToWorld;

    protected internal override Component MakeTwin() => new Particles(Effect);

    protected internal override void OnEnable()
    {
        isInInterface = Node.GetInParents<Canvas>() != null;
        if (StartsByItself) Play();
    }

    protected internal override void OnDisable() => Clear();

    /// <summary>Plays an effect once at a place in the world. Nodes whose effect is over are used again.</summary>
    public static Particles Show(ParticleEffect effect, Vector2 at, int sortingLayer = 0, int order = 1000)
    {
        var root = World.Scene?.Root ?? World.Persistent;
        return (root.Get<ParticlePool>() ?? root.Add(new ParticlePool())).Show(effect, at, sortingLayer, order);
    }

    /// <summary>Starts the effect anew, and all other effects below its node.</summary>
    public void Play()
    {
        foreach (var one in Node.AllBelow<Particles>()) one.Begin();
    }

    /// <summary>Stops new particles from coming; those that are there live out their time.</summary>
    public void Stop()
    {
        foreach (var one in Node.AllBelow<Particles>()) one.IsRunning = false;
    }

    public void Clear()
    {
        IsRunning = false;
        swarm.Clear();
        bounds = Box.Nothing;
    }

    /// <summary>Adds that many particles at once, whether the effect runs or not.</summary>
    public void Emit(int count)
    {
        var place = StaysBehind ? Node.ToWorld : Matrix3x2.Identity;
        for (var i = 0; i < count; i++) swarm.Add(Effect, place, drawing.Kinds);
    }

    void Begin()
    {
        (IsRunning, elapsed, owed) = (true, 0, 0);
        Emit((int)MathF.Round(Effect.Burst.Pick()));
        if (!Effect.StartsFull) return;
        for (var time = 0f; time < Effect.Life.To; time += LongestStep) Advance(LongestStep);
    }

    protected internal override void OnUpdate()
    {
        if (!IsPlaying) return;
        for (var left = Time.Delta; left > 0; left -= LongestStep) Advance(MathF.Min(left, LongestStep));
        if (met.Count > 0) Report();
        if (!IsPlaying) Ended?.Invoke();
    }

    void Report()
    {
        var all = met.ToArray();
        met.Clear();
        foreach (var collider in all)
            if (collider.IsAlive) Met?.Invoke(collider);
    }

    void Advance(float seconds)
    {
        swarm.Advance(Effect, seconds, ToWorld, Met == null ? null : met);
        if (IsRunning) EmitStream(seconds);
        bounds = swarm.Bounds(drawing.Radius);
    }

    void EmitStream(float seconds)
    {
        elapsed += seconds;
        owed += Effect.Rate * seconds;
        Emit((int)owed);
        owed -= (int)owed;
        if (elapsed < Effect.Seconds) return;
        elapsed -= Effect.Seconds;
        IsRunning = Effect.Loops;
        if (IsRunning) Emit((int)MathF.Round(Effect.Burst.Pick()));
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (swarm.Count > 0 && DrawnTint.A > 0) drawing.Draw(canvas, scale, swarm, Effect, DrawnTint, Shading);
    }

    protected internal override void OnCopied(Component original) => Shading = Shading?.Copy();

    protected internal override void OnDestroy() => drawing.Dispose();
}
