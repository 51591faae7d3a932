namespace Game.Reception.Hub;

/// <summary>Fades a sign while a doll's face is behind it, or what the doll says.</summary>
sealed class GivesWayToFaces : Component
{
    const float Seconds = 0.25f;

    /// <summary>The distance to which a face must have gone before the sign comes back, in units: heads sway by less.</summary>
    const float Clear = 0.2f;

    float alpha = 1;
    bool hasGivenWay;

    /// <summary>The area of the floor that the sign covers.</summary>
    public required Func<Box> Covered { get; init; }

    /// <summary>Dolls with this sorting order, or a higher one, stand in front of the sign.</summary>
    public int SortingOrder { get; init; } = int.MaxValue;

    /// <summary>Whether the sign also gives way to the clouds over heads.</summary>
    public bool LeavesClouds { get; init; }

    /// <summary>
    /// The game whose master and guest talk before the sign, which then gives way. Other clouds stay for so long that nobody would find the
    /// game behind them.
    /// </summary>
    public CabinetType LeavesTalkAt { get; init; } = CabinetType.NONE;

    /// <summary>Sets how much of the sign shows, from 0 to 1.</summary>
    public required Action<float> Show { get; init; }

    protected override void OnLateUpdate()
    {
        var area = Covered();
        if (hasGivenWay) area = Box.Around(area.Center, area.Size + new Vector2(2 * Clear));
        hasGivenWay = ScriptsController.Instance?.floorController is { } floor
            && (floor.IsFaceBehind(area, SortingOrder) || (LeavesClouds && floor.IsCloudBehind(area))
                || floor.GetMaster(LeavesTalkAt) is { IsOnDialog: true });
        var goal = hasGivenWay ? 0 : 1;
        if (alpha == goal) return;
        alpha = Math.Clamp(alpha + (2 * goal - 1) * Time.Delta / Seconds, 0, 1);
        Show(alpha);
    }
}
