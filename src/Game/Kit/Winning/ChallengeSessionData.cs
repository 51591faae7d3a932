namespace Game.Kit.Winning;

/// <summary>The fashion challenge that a finished game brings, once in a run of the program. Never stored.</summary>
public static class ChallengeSessionData
{
    static ChallengeSessionData() => World.RunEnded += ResetSession;

    public static bool IsChallengeActive { get; private set; }
    public static bool HasTriggeredOnce { get; private set; }

    /// <summary>The scene to which the player returns after the show.</summary>
    public static Scenes PreviousScene { get; private set; }

    public static void SetPreviousScene(Scenes scene) => PreviousScene = scene;

    public static Scenes ConsumePreviousScene()
    {
        var scene = PreviousScene;
        PreviousScene = Scenes.None;
        return scene;
    }

    public static void ActivateChallenge()
    {
        if (!HasTriggeredOnce) IsChallengeActive = HasTriggeredOnce = true;
    }

    public static void CompleteChallenge() => (IsChallengeActive, PreviousScene) = (false, Scenes.None);

    public static void ResetSession()
    {
        CompleteChallenge();
        HasTriggeredOnce = false;
    }
}
