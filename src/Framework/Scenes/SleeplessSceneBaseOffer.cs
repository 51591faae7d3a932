namespace Ovra;

/// <summary>Decides between two scenes whether the computer may go to sleep in the next one.</summary>
public abstract class SleeplessSceneBaseOffer : ISceneOffer
{
    public int priority => 80;
    public bool type => false;
    public string? OfferScene => null;

    /// <summary>The names of the scenes in which the screen has to stay on.</summary>
    public abstract IReadOnlyCollection<string>? ScenesList { get; }

    /// <summary>Whether the screen stays on in every scene.</summary>
    protected virtual bool IsNeverSleepScreen => false;

    public bool IsValid
    {
        get
        {
            if (ScenesList is { Count: > 0 }) return true;
            SetNeverSleep(false);
            return false;
        }
    }

    public bool IsEmpty
    {
        get
        {
            if (IsNeverSleepScreen) SetNeverSleep(true);
            return IsNeverSleepScreen || ScenesList is not { Count: > 0 };
        }
    }

    protected virtual bool IsNotSleep(string target_scene) => ScenesList?.Contains(target_scene) == true;

    public bool CanBeShown(string current_scene, string target_scene) => false;

    public OfferReply TryShow(string current_scene, string target_scene)
    {
        if (current_scene != target_scene) SetNeverSleep(IsNotSleep(target_scene));
        return OfferReply.Skipped;
    }

    /// <summary>Keeps the screen on, or leaves it to the computer's own settings.</summary>
    public static void SetNeverSleep(bool never) => Screen.NeverSleeps = never;
}
