namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

/// <summary>Turns the mould over its stand. The next step fades the mould away, while the camera moves close.</summary>
sealed class FrozenJuiceFinalUnpack(FrozenJuiceForms forms, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Task Play() => Task.WhenAll(Camera.Show(FrozenJuiceRecipe.FormUnpack),
        forms.Form.MoveToUnpackPosition(forms.BringStand()));
}
