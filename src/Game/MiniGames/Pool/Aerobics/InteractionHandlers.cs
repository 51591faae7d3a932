/*
 * Listens to the GestureSystem while enabled and turns each report into effects. A tapped note
 * raises the bar by the DefaultScore of the current stage, and a missed bubble adds its MissScore,
 * which is zero or less in the usual stages. A tapped crab only shows its puff here, and a missed
 * one does nothing.
 */
namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Carries out what each bubble brings: the bar rises or falls, the clock gains time, or a decoration pops up.</summary>
sealed class InteractionHandlers : Component
{
    const float FlyDuration = 0.5f, SpawnDuration = 0.5f;

    static readonly ParticleEffect wrong = Common.Kit.Art.Effects.Puff with { Colors = [Color.Hex("#8A7BC8")] };

    public required GestureSystem Gestures { get; init; }
    public required ExerciseBar ProgressBar { get; init; }
    public required GameStagesSwitcher Stages { get; init; }
    public required StageClock Clock { get; init; }
    public required ScoreEffects Effects { get; init; }

    /// <summary>The decorations, which are hidden at first.</summary>
    public required Node[] FunItems { get; init; }

    protected override void OnCreate()
    {
        // Being inactive is also what marks a decoration as still available to Decorate.
        foreach (var item in FunItems) item.Active = false;
    }

    protected override void OnEnable() => Gestures.OnInteraction += Handle;

    protected override void OnDisable() => Gestures.OnInteraction -= Handle;

    void Handle(GestureInteractInfo info)
    {
        var place = info.InteractPosition;
        if (info.InteractionAction == InteractionAction.Click)
            Particles.Show(info.InteractionType == InteractionType.Wrong ? wrong : Common.Kit.Art.Effects.Stars, place);
        if (info.IsClick(InteractionType.Timer))
        {
            Clock.AddTime();
            // The text repeats the bonus of StageClock, so the two must be changed together.
            Effects.Float("+5", place);
        }
        if (info.IsClick(InteractionType.Fun)) Decorate();
        if (info.IsClick(InteractionType.Default))
        {
            Effects.Fly(place, ProgressBar.Icon, FlyDuration);
            ProgressBar.CurrentProgress += Stages.Current.DefaultScore;
        }
        else if (info is { InteractionAction: InteractionAction.Miss, InteractionType: not InteractionType.Wrong })
            ProgressBar.CurrentProgress += Stages.Current.MissScore;
    }

    void Decorate()
    {
        Node[] hidden = [.. FunItems.Where(item => !item.Active)];
        // Once all decorations are out, a surprise brings just the stars.
        if (hidden.Length == 0) return;
        var item = Chance.Pick(hidden);
        // The scale differs from one decoration to the next, so it is kept before it is set to
        // zero for the tween.
        var size = item.Scale;
        (item.Active, item.Scale) = (true, default);
        item.ScaleTo(size, SpawnDuration).With(Ease.OutBack);
    }
}
