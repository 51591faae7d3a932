using Game.MiniGames.Salon.MakeUp.Prepare;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>
/// Only the cape is put on here; then <see cref="MakeupScene"/> goes on without that step. No way of the game leads here.
/// </summary>
public sealed class MakeUpStartScene : Scene
{
    protected override void Build()
    {
        var table = MakeupScene.Set(Root, out _, out _);
        var missions = Root.Add("Missions").Add(new MissionController(new PutOnMakeupCape(table)));
        missions.OnAllMissionsComplete += () => table.Client.Run(GoToNextScene);
    }

    static async Task GoToNextScene()
    {
        await Delay.RealSeconds(1);
        SceneLoader.SwitchToScene(Scenes.Makeup);
    }
}
