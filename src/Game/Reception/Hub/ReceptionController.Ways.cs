using Game.Reception.Activities.Places;
using Game.Reception.Hub.Cabinets;
using Metrics = Common.Services.AppMetrics.AnalyticsManager;

namespace Game.Reception.Hub;

/// <summary>The ways out of the floor.</summary>
public partial class ReceptionController
{
    const float ElevatorSeconds = 1.5f;

    Routine? transitionToNextScene;

    /// <summary>Sends the served doll into a cabinet.</summary>
    public void SetNextCabinet(CabinetType cabinet)
    {
        var game = MainGameController.Instance!;
        SetNextCabinet(cabinet, game.currentDollSkin, game.currentDollSwimsuitSkin);
    }

    public void SetNextCabinet(CabinetType cabinet, int skinIndex, string? swimsuitSkin)
    {
        var game = MainGameController.Instance!;
        game.ResetVariables();
        cabinetType = game.currentLocation = cabinet;
        nextScene = game.nextScene = SceneByCabinetData.GetSceneByCabinetType(cabinet);
        game.SetCurrentDollData(skinIndex, swimsuitSkin);
        Metrics.ReportEvent("enter", cabinet.ToString(), "");
        if (GetDollInReceptionByIndex(skinIndex) is { } doll) AnalyticsBase.SaveAvatarNameBuy(doll.DollTypeBuy);
        if (dolls.Find(doll => doll.GetSkinIndex() == skinIndex)?.GetCurrentTaker() is Place place && place.CabinetType == cabinet)
            game.ChosenGame = place.Game;
        if (ElevatorFloorsDataService.GetCurrentFloorIndex() >= 0)
            Metrics.ReportEvent("enter_by_floor", SceneLoaderBase.GetCurrentSceneName(), cabinet.ToString());
        DelayLoadNextScene(0);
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
}
