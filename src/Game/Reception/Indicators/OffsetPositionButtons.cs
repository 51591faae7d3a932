namespace Game.Reception.Indicators;

/// <summary>Moves what stands at the left and right edges of the screen up while the row of dolls is open.</summary>
public sealed class OffsetPositionButtons : Component
{
    public required Frame leftButton { get; init; }
    public required Frame rightButton { get; init; }
    public required float defaultPosY { get; init; }

    /// <summary>The height while the row is open.</summary>
    public required float offsetY { get; init; }

    protected override void OnEnable()
    {
        TestShowButton.OnHidePanel += SetDefaultPosition;
        TestShowButton.OnShowPanel += SetOffsetY;
    }

    protected override void OnDisable()
    {
        TestShowButton.OnHidePanel -= SetDefaultPosition;
        TestShowButton.OnShowPanel -= SetOffsetY;
    }

    void SetDefaultPosition() => Set(defaultPosY);

    void SetOffsetY() => Set(offsetY);

    void Set(float height)
    {
        foreach (var button in (Frame[])[leftButton, rightButton]) button.Position = button.Position with { Y = height };
    }
}
