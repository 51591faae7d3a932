namespace Common.Kit.Retracting;

public enum RetractState { None = 0, ShowStart = 1, Shown = 2, HideStart = 3, Hidden = 4 }

/// <summary>
/// A tool that slides onto the stage when it is needed, and away again. It can turn round halfway; the end of the interrupted slide is then
/// never reported.
/// </summary>
public sealed class RetractableGameObject : Component
{
    Tween? slide;

    public event Action? OnStartShow, OnCompleteShow, OnStartHide, OnCompleteHide;

    /// <summary>The places of the tool in its parent's space.</summary>
    public required Vector2 ShowPosition { get; set; }
    public required Vector2 HiddenPosition { get; set; }

    public float Duration { get; init; } = 0.4f;
    public Ease Ease { get; init; } = Ease.InOutSine;

    /// <summary>The duration and ease of the way out, if they differ from those of the way in.</summary>
    public float? HideDuration { get; init; }
    public Ease? HideEase { get; init; }

    /// <summary>The wobble of the tool when it has arrived.</summary>
    public Jelly? ShowJelly { get; init; }

    /// <summary>The wobble of the tool at its hidden place, after which it counts as hidden.</summary>
    public Jelly? HideJelly { get; init; }

    /// <summary>Whether the next <see cref="Show"/> starts at the hidden place, wherever the tool stands now.</summary>
    public bool ResetFirstTimeToHidePos { get; set; }

    /// <summary>Whether the tool keeps its height when it leaves.</summary>
    public bool HideOnlyPosX { get; init; }

    /// <summary>Whether the tool's node is deactivated while it is hidden.</summary>
    public bool DeactivateOnHide { get; init; }

    /// <summary>The sounds of the start and the end of each way.</summary>
    public string ShowSound { get; init; } = "";
    public string ShownSound { get; init; } = "";
    public string HideSound { get; init; } = "";
    public string HiddenSound { get; init; } = "";

    public RetractState CurrentRetractState { get; private set; }
    public bool IsShown => CurrentRetractState == RetractState.Shown;
    public bool IsHidden => CurrentRetractState == RetractState.Hidden;

    /// <param name="delay">Seconds before the tool moves. Its state changes at once.</param>
    public Tween Show(float? time = null, float delay = 0)
    {
        Node.Active = true;
        if (ResetFirstTimeToHidePos) SetOnHidePos();
        ResetFirstTimeToHidePos = false;
        AudioController.PlaySound(ShowSound);
        return Slide(ShowPosition, time ?? Duration, Ease, delay, RetractState.ShowStart, OnStartShow, () =>
        {
            AudioController.PlaySound(ShownSound);
            ShowJelly?.Apply(Node);
            CurrentRetractState = RetractState.Shown;
            OnCompleteShow?.Invoke();
        });
    }

    /// <inheritdoc cref="Show"/>
    public Tween Hide(float? time = null, float delay = 0)
    {
        AudioController.PlaySound(HideSound);
        var place = HideOnlyPosX ? Node.Position with { X = HiddenPosition.X } : HiddenPosition;
        return Slide(place, time ?? HideDuration ?? Duration, HideEase ?? Ease, delay, RetractState.HideStart, OnStartHide, () =>
        {
            AudioController.PlaySound(HiddenSound);
            if (HideJelly == null) CompleteHide();
            else slide = HideJelly.Apply(Node).OnDone(CompleteHide);
        });
    }

    void CompleteHide()
    {
        CurrentRetractState = RetractState.Hidden;
        if (DeactivateOnHide) Node.Active = false;
        OnCompleteHide?.Invoke();
    }

    Tween Slide(Vector2 goal, float time, Ease ease, float delay, RetractState state, Action? started, Action arrived)
    {
        slide?.Kill();
        CurrentRetractState = state;
        started?.Invoke();
        return slide = Node.MoveLocalTo(goal, time).With(ease).After(delay).OnDone(arrived);
    }

    /// <summary>Puts the tool there at once, without an event.</summary>
    public void SetOnShowPos()
    {
        Node.Active = true;
        Put(ShowPosition, RetractState.Shown);
    }

    /// <inheritdoc cref="SetOnShowPos"/>
    public void SetOnHidePos() => Put(HiddenPosition, RetractState.Hidden);

    void Put(Vector2 place, RetractState state)
    {
        slide?.Kill();
        (Node.Position, CurrentRetractState) = (place, state);
    }
}
