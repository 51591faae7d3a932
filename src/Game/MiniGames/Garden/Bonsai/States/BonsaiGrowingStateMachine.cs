/*
 * Builds one state for each step, puts each on a node of its own, and plays them by following each
 * state's Next. OnCreate fills the inner machine before OnStart enters the first step. When a
 * state's mission ends, its handler calls SwitchToState, which announces the step and then hands
 * over to the inner machine. A skip takes the same path straight to Final, and the state that was
 * left stops at its next Until check.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingStates;
using Framing = Game.MiniGames.Garden.Bonsai.BonsaiCameraService;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>The eighteen steps, in the order in which they are played.</summary>
sealed class BonsaiGrowingStateMachine(BonsaiStage stage) : Component, IMinigameCanSkip
{
    /// <summary>
    /// Filled in OnCreate, which must run before the first SwitchToState.
    /// </summary>
    EnumStateMachine<BonsaiGrowingStates> states = null!;

    /// <summary>Called when a step begins.</summary>
    public event Action<BonsaiGrowingStates>? OnSwitched;

    public BonsaiGrowingStates Current { get; private set; }

    /// <summary>Goes to the last step at once. The rest of the interrupted step doesn't happen.</summary>
    public void SkipMiniGame()
    {
        // A skip during the last step does nothing, so it can't start Final and its reward call a
        // second time.
        if (Current != Final) SwitchToState(Final);
    }

    /// <summary>
    /// The order of play comes from the Next values, not from the places in the array. A new step
    /// needs an entry here and a predecessor whose Next points to it. Its key's number must also
    /// fit BonsaiAnalyticsStep, unless its state overrides AnalyticsStep.
    /// </summary>
    protected override void OnCreate()
    {
        (BonsaiGrowingStates Key, BonsaiState State)[] all =
        [
            (BonsaiChose, new BonsaiChoseState(stage) { Next = SoilFillUp }),
            (SoilFillUp, new DragToZoneInstrumentState(stage, BonsaiInstrumentType.SoilPack) { Next = SoilDigUp }),
            (SoilDigUp, new StonesDiggingState(stage) { Next = SeedPlant }),
            (SeedPlant, new DragToZoneInstrumentState(stage, BonsaiInstrumentType.Seed) { Next = Watering }),
            (Watering, new PouringState(stage, BonsaiInstrumentType.WateringCan) { Next = SeedGrowing }),
            (SeedGrowing, new GrowingState(stage, Framing.SeedGrowing, SproutFromSeed) { Next = FertilizeTreatment }),
            (FertilizeTreatment, new PouringState(stage, BonsaiInstrumentType.Fertilizer) { Next = SproutGrowingSecondPhase }),
            (SproutGrowingSecondPhase, new GrowingState(stage, Framing.SeedGrowing, GrowOnFertilizer) { Next = InsecticideTreatment }),
            (InsecticideTreatment, new InsecticideTreatmentState(stage) { Next = SproutGrowingThirdPhase }),
            (SproutGrowingThirdPhase,
                new GrowingState(stage, Framing.BonsaiGrowing, on => on.Tree!.SproutGrowThirdPhase()) { Next = WiringBonsai }),
            (WiringBonsai, new DragToZoneInstrumentState(stage, BonsaiInstrumentType.Wire) { Next = BonsaiAppear }),
            (BonsaiAppear, new GrowingState(stage, Framing.BonsaiGrowing, on => on.Tree!.BonsaiAppear(),
                after: Framing.Bonsai) { Next = UnwiringBonsai }),
            (UnwiringBonsai, new DragToZoneInstrumentState(stage,
                BonsaiInstrumentType.ScissorsWire) { Next = BonsaiGrowingStates.BonsaiGrowing }),
            (BonsaiGrowingStates.BonsaiGrowing,
                new GrowingState(stage, Framing.BonsaiGrowing, on => on.Tree!.BonsaiGrowToTrim(),
                after: Framing.Bonsai) { Next = ScissorsTrimming }),
            (ScissorsTrimming, new LeavesTrimmingState(stage) { Next = PotShapeChose }),
            (PotShapeChose, new PotShapeSelectState(stage) { Next = PotColorChose }),
            (PotColorChose, new PotColorSelectState(stage) { Next = Final }),
            (Final, new FinalState(stage)),
        ];
        foreach (var (key, state) in all) Prepare(key, state);
        states = new([.. all.Select(one => (one.Key, (IState)one.State))]);
    }

    /// <summary>
    /// The seed vanishes while the sprout appears, and the step goes on when the slower of the two
    /// is done.
    /// </summary>
    static Task SproutFromSeed(BonsaiStage on) => Task.WhenAll(on.Pot.SeedHide(), on.Tree!.SproutAppear());

    static Task GrowOnFertilizer(BonsaiStage on)
    {
        // The particles are told to stop before the growth begins; the step waits only for the
        // growth.
        on.Pot.StopFertilizerParticle();
        return on.Tree!.SproutGrowSecondPhase();
    }

    void Prepare(BonsaiGrowingStates key, BonsaiState state)
    {
        state.Key = key;
        var turn = new Node(key.ToString()) { Active = false };
        turn.Add(state);
        Node.Add(turn);
        state.OnMissionEnd += _ =>
        {
            // A state left by a skip is no longer current, so a late end of its mission can't pull
            // the game back from Final. Final has no Next, so the chain stops there.
            if (state is { IsCurrent: true, Next: { } next }) SwitchToState(next);
        };
    }

    protected override void OnStart() => SwitchToState(BonsaiChose);

    void SwitchToState(BonsaiGrowingStates next)
    {
        // Current changes first and the state is entered last, so a listener of OnSwitched already
        // reads the new step, but before that step's Enter has run.
        Current = next;
        OnSwitched?.Invoke(next);
        states.SwitchToState(next);
    }
}
