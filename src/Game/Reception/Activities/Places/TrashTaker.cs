namespace Game.Reception.Activities.Places;

/// <summary>A bin. When it is full, flies come, and each further piece stirs them up or drives them away.</summary>
public sealed class TrashTaker : ActivityTaker
{
    const float LidHeight = 0.7f;

    static readonly (float From, float To) nextPiece = (15, 40);

    int trashCounter;
    Vector2 closed;

    /// <summary>The number of pieces with which the bin is full.</summary>
    public const int trashCount = 5;

    /// <summary>The garbage that is seen in the bin from the first piece on.</summary>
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
        if (trashCounter >= trashCount) StirFlies();
        target.Action(this);
        if (target.ActivityType == ActivityType.GARBAGE) Run(Litter(target));
        Node.PunchScale(new Vector2(0.08f, -0.1f), 0.4f);
        Lid?.KillTweens();
        Lid?.JumpTo(closed, LidHeight, 1, 0.5f);
        if (target.ActivityType != ActivityType.GARBAGE) target.BreakAction(this);
        Particles.Show(Effects.Puff with { Burst = 5 }, Garbage.WorldPosition, order: 0);
    }

    void StirFlies()
    {
        if (Flies is { IsRunning: true }) Flies.Stop();
        else Flies?.Play();
    }

    /// <summary>Puts the piece back onto the floor after a while, as if somebody had dropped the next one.</summary>
    IEnumerator Litter(Activity garbage)
    {
        yield return Wait.Seconds(Chance.Range(nextPiece.From, nextPiece.To));
        garbage.BreakAction(this);
    }
}
