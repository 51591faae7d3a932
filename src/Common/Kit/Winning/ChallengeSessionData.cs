namespace Common.Kit.Winning;

/// <summary>The fashion challenge that follows a finished game, once in a run of the program. It is never saved.</summary>
public static class ChallengeSessionData
{
    static readonly List<FashionChangeItemData> enemyOutfit = [];

    public static bool IsChallengeActive { get; private set; }
    public static bool HasTriggeredOnce { get; private set; }

    /// <summary>Whether the rival of the challenge takes part in the next show.</summary>
    public static bool UseSavedEnemyOutfitNextGame { get; private set; }

    public static bool HasEnemyGenerated => enemyOutfit.Count > 0;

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

    public static void SetUseSavedEnemyOutfitNextGame(bool value) => UseSavedEnemyOutfitNextGame = value;

    /// <summary>Keeps the rival's clothes from when it is first seen until the challenge is over.</summary>
    public static void SaveEnemyOutfit(IReadOnlyList<FashionChangeItemData> items)
    {
        FashionChangeItemData[] outfit = [.. items];
        enemyOutfit.Clear();
        enemyOutfit.AddRange(outfit);
    }

    public static IReadOnlyList<FashionChangeItemData> GetEnemyOutfit() => enemyOutfit;

    public static void CompleteChallenge()
    {
        (IsChallengeActive, UseSavedEnemyOutfitNextGame, PreviousScene) = (false, false, Scenes.None);
        enemyOutfit.Clear();
    }

    public static void ResetSession()
    {
        CompleteChallenge();
        HasTriggeredOnce = false;
    }
}
