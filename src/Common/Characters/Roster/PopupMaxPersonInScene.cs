namespace Common.Characters.Roster;

/// <summary>
/// Pulses once when the hall is full, and shows how one of the dolls goes home into the row. Further calls within 0.3 seconds are ignored.
/// </summary>
public sealed class PopupMaxPersonInScene : Component
{
    const float DelayClick = 0.3f, BeforeLeaving = 0.7f, LeavingSeconds = 0.8f;

    bool isPulsing;
    Tween? leaving;

    public required PulsePanel PulsePanel { get; init; }

    /// <summary>The faces of all dolls that are in the hall.</summary>
    public required IReadOnlyList<AvatarVisualComponent> Faces { get; init; }

    /// <summary>The card into which one of the dolls goes.</summary>
    public required Node Home { get; init; }

    protected override void OnEnable() => MaxPersonInScene.OnMaxPersonInSceneReached += EnablePulse;

    protected override void OnDisable()
    {
        MaxPersonInScene.OnMaxPersonInSceneReached -= EnablePulse;
        isPulsing = false;
    }

    public void EnablePulse()
    {
        if (!isPulsing) Run(Pulse());
    }

    /// <summary>Moves one of the guests to the card and back, as the player could do.</summary>
    void LeadHome(Node guest)
    {
        leaving?.Rewind();
        guest.SiblingIndex = guest.Parent!.Children.Count - 1; // in front of the card
        leaving = guest.MoveLocalTo(Home.Position, LeavingSeconds).After(BeforeLeaving).With(Ease.InOutSine).InRealTime();
    }

    IEnumerator Pulse()
    {
        isPulsing = true;
        AudioController.PlaySound("sfx_button_wrong");
        foreach (var (face, doll) in Faces.Zip(MaxPersonInScene.Instance?.Floor.ActiveDollsInReception ?? []))
            face.SetParams(doll.SkinIndex);
        PulsePanel.StartPulsation();
        LeadHome(Faces[Faces.Count / 2].Node.Parent!);
        yield return Wait.Seconds(DelayClick);
        isPulsing = false;
    }
}
