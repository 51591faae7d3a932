using Game.Characters;
using Game.Kit.Navigation;
using Game.Services;
using Metrics = Game.Services.AppMetrics.AnalyticsManager;

namespace Game.Reception.Hub;

/// <summary>The ways out of the floor.</summary>
public partial class ReceptionController
{
    const float ElevatorSeconds = 1.5f;

    Routine? transitionToNextScene;

    /// <summary>Sends the served doll into a cabinet. False if its game is still being built: a sign says so, and everybody stays.</summary>
    public bool SetNextCabinet(CabinetType cabinet)
    {
        var game = MainGameController.Instance!;
        return SetNextCabinet(cabinet, game.currentDollSkin, game.currentDollSwimsuitSkin);
    }

    public bool SetNextCabinet(CabinetType cabinet, int skinIndex, string? swimsuitSkin)
    {
        if (!SceneByCabinetData.IsBuilt(cabinet))
        {
            OpensSoon.Show();
            return false;
        }
        var game = MainGameController.Instance!;
        game.ResetVariables();
        cabinetType = game.currentLocation = cabinet;
        nextScene = game.nextScene = SceneByCabinetData.GetSceneByCabinetType(cabinet);
        game.SetCurrentDollData(skinIndex, swimsuitSkin);
        Metrics.ReportEvent("enter", cabinet.ToString(), "");
        if (GetDollInReceptionByIndex(skinIndex) is { } doll) AnalyticsBase.SaveAvatarNameBuy(doll.DollTypeBuy);
        if (ElevatorFloorsDataService.GetCurrentFloorIndex() >= 0)
            Metrics.ReportEvent("enter_by_floor", SceneLoaderBase.GetCurrentSceneName(), cabinet.ToString());
        DelayLoadNextScene(0);
        return true;
    }

    /// <summary>The elevator has left with that doll.</summary>
    public void GoToNextFloor(int index, DollsSkinController doll)
    {
        var game = MainGameController.Instance!;
        nextScene = ElevatorFloorsDataService.GetSceneFloorByIndex(index);
        (game.isFromElevator, game.currentLocation) = (true, cabinetType);
        game.SetCurrentDollData(doll.SkinIndex, doll.SwimsuitSkin);
        Metrics.ReportEvent("floor_enter", nextScene.ToString(), "");
        DelayLoadNextScene(ElevatorSeconds);
    }

    /// <summary>Another way that was chosen before is forgotten. Who leaves otherwise in the meantime goes there.</summary>
    public void DelayLoadNextScene(float delay)
    {
        ScriptsController.Instance?.personsWishesController?.StopGenerate();
        transitionToNextScene?.Stop();
        transitionToNextScene = Run(Leave());

        IEnumerator Leave()
        {
            yield return Wait.RealSeconds(delay);
            if (!SceneLoaderBase.IsLoadingLevel()) SceneLoaderBase.SwitchViaEmpty(nextScene.ToString());
        }
    }

    /// <summary>Back to the main menu: what was going on is over.</summary>
    public void GoToMainMenu()
    {
        transitionToNextScene?.Stop();
        MainGameController.Instance?.ResetVariables();
    }

    /// <summary>A doll that could not enter a cabinet gets up and goes on with its day.</summary>
    public void SendBack(DollsSkinController look)
    {
        if (dolls.Find(doll => doll.SkinsController == look) is not { Node.IsLive: true } doll) return;
        var before = doll.GetCurrentTaker()?.NearActivityPosition?.WorldPosition;
        doll.ForceBreakCurrentTaker();
        if (before is { } place) doll.MovementController.SetOnPosition(place);
        doll.CommunicationController.BreakDialog();
        doll.WishesController.HideWishCloud();
        doll.CheckMode();
    }
}
