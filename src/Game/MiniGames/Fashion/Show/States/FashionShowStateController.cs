namespace Game.MiniGames.Fashion.Show.States;

/// <summary>Changes from one place of the show to the next.</summary>
sealed class FashionShowStateController : Component
{
    const float BlinkTime = 0.35f;

    FashionShowState? current;

    public required ActionCamera actionCamera { get; init; }
    public required IReadOnlyList<FashionShowState> states { get; init; }

    /// <summary>The image that softens the cut between two places.</summary>
    public required Image Blink { get; init; }

    /// <summary>Changes to a state. The present state begins anew.</summary>
    public void SetState(FashionState state)
    {
        TurnOffState();
        SetState(states.FirstOrDefault(one => one.fashionState == state) ?? throw new ArgumentException($"The show has no place {state}."));
        actionCamera.SetPresetImmediate(current!.actionCameraPreset);
        Blink.Node.KillTweens();
        Blink.FadeTo(0, BlinkTime).From(1);
    }

    /// <summary>Shows a state without hiding the one before.</summary>
    public void SetState(FashionShowState state)
    {
        current = state;
        TurnOnState();
    }

    public T GetState<T>() where T : FashionShowState =>
        states.OfType<T>().FirstOrDefault() ?? throw new ArgumentException($"The show has no {typeof(T).Name}.");

    public void TurnOnState() => current!.Node.Active = true;

    public void TurnOffState()
    {
        if (current != null) current.Node.Active = false;
    }
}
