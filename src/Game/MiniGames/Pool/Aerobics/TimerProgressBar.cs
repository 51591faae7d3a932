/*
 * Shows the countdown as a share of StageClock.Seconds, so bonus time beyond 30 seconds, such as
 * 33, just shows full.
 */
namespace Game.MiniGames.Pool.Aerobics;

sealed class TimerProgressBar(Countdown time) : Filler
{
    public static TimerProgressBar AddTo(Node canvas, Countdown time) =>
        AddTo(canvas, new TimerProgressBar(time), new(0, -164), new(520, 62), Color.Hex("#5FCF50"), "icons/alarm-clock");

    protected override void OnUpdate() => ForceSet(Math.Clamp(time.CurrentTime / StageClock.Seconds, 0, 1));
}
