namespace Game.Reception.Lessons;

/// <summary>
/// A door that stands ajar, its halves cut off by a mask, while a lesson darkens the screen. At other times it is one closed door.
/// </summary>
public sealed class DoorMaskView : Component
{
    public required Node doormask_left { get; init; }
    public required Node doormask_right { get; init; }
    public required Node doorNoMask { get; init; }
    public required Node mask { get; init; }

    protected override void OnCreate() => HideMask();

    public void HideMask() => Set(isMasked: false);

    public void ShowMask() => Set(isMasked: true);

    void Set(bool isMasked)
    {
        doormask_left.Active = doormask_right.Active = mask.Active = isMasked;
        doorNoMask.Active = !isMasked;
    }
}
