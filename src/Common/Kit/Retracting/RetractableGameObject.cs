namespace Common.Kit.Retracting;

public enum RetractState { None = 0, ShowStart = 1, Shown = 2, HideStart = 3, Hidden = 4 }

/// <summary>
/// A tool that slides onto the stage when it is needed, and away again. Turning round halfway is fine: the end of the broken-off slide
/// is never reported.
/// </summary>
public sealed class RetractableGameObject : Component
{
    Tween? slide;

    public event Action? OnStartShow, OnCompleteShow, OnStartHide, OnCompleteHide;

    /// <summary>In the parent's space.</summary>
    public required Vector2 ShowPosition { get; set; }
    public required Vector2 HiddenPosition { get; set; }

    public float Duration { get; init; } = 0.4f;
    public Ease Ease { get; init; } = Ease.InOutSine;

    /// <summary>Of the way out, where it differs from the way in.</summary>
    public float? HideDuration { get; init; }
    public Ease? HideEase { get; init; }

    /// <summary>It wobbles when it has arrived.</summary>
    public Jelly? ShowJelly { get; init; }

    /// <summary>It wobbles at its hidden place, and counts as hidden after that.</summary>
    public Jelly? HideJelly { get; init; }

    /// <summary>The next show first jumps to the hidden place, wherever it stood until then.</summary>
    public bool ResetFirstTimeToHidePos { get; set; }

    /// <summary>It leaves at the height where it is.</summary>
    public bool HideOnlyPosX { get; init; }

    /// <summary>Hidden, it takes no part in anything.</summary>
    public bool DeactivateOnHide { get; init; }

    /// <summary>As it sets off, and as it arrives.</summary>
    public string ShowSound { get; init; } = "";
    public string ShownSound { get; init; } = "";
    public string HideSound { get; init; } = "";
    public string HiddenSound { get; init; } = "";

    public RetractState CurrentRetractState { get; private set; }
    public bool IsShown => CurrentRetractState == RetractState.Shown;
    public bool IsHidden => CurrentRetractState == RetractState.Hidden;

    /// <param name="delay">Seconds before it moves; it counts as coming at once.</param>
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

    /// <summary>At once, and nobody hears of it.</summary>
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
