namespace Spares.Characters;

/// <summary>Chooses from time to time what a doll could do next, alone or, once when it may, with another doll.</summary>
public sealed class DollConnect : Component
{
    float time;
    bool isPaused;

    public Skeleton Doll { get => field ??= Node.GetBelow<Skeleton>() ?? Node.Require<Skeleton>(); init; }

    /// <summary>Seconds from one choice to the next.</summary>
    public required float TimeToDoAction { get; init; }

    public required string[] DollActions { get; init; }
    public string[] DollActionWhitDolls { get; init; } = [];

    /// <summary>The next choice is one with another doll.</summary>
    public bool isCanDoActionWhitOtherDoll { get; set; }

    /// <summary>The animation chosen last, and its seconds.</summary>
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
