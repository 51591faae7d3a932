namespace Walks;

/// <summary>How a child of five plays games of skill: it sees late, aims roughly, and drums with its finger.</summary>
public sealed partial class Child
{
    /// <summary>Seconds until it answers what it sees, and from one tap to the next.</summary>
    public const float Late = 0.6f, Beat = 1 / 3f;

    /// <summary>So far beside its finger lands at most, in pixels of a screen that is 720 high.</summary>
    const float Beside = 60;

    const float Touch = 0.08f, FindsOut = 12;

    /// <summary>The first time it looks on until a hand shows what to do. Without one it takes long to find that out.</summary>
    public void Learn()
    {
        for (var end = Now + FindsOut; Hand == null && Now < end;) host.Step();
        Wait(Late);
    }

    /// <summary>Where its finger lands when it aims there.</summary>
    public Vector2 Near(Vector2 place) =>
        place + Vector2.UnitX.Turned(Pick(360)) * (Beside * MathF.Sqrt(Pick(1001) / 1000f) * Screen.Height / 720f);

    /// <summary>One tap of many, and the pause until the next one.</summary>
    /// <param name="world">Where it aims.</param>
    public void Drum(Vector2 world)
    {
        var at = Near(Camera.Main!.ToScreen(world));
        host.Press(at).Run(Touch).Release(at).Run(Beat - Touch);
    }
}
