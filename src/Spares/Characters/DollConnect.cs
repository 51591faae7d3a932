namespace Spares.Characters;

/// <summary>Chooses an animation for a doll from time to time. Once allowed, it chooses one that is played with another doll.</summary>
public sealed class DollConnect : Component
{
    float time;
    bool isPaused;

    public Skeleton Doll { get => field ??= Node.GetBelow<Skeleton>() ?? Node.Require<Skeleton>(); init; }

    /// <summary>The seconds between two choices.</summary>
    public required float TimeToDoAction { get; init; }

    public required string[] DollActions { get; init; }
    public string[] DollActionWhitDolls { get; init; } = [];

    /// <summary>Whether the next choice is an animation with another doll.</summary>
    public bool isCanDoActionWhitOtherDoll { get; set; }

    /// <summary>The animation that was chosen last, and its length in seconds.</summary>
    public string currentAction { get; private set; } = "";
    public float timeAction { get; private set; }

    protected override void OnStart() => ResetTimer();

    protected override void OnUpdate()
    {
        if (isPaused) return;
        time -= Time.Delta;
        if (time < 0) DoAction();
    }

    public void ResetTimer() => time = TimeToDoAction;

    public void PauseAction() => isPaused = true;

    public void PlayAction() => isPaused = false;

    public void DoAction()
    {
        currentAction = Chance.Pick(isCanDoActionWhitOtherDoll ? DollActionWhitDolls : DollActions);
        isCanDoActionWhitOtherDoll = false;
        timeAction = Doll.Data.Find(currentAction, Doll.View).Duration;
        ResetTimer();
    }
}
