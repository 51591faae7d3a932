namespace Common.Characters.Roster;

/// <summary>Shows who is in the hall, with one pulse, when the hall is full; further calls within 0.3 seconds are ignored.</summary>
public sealed class PopupMaxPersonInScene : Component
{
    const float DelayClick = 0.3f;

    bool isPulsing;

    public required PulsePanel PulsePanel { get; init; }

    /// <summary>The faces of all dolls that are in the hall.</summary>
    public required IReadOnlyList<AvatarVisualComponent> Faces { get; init; }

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

    IEnumerator Pulse()
    {
        isPulsing = true;
        AudioController.PlaySound("sfx_button_wrong");
        foreach (var (face, doll) in Faces.Zip(MaxPersonInScene.Instance?.Floor.ActiveDollsInReception ?? []))
            face.SetParams(doll.SkinIndex);
        PulsePanel.StartPulsation();
        yield return Wait.Seconds(DelayClick);
        isPulsing = false;
    }
}
