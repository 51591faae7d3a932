/*
 * Keeps two sets of balls: the heap, which only shows the supply, and those that the lever shoots.
 * Each shot takes one ball off the heap, and each hit reported by the win place runs through Chek,
 * which sets off the lights, sounds and stars. The round ends either there, at the fifth hit, or
 * through the lever's OnFinish once nothing is left to shoot or still flying. Both ways lead to
 * End, and isOver keeps the second from following the first.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>
/// Pours the heap and counts what the cat catches. The fifth hit wins; otherwise the game is over when the last ball has come down.
/// </summary>
sealed class PachinkoController : Component
{
    const int SpawnBallscount = 30, CountToWin = 5, WinDiamondCount = 20, LooseDiamondCount = 10;
    const float PourTime = 0.05f, WinTime = 2, LoseTime = 0.6f;

    readonly List<Ball> heap = [], shot = [];
    bool isOver;

    /// <summary>The cat has caught a ball.</summary>
    public event Action? OnCaught;

    public required PachinkoBoard Board { get; init; }
    public required WinPlace WinPlace { get; init; }
    public required Deactivate Drain { get; init; }
    public required SwipeButton Lever { get; init; }
    public required Lighting Lighting { get; init; }
    public required HitCounter HitCounter { get; init; }
    public required Onlooker Doll { get; init; }
    public required PachinkoAudioController Sounds { get; init; }
    public required MiniGameController Game { get; init; }

    /// <summary>The number of hits so far.</summary>
    public int PlayerCount { get; private set; }

    protected override void OnCreate()
    {
        WinPlace.Init(CountToWin);
        for (var i = 0; i < SpawnBallscount; i++)
        {
            // The tag tells the heap's balls from those that are shot, which keep the default
            // "Ball" to which the pins respond.
            heap.Add(Ball.AddTo(Board.Node, "Heap"));
            shot.Add(Ball.AddTo(Board.Node));
        }
        Lever.Load(shot);
    }

    protected override void OnEnable()
    {
        WinPlace.OnHit += Chek;
        Lever.OnFinish += LoseAllBalls;
        Lever.OnShot += TakeFromHeap;
    }

    protected override void OnDisable()
    {
        WinPlace.OnHit -= Chek;
        Lever.OnFinish -= LoseAllBalls;
        Lever.OnShot -= TakeFromHeap;
    }

    protected override void OnStart()
    {
        Sounds.Init();
        Run(async () =>
        {
            foreach (var ball in heap)
            {
                // The balls drop in between -2.9 and 2.9, inside the tray's walls at 3.4 on either
                // side. All 30 take about 1.5 s.
                var place = PachinkoBoard.SpawnPosition + new Vector2(Chance.Range(0, 5.8f), Chance.Range(0, 0.2f));
                ball.Appear(Board.Node.PointToWorld(place));
                await Delay.Seconds(PourTime);
            }
        });
    }

    /// <summary>Removes a ball from the heap, which shows how many are left.</summary>
    void TakeFromHeap()
    {
        // Taking the highest visible ball leaves those below it at rest. If none is visible,
        // nothing happens.
        if (heap.Where(ball => ball.Node.Active).MaxBy(ball => ball.Node.Y) is { } top) top.Vanish();
    }

    protected override void OnUpdate()
    {
        // An empty lever isn't enough, since the last ball may still be caught on its way down.
        if (!isOver && Lever.Count == 0 && !shot.Exists(ball => ball.IsFlying)) Lever.Finish();
    }

    void Chek()
    {
        PlayerCount++;
        OnCaught?.Invoke();
        Doll.Rejoice();
        HitCounter.Activate();
        Lighting.AllLighting();
        Sounds.HoleSound();
        // Later hits are still counted and cheered, but only the fifth can win, and only while the
        // round is open.
        if (PlayerCount != CountToWin || isOver) return;
        Lever.Pause();
        Lighting.WinLight();
        Sounds.Win();
        End<YouWinState>(WinDiamondCount, WinTime);
    }

    void LoseAllBalls()
    {
        Sounds.Lose();
        End<WellDoneState>(LooseDiamondCount, LoseTime);
    }

    void End<T>(int reward, float after) where T : WellDoneYouWinBaseState
    {
        // Set first, so that OnUpdate doesn't finish the lever after a win, or again in the next
        // frame after a loss.
        isOver = true;
        DefaultHintService.Of(Node).CancelHint();
        Game.CompleteMiniGame<T>(reward, celebration: after);
    }
}
