using Common.Kit.Lessons;

namespace Game.Reception.Lessons;

/// <summary>
/// Decides, before the first floor is built, where a player stands. Who left the first lesson before its end begins it anew: without rooms,
/// but with the doll that was made, and no fewer diamonds than at its beginning. Who played before there were lessons keeps everything and
/// has none.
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
            // Bought, and then the game was killed: without this, nobody would come into the hall.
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
    /// The first lesson gives one doll and one room. Who has more had it before there were lessons, perhaps on another computer, from which
    /// only the saved game came here.
    /// </summary>
    static bool HasPlayedBefore() => Preferences.HasKey(NewFingerTutorial.TutorialKey)
        ? SaveManager.GetSkinCount() > 1 || SaveManager.GetActiveCabinets().Except(Save.FirstCabinets).Count() > 1
        : SaveManager.GetSkinCount() > 0;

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
