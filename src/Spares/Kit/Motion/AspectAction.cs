namespace Spares.Kit.Motion;

[Flags]
public enum ScreenAspect { _4x3 = 1, _3x2 = 2, _16x10 = 4, _17x10 = 8 }

/// <summary>The window's width compared with a reference.</summary>
[Flags]
public enum Ratio { Smaller = 1, Bigger = 2, Equals = 4 }

/// <summary>Calls back when the window's shape meets a condition: at once, and whenever it begins to do so.</summary>
public sealed class AspectAction(Func<float, bool> isMeant) : Component
{
    const float Tolerance = 0.01f;

    /// <summary>The widest aspect (width divided by height) that still counts as each shape.</summary>
    static readonly (float Widest, ScreenAspect Shape)[] shapes =
        [(1.4f, ScreenAspect._4x3), (1.55f, ScreenAspect._3x2), (1.65f, ScreenAspect._16x10), (float.MaxValue, ScreenAspect._17x10)];

    bool wasMeant;

    public event Action? OnSelectedRatio;

    public static AspectAction For(ScreenAspect meant) =>
        new(aspect => meant.HasFlag(Array.Find(shapes, shape => aspect <= shape.Widest).Shape));

    public static AspectAction For(Ratio meant, float reference) => new(aspect =>
    {
        var ratio = reference / aspect;
        return meant.HasFlag(MathF.Abs(ratio - 1) < Tolerance ? Ratio.Equals : ratio > 1 ? Ratio.Smaller : Ratio.Bigger);
    });

    protected override void OnEnable()
    {
        Screen.Resized += Check;
        Check();
    }

    protected override void OnDisable()
    {
        Screen.Resized -= Check;
        wasMeant = false;
    }

    void Check()
    {
        var isNow = isMeant(Screen.Aspect);
        if (isNow && !wasMeant) OnSelectedRatio?.Invoke();
        wasMeant = isNow;
    }
}
