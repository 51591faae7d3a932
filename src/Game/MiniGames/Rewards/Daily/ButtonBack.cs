namespace Game.MiniGames.Rewards.Daily;

/// <summary>
/// The button that leads back to the floor from which the gifts were visited, or to the first floor for a player who came from the main
/// menu.
/// </summary>
static class ButtonBack
{
    public static void AddTo(Node canvas)
    {
        var floor = Enum.TryParse<Scenes>(SceneLoaderBase.GetPreviousSceneName(), out var before)
            && SceneFloors.All.Contains(before) ? before : Scenes.ReceptionFloor_1;
        HomeButton.AddTo(canvas, () =>
        {
            StartBalance.SendEvent();
            SceneLoader.SwitchToScene(floor);
        });
        canvas.Add(new SwitchBackToScene { target_scene = floor });
    }
}
