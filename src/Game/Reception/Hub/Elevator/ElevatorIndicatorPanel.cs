namespace Game.Reception.Hub;

/// <summary>The lamp above the doors that wanders from floor to floor.</summary>
public sealed class ElevatorIndicatorPanel : Component
{
    const float FadeSeconds = 0.2f;

    Tween? way;

    /// <summary>The sprite of the lit number.</summary>
    public required Sprite IndicatorNumber { get; init; }

    /// <summary>The x of the lamp for each floor, from its parent.</summary>
    public required IReadOnlyList<float> FloorPoints { get; init; }

    /// <summary>The lit number of each floor.</summary>
    public required IReadOnlyList<Picture> FloorNumberSprites { get; init; }

    Node Indicator => IndicatorNumber.Node;

    public void SetIndicatorToFloorIndex(int index)
    {
        way?.Kill();
        Indicator.X = FloorPoints[index];
        Show(index);
    }

    public void MoveIndicatorToFloorIndex(int index, float duration)
    {
        SmoothHideIndicatorNumber();
        way?.Kill();
        way = Indicator.MoveLocalTo(new(FloorPoints[index], Indicator.Y), duration).OnDone(() => Show(index));
    }

    public void SmoothHideIndicatorNumber() => IndicatorNumber.FadeTo(0.35f, FadeSeconds);

    void Show(int index)
    {
        IndicatorNumber.Picture = FloorNumberSprites[index];
        IndicatorNumber.FadeTo(1, FadeSeconds);
    }
}
