using Game.Kit.Motion;

namespace Game.Kit.Retracting;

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

    /// <summary>It wobbles when it has arrived.</summary>
    public Jelly? ShowJelly { get; init; }

    /// <summary>It leaves at the height where it is.</summary>
    public bool HideOnlyPosX { get; init; }

    /// <summary>Hidden, it takes no part in anything.</summary>
    public bool DeactivateOnHide { get; init; }

    public string ShowSound { get; init; } = "";
    public string HideSound { get; init; } = "";

    public RetractState CurrentRetractState { get; private set; }
    public bool IsShown => CurrentRetractState == RetractState.Shown;
    public bool IsHidden => CurrentRetractState == RetractState.Hidden;

    /// <param name="delay">Seconds before it moves; it counts as coming at once.</param>
    public Tween Show(float? time = null, float delay = 0)
    {
        Node.Active = true;
        AudioController.PlaySound(ShowSound);
        return Slide(ShowPosition, time, delay, RetractState.ShowStart, OnStartShow, () =>
        {
            ShowJelly?.Apply(Node);
            CurrentRetractState = RetractState.Shown;
            OnCompleteShow?.Invoke();
        });
    }

    /// <inheritdoc cref="Show"/>
    public Tween Hide(float? time = null, float delay = 0)
    {
        AudioController.PlaySound(HideSound);
        return Slide(HideOnlyPosX ? Node.Position with { X = HiddenPosition.X } : HiddenPosition, time, delay, RetractState.HideStart, OnStartHide, () =>
        {
            CurrentRetractState = RetractState.Hidden;
            if (DeactivateOnHide) Node.Active = false;
            OnCompleteHide?.Invoke();
        });
    }

    Tween Slide(Vector2 goal, float? time, float delay, RetractState state, Action? started, Action arrived)
    {
        slide?.Kill();
        CurrentRetractState = state;
        started?.Invoke();
        return slide = Node.MoveLocalTo(goal, time ?? Duration).With(Ease).After(delay).OnDone(arrived);
    }

    /// <summary>At once, and nobody hears of it.</summary>
    public void SetOnShowPos() => Put(ShowPosition, RetractState.Shown);

    /// <inheritdoc cref="SetOnShowPos"/>
    public void SetOnHidePos() => Put(HiddenPosition, RetractState.Hidden);

    void Put(Vector2 place, RetractState state)
    {
        slide?.Kill();
        (Node.Position, CurrentRetractState) = (place, state);
    }
}
