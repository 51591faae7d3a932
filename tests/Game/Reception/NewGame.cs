namespace Tests.Game.Reception;

/// <summary>Starts a floor as a new player finds it, whatever other tests have left behind.</summary>
static class NewGame
{
    public static HeadlessHost Enter(this HeadlessHost host, string floor)
    {
        SaveManager.ResetSaves();
        Preferences.DeleteAll();
        Walks.Player.FinishLessons();
        MainGameController.Instance!.ResetVariables();
        MainGameController.Instance.currentDollSkin = 0;
        return host.Start(floor);
    }
}
