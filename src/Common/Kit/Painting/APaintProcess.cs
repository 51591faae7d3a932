namespace Common.Kit.Painting;

/// <summary>
/// The base of all painting tools: they work on one surface, make their sound while the finger moves, and have a colour and a size.
/// </summary>
public abstract class APaintProcess(PaintingState type, string? sound = null) : IPaintProcess
{
    bool startActionOnNail;

    protected PaintingTexture Texture { get; private set; } = null!;
    protected Color Color { get; private set; } = Color.Black;

    /// <summary>The chosen size, as a factor of the tool's usual size.</summary>
    protected float Size { get; private set; } = 1;
    protected int IndexBrush { get; private set; }

    /// <summary>The way from the finger to the tool's tip, which works beside the finger so that the child can see it.</summary>
    public Vector2 Offset { get; init; }

    public bool IsProcessStarted { get; private set; }

    /// <summary>The largest number of points in one stroke.</summary>
    public int MaxCount { get; init; } = int.MaxValue;

    public PaintingState GetProcessType() => type;

    public virtual void Init(PaintingTexture texture) => Texture = texture;

    public void SetLineProperties(Color color, float size, int indexBrush) => (Color, Size, IndexBrush) = (color, size, indexBrush);

    public void SetLineSize(float size) => Size = size;

    public void StartProcess(Vector2 finger)
    {
        (IsProcessStarted, startActionOnNail) = (true, false);
        Begin(finger + Offset);
    }

    public void Process(Vector2 finger)
    {
        if (!IsProcessStarted || !Paint(finger + Offset)) return;
        startActionOnNail = true;
        if (sound != null) AudioController.PlayUnlessPlaying(sound);
    }

    public void FinishProcess(Action? callback)
    {
        if (!IsProcessStarted) return;
        IsProcessStarted = false;
        Texture.EndStroke();
        if (sound != null) AudioController.StopSound(sound, StreamGroup.FX);
        End();
        if (startActionOnNail) callback?.Invoke();
    }

    protected virtual void Begin(Vector2 tip) { }

    /// <returns>Whether something was painted.</returns>
    protected abstract bool Paint(Vector2 tip);

    protected virtual void End() { }
}
