/*
 * Brings the blender in, runs it with the jug open while the crushed ice fades in, then takes the
 * jug off and moves the blender behind the cup.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class CrushIceInBlenderMission(ShavedIceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    static readonly Vector2 crushPosition = StageArt.At(930, 575), behindCup = StageArt.At(1030, 640);

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.crush_ice_in_blender;

    protected override async Task Play()
    {
        await Task.WhenAll(Camera.Show(ShavedIceRecipe.BlenderFocus), Parlour.Slide(blender.Node, crushPosition));
        await Blend(blender.Blender, Color.White, ShavedIceRecipe.BlenderFocus, ShavedIceRecipe.BlenderWorking, isOpen: true,
            blender.AppearCrushedIce);
        await Task.WhenAll(Camera.Show(ShavedIceRecipe.BlenderFocus), blender.Blender.TakeJugOff());
        await blender.Node.MoveTo(behindCup, 1).With(Ease.InOutSine);
    }

    /// <summary>
    /// Puts the blender straight at Play's last place. The ice still fades in over its three
    /// seconds, but the returned task only follows the jug.
    /// </summary>
    public override Task Skip()
    {
        blender.Node.WorldPosition = behindCup;
        blender.AppearCrushedIce();
        return blender.Blender.TakeJugOff();
    }
}
