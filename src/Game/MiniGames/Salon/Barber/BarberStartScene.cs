using Game.MiniGames.Salon.Barber.Steps;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// The barber's first step alone: the doll gets her cape, and <see cref="BarberScene"/> goes on from there. No way of the game leads here.
/// </summary>
public sealed class BarberStartScene : Scene
{
    protected override void Build()
    {
        var barber = BarberScene.Set(Root, isWashing: true, out _);
        Root.Add<TouchRing>();
        var missions = Root.Add("Missions").Add(new MissionController(new PutOnBarberCape(barber)));
        missions.OnAllMissionsComplete += () => barber.Run(GoToNextScene);
    }

    static async Task GoToNextScene()
    {
        await Delay.RealSeconds(1);
        BarberController.Visit.barberIterationIndex = BarberIteration.CapeOn;
        BarberController.GoTo(Scenes.Barber);
    }
}
