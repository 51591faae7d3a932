namespace Game.Reception.Activities.Places;

/// <summary>A bath for a doll or for its feet. A bath ball colours the water.</summary>
public sealed class BathTaker : Place
{
    const float Fizzing = 1.5f;

    /// <summary>The colours of the water, by the number of the ball.</summary>
    public static readonly Color[] Colors = [Color.Hex("#FF9CC8"), Color.Hex("#FFE08A"), Color.Hex("#7FE0D2"), Color.Hex("#B6A6FF")];

    public BathTaker() => activitiesTypes = [ActivityType.PERSONAGE, ActivityType.BUBBLES];

    /// <summary>The sprites that take the colour of the ball.</summary>
    public required Sprite[] Water { get; init; }

    public override void SetActivity(Activity target)
    {
        if (target.ActivityType == ActivityType.BUBBLES) Run(Dissolve(target));
        else base.SetActivity(target);
    }

    IEnumerator Dissolve(Activity ball)
    {
        ball.Action(null);
        SetWaterColor(Colors[ball.ID % Colors.Length]);
        Particles.Show(Common.Kit.Art.Effects.Splash with { Colors = [Colors[ball.ID % Colors.Length]] }, Water[0].Node.WorldPosition,
            order: Water[0].SortingOrder + 6);
        yield return Wait.Seconds(Fizzing);
        ball.BreakAction(null);
    }

    public void SetWaterColor(Color color)
    {
        foreach (var water in Water) water.TintTo(color, 0.6f);
        foreach (var effect in Effects) effect.Effect = effect.Effect with { Colors = [Color.White, color] };
    }
}
