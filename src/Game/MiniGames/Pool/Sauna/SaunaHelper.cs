using Game.MiniGames.Pool.Sauna.Tools;
using Game.MiniGames.Pool.Sauna.Wishes;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>Shows after a pause how to warm the cabin, and how to cool it. The oil bottles show their hints themselves.</summary>
sealed class SaunaHelper(TaskManager wishes, Node stone, InteractiveZone bake, FanStateToggle fan) : GameHelperBase
{
    protected override void Subscribes()
    {
        wishes.OnTaskCalled += Hint;
        wishes.OnTaskCompleted += CancelHint;
    }

    protected override void Unsubscribes()
    {
        wishes.OnTaskCalled -= Hint;
        wishes.OnTaskCompleted -= CancelHint;
    }

    void Hint(Wishes.Task wish)
    {
        if (wish is TemperatureTask)
            Ask(() => FingerTutorial.Repeat(
                wish is DecreaseTemperatureTask ? HandGesture.Tap(fan.Node) : HandGesture.DragNDrop(1.6f, stone, bake.Node)).Stop);
    }
}
