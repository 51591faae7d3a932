using Common.Kit.Lessons;

namespace Game.Reception.Lessons;

/// <summary>
/// Decides, before the first floor is built, where a player stands. Who left the first lesson before its end begins it anew: without dolls
/// and rooms, but with no fewer diamonds than at its beginning. Who played before there were lessons keeps everything and has none.
/// </summary>
public static class ResetSaves
{
    const string DiamondsKey = "TutorialDiamonds";

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    public static void Check()
    {
        if (MainGameController.Instance is not { } game) return;
        if (game.IsTutorialFinidhed() || !Preferences.HasKey(NewFingerTutorial.TutorialKey) && SaveManager.GetSkinCount() > 0)
            SkipLessons(game);
        if (NewFingerTutorial.Saved == TutorialSteps.Finish)
        {
            // Bought, and then the game was killed: without this, nobody would come into the hall.
            if (!TutorialForFittingRoom.IsFinished && SaveManager.ActiveCabinet((int)CabinetType.FITTING))
                TutorialForFittingRoom.SaveFinished();
            return;
        }
        SaveManager.ResetSaves();
        if (!Preferences.HasKey(DiamondsKey)) return;
        game.ResetFirstLogin();
        Diamonds.Count = Math.Max(Diamonds.Count, Preferences.GetInt(DiamondsKey));
    }

    /// <summary>The first lesson begins: what the player has now is never lost by it.</summary>
    public static void RememberDiamonds()
    {
        if (!Preferences.HasKey(DiamondsKey)) Preferences.SetInt(DiamondsKey, Diamonds.Count);
    }

    static void SkipLessons(MainGameController game)
    {
        Preferences.SetInt(NewFingerTutorial.TutorialKey, (int)TutorialSteps.Finish);
        Preferences.SetInt(TutorialForFittingRoom.TutorialKey, 1);
        game.SaveTutorial();
    }
}
