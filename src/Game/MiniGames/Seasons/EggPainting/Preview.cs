/*
 * Plays three beats of one second each: sparkles alone, then the stand's jelly, then the egg's
 * hop. The sparkles stop with the last beat.
 */
namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>Shows the finished egg: first its stand hops, then the egg.</summary>
sealed class Preview(EggStand stand, PaintedEgg egg) : SceneState
{
    const float Beat = 1, Hop = 0.9f;

    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        var sparkles = stand.Node.Scene!.Root.Add("Sparkles", stand.EggPlace + new Vector2(0, 3))
            .Add(new Particles(Effects.Sparkles with { Area = new(3.4f, 4.6f) }, EggDepth.Effects));
        await Delay.Seconds(Beat);
        stand.Node.DoJelly();
        AudioController.PlaySound("egg-stand");
        await Delay.Seconds(Beat);
        AudioController.PlaySound("Button - Click");
        AudioController.PlaySound("egg-hop");
        // Lands where it began. The jump takes 0.7 seconds and the turn 0.9, so both end within
        // the beat.
        egg.Node.JumpTo(stand.EggPlace, Hop, 1, Beat * 0.7f);
        egg.Node.PunchRotation(12, Beat * 0.9f, 4);
        await Delay.Seconds(Beat);
        sparkles.Stop();
    }
}
