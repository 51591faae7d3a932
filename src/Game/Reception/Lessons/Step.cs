using Common.Kit.Lessons;

namespace Game.Reception.Lessons;

/// <summary>One step of the first lesson: what the hand shows, and what happens around it.</summary>
public sealed class Step(TutorialSteps currentStep)
{
    public TutorialSteps currentStep { get; } = currentStep;
    public TutorialAnimations fingerAnimation { get; init; }

    /// <summary>True to darken everything but the place at which the hand points.</summary>
    public bool NeedFade { get; init; }

    /// <summary>True to keep the door beside the lesson closed while the screen is darkened, see <see cref="DoorMaskView"/>.</summary>
    public bool isHideDoorMask { get; init; }

    /// <summary>Seconds from the beginning of the step until the hand comes.</summary>
    public float timeForStart { get; init; } = 0.4f;

    /// <summary>Seconds from the end of this step until the next one begins.</summary>
    public float timeForNextState { get; init; } = 0.2f;

    /// <summary>The place at which the hand points; null while it isn't there.</summary>
    public Func<FingerPlace?>? targetPosition { get; init; }

    /// <summary>The place at which a drag ends.</summary>
    public Func<FingerPlace?>? finishPosition { get; init; }

    /// <summary>What has to be done first, if the child has taken another way; null if the step itself can be done.</summary>
    public Func<Pointing?>? Detour { get; init; }

    /// <summary>True when the child has got there in some other way, or was quicker than the lesson.</summary>
    public Func<bool>? IsDone { get; init; }

    /// <summary>The stage that keeps view and doll in place during the step.</summary>
    public LessonStage? Stage { get; init; }

    /// <summary>Raised before the lesson begins, if this is the first step that is shown.</summary>
    public event Action? prestateEvent;

    public event Action? stateEvent, endEvent;

    internal void Prepare() => prestateEvent?.Invoke();
    internal void Begin() => stateEvent?.Invoke();
    internal void End() => endEvent?.Invoke();

    internal Pointing? Pointing
    {
        get
        {
            if (Stage?.IsSet == false) return null;
            if (Detour?.Invoke() is { } first) return first;
            return targetPosition?.Invoke() is { } from ? new(fingerAnimation, from, finishPosition?.Invoke()) : null;
        }
    }
}
