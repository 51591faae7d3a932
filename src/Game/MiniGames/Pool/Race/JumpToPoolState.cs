/*
 * Brings the player's doll from the deck into the pool. Activate walks it to the edge, waits and
 * starts the jump animation, whose "feetOff" event calls Fly. Fly moves the node through the air,
 * Splash stirs the water on the way, and OnComplete lets the race controller start the countdown.
 */
namespace Game.MiniGames.Pool.Race;

/// <summary>Lets the doll walk to the edge, wait for a moment, and jump in.</summary>
sealed class JumpToPoolState(Swimmer swimmer, WaterSheet water) : Component
{
    const float Pace = 0.85f, Wait = 1, Height = 0.45f, Flight = 0.6f, Sinking = 0.2f, Splashes = 0.45f, Overshoot = 0.05f;

    Common.Characters.CharacterShine shine = null!;

    public event Action? OnComplete;

    /// <summary>The place from which the doll jumps, and the place where it stands afterwards.</summary>
    public required Vector2 JumpPosition { get; init; }
    public required Vector2 JumpTarget { get; init; }

    protected override void OnCreate()
    {
        var light = Node.Add("Light");
        light.Scale = new(0.4f);
        shine = light.Add(new Common.Characters.CharacterShine
        {
            SortingOrder = swimmer.Skeleton.SortingOrder - 1,
            LightOrder = 0, // behind all lanes, where her friends wait
        });
    }

    public void Activate() => Run(async () =>
    {
        shine.Show(true);
        swimmer.Activate(AvatarState.Walk);
        swimmer.Skeleton.KeepStep(Pace);
        // Distance divided by Pace keeps the walk at 0.85 units a second: from x -2.275 to -0.75
        // it takes 1.525 / 0.85, about 1.8 seconds.
        await Node.MoveTo(JumpPosition, Vector2.Distance(Node.WorldPosition, JumpPosition) / Pace).With(Ease.Linear);
        swimmer.Activate(AvatarState.Idle);
        await Delay.Seconds(Wait);
        shine.Show(false);
        // Attached before the jump animation starts, so that its event can't be missed.
        swimmer.Skeleton.Node.Add(new SkeletalEventHandler(swimmer.Skeleton)).AddEventToOneUsageHandler("feetOff", Fly);
        swimmer.Activate(AvatarState.JumpInPool);
    });

    void Fly()
    {
        AudioController.PlaySound("sfx_jump_water");
        // The arc ends 0.05 below JumpTarget, and the second move lifts the doll back up to it.
        new Sequence().Append(Node.JumpTo(JumpTarget - new Vector2(0, Overshoot), Height, 1, Flight))
            .Append(Node.MoveTo(JumpTarget, Sinking).With(Ease.InCubic))
            .Call(Splashes, Splash)
            .OnDone(() =>
            {
                swimmer.Activate(AvatarState.IdlePool);
                OnComplete?.Invoke();
            }).BoundTo(Node);
    }

    void Splash()
    {
        var x = JumpTarget.X / SwimmingCompetitionScene.Scale;
        // Until this is set, Wake ignores the "splash" moments of the doll's skeleton.
        swimmer.IsInWater = true;
        water.Stir(x, 0.6f);
        WaterSplash.Show(water.Node.Parent!, new(x, water.Node.Y), water.SortingOrder + 3, 1.6f);
    }
}
