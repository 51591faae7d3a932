using Game.Characters;

namespace Game.Reception.Activities.Places;

/// <summary>A bin. What it swallows comes back elsewhere or is gone; when it is full, flies come.</summary>
public sealed class TrashTaker : ActivityTaker
{
    const float LidHeight = 0.7f;

    int trashCounter;
    Vector2 closed;

    /// <summary>With so many pieces it is full.</summary>
    public const int trashCount = 5;

    /// <summary>To be seen in it from the first piece on.</summary>
    public required Node Garbage { get; init; }

    public Node? Lid { get; init; }
    public Particles? Flies { get; init; }

    protected override void OnStart()
    {
        Garbage.Active = false;
        closed = Lid?.Position ?? default;
    }

    public override void SetActivity(Activity target)
    {
        Garbage.Active = true;
        trashCounter++;
        if (trashCounter == trashCount) Flies?.Play();
        target.Action(this);
        Node.PunchScale(new Vector2(0.08f, -0.1f), 0.4f);
        Lid?.KillTweens();
        Lid?.JumpTo(closed, LidHeight, 1, 0.5f);
        if (target.ActivityType != ActivityType.GARBAGE) target.BreakAction(this);
        Particles.Show(Effects.Puff with { Burst = 5 }, Garbage.WorldPosition, order: 0);
    }
}
