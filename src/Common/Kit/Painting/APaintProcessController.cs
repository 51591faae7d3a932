namespace Common.Kit.Painting;

/// <summary>
/// Turns the pointer into strokes of the chosen tool. A stroke begins on a node that is a work space. When the finger lifts, wherever that
/// is, the stroke ends, is kept, and its sound stops. Games define the tools and how a painting is kept.
/// </summary>
public abstract class APaintProcessController : Component
{
    /// <summary>The node layer of surfaces that can be painted on, and of things that cover them.</summary>
    public const int Layer = 8;

    public const string WorkSpace = "workSpace", Sponge = "sponge", Palette = "Palitra";

    const float Speed = 0.5f;

    Vector2 before;
    bool canPaint, isInHand;

    public IPaintProcess? Process { get; private set; }

    public PaintingTexture? PaintingTexture { get; set; }

    public Color Color { get; private set; } = Color.Black;
    public int MaterialIndex { get; private set; }
    public float Size { get; private set; } = 1;

    /// <summary>The smallest size that can be chosen with two fingers or the wheel.</summary>
    public float MinScale { get; init; } = 0.5f;
    public float MaxScale { get; init; } = 1;

    /// <summary>Called when a stroke begins.</summary>
    public event Action? startPaint;

    /// <summary>Makes a node with a collider a surface on which strokes can begin.</summary>
    public static void MakeWorkSpace(Node node) => (node.Layer, node.Tag) = (Layer, WorkSpace);

    /// <summary>Changes the tool. The new one gets the colour, pattern and size that were chosen last.</summary>
    public void SetProcess(IPaintProcess process)
    {
        FinishProcess();
        if (PaintingTexture is not { } texture) return;
        Process = process;
        process.Init(texture);
        SetLine();
    }

    /// <summary>Puts the tool away. A stroke that is still being painted is kept.</summary>
    public void FinishProcess()
    {
        Release();
        Process = null;
    }

    public void SetColor(Color color)
    {
        Color = color;
        SetLine();
    }

    public void SetMaterial(int index)
    {
        MaterialIndex = index;
        SetLine();
    }

    public void SetSize(float size)
    {
        Size = size;
        Process?.SetLineSize(size);
    }

    void SetLine() => Process?.SetLineProperties(Color, Size, MaterialIndex);

    /// <summary>Stores the painting. Called after each stroke that changed something.</summary>
    protected abstract void Save();

    /// <summary>Whether painting is allowed now.</summary>
    protected virtual bool AdditionalConditions() => true;

    /// <summary>The top-most node of the painting layer under a point; null if something else covers it.</summary>
    protected static Node? CheckPoint(Vector2 world)
    {
        var hits = Physics.At(world, 1 << Layer);
        return hits.Length == 0 || Array.Exists(hits, hit => hit.Node.Tag == Palette) ? null : hits[0].Node;
    }

    static bool IsWorkSpace(Vector2 world) => CheckPoint(world)?.Tag is WorkSpace or Sponge;

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        isInHand &= Pointer.IsDown;
        if ((isInHand || (Pointer.WentDown && !Pointer.IsOnInterface)) && Process != null && AdditionalConditions() && IsWorkSpace(finger))
            Press(finger);
        if (canPaint && !Pointer.HasSecond && Crosses(finger)) Follow(before, finger);
        if (canPaint && (!Pointer.IsDown || !AdditionalConditions())) Release();
        before = finger;
        if (Process != null && Pointer.Pinch != 1) SetSize(Math.Clamp(Size * MathF.Pow(Pointer.Pinch, Speed), MinScale, MaxScale));
    }

    /// <summary>Lets a finger that is down already, because it has brought the tool, begin a stroke when it reaches the surface.</summary>
    public void TakeInHand() => isInHand = true;

    /// <summary>Begins a stroke at this place.</summary>
    protected void Press(Vector2 finger)
    {
        (canPaint, Pointer.IsHolding, isInHand) = (true, true, false);
        before = finger;
        DefaultHintService.SeeWork();
        Process!.StartProcess(finger);
        startPaint?.Invoke();
    }

    /// <summary>Continues the stroke by the finger's way since the last frame.</summary>
    protected virtual void Follow(Vector2 from, Vector2 finger) => Process?.Process(finger);

    /// <summary>Whether the way since the last frame touches the surface: a fast finger may cross all of it between two frames.</summary>
    bool Crosses(Vector2 finger) =>
        IsWorkSpace(finger) || IsWorkSpace(before)
            || (finger != before && Physics.Ray(before, finger - before, Vector2.Distance(before, finger), 1 << Layer).Length > 0);

    void Release()
    {
        if (!canPaint) return;
        canPaint = false;
        Process?.FinishProcess(Save);
    }

    protected override void OnDisable() => Release();
}
