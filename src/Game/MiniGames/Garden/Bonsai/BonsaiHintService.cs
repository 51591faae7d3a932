using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai;

/// <summary>The game's hints: how to lead a tool over several things, and a stone that moves now and then.</summary>
sealed class BonsaiHintService : DefaultHintService
{
    const float StonePause = 2, StonePulse = 2;

    Routine? stoneCycle;

    /// <summary>Shows a hand that takes the tool and brings its tip to everything that is left.</summary>
    public void SetPathHint(BonsaiInstrument tool) => Ask(() =>
    {
        var way = tool.Targets().Select(place => (FingerPlace)(place - tool.Tip)).Prepend(tool.Node.WorldPosition).ToArray();
        if (way.Length == 1) return () => { };
        var hand = Repeat(HandGesture.DragNDrop(CommonIndents.HintDuration, way));
        var pulse = tool.Graphics.PunchScale(CommonHintIndents.PulseScale, CommonHintIndents.PulseDuration, vibrato: 0).Loop().InRealTime();
        return () =>
        {
            hand.Stop();
            pulse.Kill();
        };
    }, isReady: () => tool.DragNDrop is { IsInteractable: true, IsDragged: false });

    public void StartStoneHint(DefaultPotModel pot)
    {
        EndStoneHint();
        stoneCycle = Run(PulseStones(pot));
    }

    public void EndStoneHint() => stoneCycle?.Stop();

    static IEnumerator PulseStones(DefaultPotModel pot)
    {
        while (true)
        {
            yield return Wait.RealSeconds(StonePause);
            if (pot.Stones.Count == 0) yield break;
            yield return Chance.Pick(pot.Stones).Node.PunchScale(CommonHintIndents.PulseScale, StonePulse, vibrato: 0);
        }
    }
}
