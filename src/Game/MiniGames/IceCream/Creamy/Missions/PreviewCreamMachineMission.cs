namespace Game.MiniGames.IceCream.Creamy.Missions;

/// <summary>The child sees the whole machine before it is started.</summary>
sealed class PreviewCreamMachineMission(DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Task Play() => Camera.ReturnToDefaultParams();
}
