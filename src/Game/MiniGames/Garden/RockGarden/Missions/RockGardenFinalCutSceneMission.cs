namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the doll walk to the carpet, while the camera moves there. The reward is paid before.</summary>
sealed class RockGardenFinalCutSceneMission(ActionCamera camera, RockGardenCharacter character, Vector2 carpetPoint,
    MiniGameController game) : GuidedMission
{
    const float Way = 3.8f, Yoga = 2.4f;

    protected override Task Play()
    {
        character.MoveToCarpet(carpetPoint);
        game.CompleteMiniGame(WatchYoga);
        return camera.MoveByPresetAsync(ActionCameraPreset.Around(carpetPoint + new Vector2(0, 1.2f), new(10, 8.6f), Way));
    }

    /// <summary>She may come from out of view, and then takes longer.</summary>
    async Task WatchYoga()
    {
        await Delay.Until(() => character.IsAtYoga);
        await Delay.Seconds(Yoga);
    }
}
