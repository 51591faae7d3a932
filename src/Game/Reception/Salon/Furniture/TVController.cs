/*
 * Cycles through the pictures while the television is on, and lights indic while it is off. Action
 * and BreakAction switch it through TVOn and TVOff, which share the routine in program; OnStart
 * begins with it off.
 */
using Game.Reception.Activities;

namespace Game.Reception.Salon.Furniture;

/// <summary>A television: it shows one picture after the other.</summary>
public sealed class TVController : StationaryActivity
{
    const float SecondsOfAPicture = 2;

    int pictureIndex;
    Routine? program;

    public required Node[] pictures { get; init; }

    /// <summary>The light that burns while the television is off.</summary>
    public required Node indic { get; init; }

    protected override void OnStart() => TVOff();

    public override void Action(ActivityTaker? taker)
    {
        AudioController.PlaySound("tap");
        TVOn();
    }

    public override void BreakAction(ActivityTaker? taker)
    {
        AudioController.PlaySound("tap");
        TVOff();
    }

    public void TVOn()
    {
        indic.Active = false;
        // Ends a running show first, or a second tap would leave two routines advancing
        // pictureIndex.
        program?.Stop();
        program = Run(PlayTV());
    }

    public void TVOff()
    {
        program?.Stop();
        program = null;
        indic.Active = true;
        AllPicturesOff();
    }

    void AllPicturesOff()
    {
        foreach (var picture in pictures) picture.Active = false;
    }

    IEnumerator PlayTV()
    {
        while (true)
        {
            AllPicturesOff();
            pictures[pictureIndex].Active = true;
            // Wraps around: with three pictures 0, 1, 2, then 0. The index outlives TVOff, so the
            // next show goes on from there.
            pictureIndex = (pictureIndex + 1) % pictures.Length;
            yield return Wait.Seconds(SecondsOfAPicture);
        }
    }
}
