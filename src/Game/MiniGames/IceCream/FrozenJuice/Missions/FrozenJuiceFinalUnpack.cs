using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

/// <summary>The mould is turned over its stand. It comes off while the child already looks at the whole.</summary>
sealed class FrozenJuiceFinalUnpack(FrozenJuiceForms forms, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Task Play() => Task.WhenAll(Camera.Show(FrozenJuiceRecipe.FormUnpack),
        forms.Form.MoveToUnpackPosition(forms.BringStand()));
}
