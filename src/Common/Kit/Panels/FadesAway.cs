namespace Common.Kit.Panels;

/// <summary>
/// Opens and closes a panel. A closed one fades for a moment, while touches and Escape already reach what lies behind it.
/// </summary>
public sealed class FadesAway : Component
{
    Tween? fade;

    AlphaGroup Look => field ??= Node.Get<AlphaGroup>() ?? Node.Add<AlphaGroup>();

    public float Seconds { get; init; } = 0.2f;

    /// <summary>Whether the panel can be answered. One that only fades can't.</summary>
    public bool IsOpen => Node.Active && Look.BlocksTouches;

    public void Open()
    {
        fade?.Kill();
        Node.Active = false; // one that still fades begins anew
        Look.Alpha = 1;
        Listen(true);
        Node.Active = true;
    }

    /// <summary>Closes the panel. The task ends when nothing of it is seen any more.</summary>
    public Task Close()
    {
        if (!IsOpen) return Task.CompletedTask;
        Listen(false);
        fade = Look.FadeTo(0, Seconds).With(Ease.InQuad).InRealTime().OnDone(() => Node.Active = false);
        return fade.AsTask();
    }

    void Listen(bool listens)
    {
        Look.BlocksTouches = listens;
        foreach (var way in Node.AllBelow<ClosesOnBack>()) way.Enabled = listens;
    }
}
