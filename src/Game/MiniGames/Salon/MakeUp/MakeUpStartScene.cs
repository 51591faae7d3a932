using Game.MiniGames.Salon.MakeUp.Prepare;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>
/// The make-up's first step alone: the doll gets her cape, and <see cref="MakeupScene"/> goes on from there. No way of the game leads here.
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
