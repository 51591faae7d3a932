using Common.Kit.Lessons;

namespace Game.Reception.Lessons;

/// <summary>
/// Decides, before the first floor is built, where a player stands. A player who left the first lesson before its end begins it anew:
/// without rooms, but with the doll that was made, and with no fewer diamonds than at its beginning. A player from the time before the
/// lessons keeps everything and gets none.
/// </summary>
public static class ResetSaves
{
    const string DiamondsKey = "TutorialDiamonds";

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    public static void Check()
    {
        if (MainGameController.Instance is not { } game) return;
        if (game.IsTutorialFinidhed() || NewFingerTutorial.Saved != TutorialSteps.Finish && HasPlayedBefore()) SkipLessons(game);
        if (NewFingerTutorial.Saved == TutorialSteps.Finish)
        {
            // The ball was bought, and then the game was killed: without this, nobody would come into the hall.
            if (!TutorialForFittingRoom.IsFinished && SaveManager.ActiveCabinet((int)CabinetType.FITTING))
                TutorialForFittingRoom.SaveFinished();
            return;
        }
        SaveManager.BeginAnew();
        if (!Preferences.HasKey(DiamondsKey)) return;
        game.ResetFirstLogin();
        Diamonds.Count = Math.Max(Diamonds.Count, Preferences.GetInt(DiamondsKey));
    }

    /// <summary>
    /// The first lesson gives one doll and one room. A player with more has had it before there were lessons, perhaps on another computer,
    /// from which only the saved game came here.
    /// </summary>
    static bool HasPlayedBefore()
    {
        var fromLesson = Preferences.HasKey(NewFingerTutorial.TutorialKey) ? 1 : 0;
        return SaveManager.GetSkinCount() > fromLesson || SaveManager.GetActiveCabinets().Except(Save.FirstCabinets).Count() > fromLesson;
    }

    /// <summary>Stores the diamonds with which the first lesson begins, so that the player never loses them by it.</summary>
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
