namespace Game.MiniGames.Rewards.Daily;

/// <summary>
/// The button that leads back to the floor from which the gifts were visited, or on to the one to which the main menu's play button leads.
/// </summary>
static class ButtonBack
{
    public static Button AddTo(Node canvas)
    {
        Enum.TryParse<Scenes>(SceneLoaderBase.GetPreviousSceneName(), out var floor);
        if (floor == Scenes.MainMenu && MainGameController.Instance is { } game) floor = game.nextScene;
        if (!SceneFloors.All.Contains(floor)) floor = Scenes.ReceptionFloor_1;
        canvas.Add(new SwitchBackToScene { target_scene = floor });
        return HomeButton.AddTo(canvas, () =>
        {
            StartBalance.SendEvent();
            SceneLoader.SwitchToScene(floor);
        });
    }
}
