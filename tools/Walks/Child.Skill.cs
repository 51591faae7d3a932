namespace Walks;

/// <summary>How a child of five plays games of skill: it reacts late, aims roughly, and taps quickly.</summary>
public sealed partial class Child
{
    /// <summary>The seconds until it reacts to what it sees, and those from one tap to the next.</summary>
    public const float Late = 0.6f, Beat = 1 / 3f;

    /// <summary>How far the finger may miss its goal, in pixels of a screen that is 720 high.</summary>
    const float Beside = 60;

    const float Touch = 0.08f, FindsOut = 12;

    /// <summary>Watches until a hand shows what to do, the first time. Without a hand, the child takes long to find out.</summary>
    public void Learn()
    {
        for (var end = Now + FindsOut; Hand == null && Now < end;) host.Step();
        Wait(Late);
    }

    /// <summary>The place that the finger hits when it aims at this one.</summary>
    public Vector2 Near(Vector2 place) =>
        place + Vector2.UnitX.Turned(Pick(360)) * (Beside * MathF.Sqrt(Pick(1001) / 1000f) * Screen.Height / 720f);

    /// <summary>Taps once in a quick series, and waits until the next tap.</summary>
    /// <param name="world">The place in the world at which the child aims.</param>
    public void Drum(Vector2 world)
    {
        var at = Near(Camera.Main!.ToScreen(world));
        host.Press(at).Run(Touch).Release(at).Run(Beat - Touch);
    }
}
