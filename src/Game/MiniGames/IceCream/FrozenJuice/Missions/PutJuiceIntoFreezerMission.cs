/*
 * Lets the child put the mould into the freezer, and freezes the juice behind the closed door.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class PutJuiceIntoFreezerMission(FrozenJuiceBlender blender, FrozenJuiceForms forms, Fridge fridge, DefaultCameraService camera)
    : RecipeMission(camera)
{
    /// <summary>
    /// A mould of scale 1.16 shrinks to about 0.85 inside, and Freeze restores its scale outside.
    /// </summary>
    const float InsideFridgeScale = 0.73f;

    static readonly Vector2 nearFridge = StageArt.At(930, 950);

    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.put_juice_into_freezer;

    protected override async Task Play()
    {
        await Freeze(forms.Form.Node, fridge, nearFridge, InsideFridgeScale, () => forms.Form.Freeze(blender.Taste));
        await Camera.ReturnToDefaultParams();
    }

    /// <summary>
    /// Freezes the mould where it stands, since the later steps unpack a frozen popsicle.
    /// </summary>
    public override Task Skip()
    {
        forms.Form.Freeze(blender.Taste);
        return Task.CompletedTask;
    }
}
