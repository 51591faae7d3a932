using Game.MiniGames.Pool.Aerobics;

namespace Walks.Pool;

/// <summary>Exercises in the pool. The child taps every bubble but the crabs, half a second after it has come.</summary>
sealed class Aerobics : WalkThrough
{
    const float Late = 0.5f;

    int stages;

    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.WATER_AEROBICS;
    public override int Reward => 5 * stages;

    protected override void Play(Child child)
    {
        var gestures = child.Find("Gestures").Require<GestureSystem>();
        var process = gestures.Node.Parent!.Get<GameProcess>()!;
        var isOver = false;
        process.OnGameCompleted += () => isOver = true;
        process.OnStageCompleted += () => stages++;
        var (taps, clicks) = (0, 0);
        gestures.OnInteraction += info => clicks += info.InteractionAction == InteractionAction.Click ? 1 : 0;
        while (!isOver)
        {
            if (gestures.Gestures.FirstOrDefault(one => one.IsReady && one.InteractionType != InteractionType.Wrong) is not { } bubble)
            {
                child.Host.Run(0.1f);
                continue;
            }
            child.Host.Run(Late);
            if (!bubble.IsReady) continue;
            if (++taps % 4 == 0) child.Do($"bubble {taps}");
            child.Host.Press(Camera.Main!.ToScreen(bubble.Node.WorldPosition)).Run(0.05f).Release(Pointer.Position);
            child.Expect(clicks == taps, "a bubble was tapped and is still there");
        }
        child.Expect(process.Stages.StagesCompleted == stages, "a stage was counted twice");
    }
}
