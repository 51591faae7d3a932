/*
 * Plays water aerobics by polling for an open bubble that isn't a wrong one and tapping it after a
 * delay, until the game reports its end. Completed stages are counted through an event, and that
 * count gives the reward.
 */
using Game.MiniGames.Pool.Aerobics;

namespace Walks.Pool;

/// <summary>Exercises in the pool. The child taps every bubble that it sees, also growing ones, except for the crabs.</summary>
sealed class Aerobics : WalkThrough
{
    /// <summary>
    /// Raised by each completed stage; Reward reads it, so three stages are worth 15.
    /// </summary>
    int stages;

    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.WATER_AEROBICS;
    public override int Reward => 5 * stages;
    protected override int MostPayments => GameStageDataProvider.Usual.StagesCount;

    protected override void Play(Child child)
    {
        var gestures = child.Find("Gestures").Require<GestureSystem>();
        var process = gestures.Node.Parent!.Get<GameProcess>()!;
        var (isOver, taps) = (false, 0);
        process.OnGameCompleted += () => isOver = true;
        process.OnStageCompleted += () => stages++;
        child.Learn();
        while (!isOver)
        {
            // With nothing to tap, the game runs on for a tenth of a second before the next look.
            if (gestures.Gestures.FirstOrDefault(one => one.IsOpen && one.InteractionType != InteractionType.Wrong) is not { } bubble)
            {
                child.Host.Run(0.1f);
                continue;
            }
            if (++taps % 4 == 0) child.Do($"bubble {taps}");
            // The place is taken before the delay, so the tap lands where the bubble was when it
            // was seen.
            var place = bubble.Node.WorldPosition;
            child.Host.Run(Child.Late - Child.Beat);
            child.Drum(place);
        }
        child.Expect(process.Stages.StagesCompleted == stages, "a stage was counted twice");
    }
}
