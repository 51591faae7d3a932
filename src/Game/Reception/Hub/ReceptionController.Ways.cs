using Game.Reception.Activities.Places;
using Game.Reception.Hub.Cabinets;
using Metrics = Common.Services.AppMetrics.AnalyticsManager;

namespace Game.Reception.Hub;

/// <summary>The part of a floor that leads out of it.</summary>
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
        if (FindCabinetPose(cabinet) == null) game.FurnishedPlace = Camera.Main!.Node.X;
        Metrics.ReportEvent("enter", cabinet.ToString(), "");
        if (GetDollInReceptionByIndex(skinIndex) is { } doll) AnalyticsBase.SaveAvatarNameBuy(doll.DollTypeBuy);
        if (dolls.Find(doll => doll.GetSkinIndex() == skinIndex)?.GetCurrentTaker() is Place place && place.CabinetType == cabinet)
            game.ChosenGame = place.Game;
        if (ElevatorFloorsDataService.GetCurrentFloorIndex() >= 0)
            Metrics.ReportEvent("enter_by_floor", SceneLoaderBase.GetCurrentSceneName(), cabinet.ToString());
        DelayLoadNextScene(0);
    }

    /// <summary>Goes on to the floor for which the elevator has left with the doll.</summary>
    public void GoToNextFloor(int index, DollsSkinController doll)
    {
        var game = MainGameController.Instance!;
        nextScene = ElevatorFloorsDataService.GetSceneFloorByIndex(index);
        (game.isFromElevator, game.currentLocation) = (true, cabinetType);
        game.SetCurrentDollData(doll.SkinIndex, doll.SwimsuitSkin);
        game.setDollDataLocked = true;
        Metrics.ReportEvent("floor_enter", nextScene.ToString(), "");
        DelayLoadNextScene(ElevatorSeconds);
    }

    /// <summary>
    /// Loads the next scene after a delay. A way that was chosen before is forgotten, and a scene that begins to load in the meantime
    /// stays.
    /// </summary>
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

    /// <summary>Leaves for something that belongs to no place of the floor. Who comes back finds the view as it was.</summary>
    public void GoAside(Scenes scene)
    {
        GoToMainMenu();
        MainGameController.Instance?.FurnishedPlace = Camera.Main!.Node.X;
        SceneLoader.SwitchToScene(scene);
    }

    /// <summary>Forgets the way that was chosen, because the player goes back to the main menu.</summary>
    public void GoToMainMenu()
    {
        transitionToNextScene?.Stop();
        MainGameController.Instance?.ResetVariables();
    }
}
