namespace Common.Characters.Roster;

/// <summary>Shows that a doll of the floor can be put back into the open row.</summary>
public sealed class TestDragBack : Component
{
    const float Way = 10, Seconds = 0.5f;

    Tween? bobbing;

    public required Node BackPanel { get; init; }
    public required Node Arrow { get; init; }

    protected override void OnCreate() => BackPanel.Active = false;

    public void ShowPanel() => Process(true);

    public void HidePanel() => Process(false);

    public void Process(bool active)
    {
        if (active == BackPanel.Active) return;
        BackPanel.Active = active;
        if (active) bobbing = Arrow.MoveBy(new(0, -Way), Seconds).With(Ease.Linear).Loop(mode: LoopMode.BackAndForth);
        else bobbing?.Rewind();
    }
}
