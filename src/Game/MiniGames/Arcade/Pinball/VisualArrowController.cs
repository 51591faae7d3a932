namespace Game.MiniGames.Arcade.Pinball;

/// <summary>Lets lights run one after the other, to show the way.</summary>
sealed class VisualArrowController : Component
{
    public bool InitOnStart { get; init; } = true;
    public required Color Color { get; init; }

    /// <summary>The seconds for each light.</summary>
    public float StepTime { get; init; } = 0.12f;
    public bool IsLooped { get; init; } = true;

    /// <summary>The lights in the order in which they light up.</summary>
    public required IReadOnlyList<Sprite> SliderRenders { get; init; }

    protected override void OnStart()
    {
        if (InitOnStart) Init();
    }

    public void Init()
    {
        if (SliderRenders.Count > 0) Run(Chase());
    }

    IEnumerator Chase()
    {
        do
            foreach (var light in SliderRenders)
            {
                var before = light.Tint;
                light.TintTo(Color, StepTime).With(Ease.Linear).OnDone(() => light.TintTo(before, StepTime).With(Ease.Linear));
                yield return Wait.Seconds(StepTime);
            }
        while (IsLooped);
    }
}
