namespace Common.Kit.Seasons.Kitchen;

/// <summary>
/// Leads through a game in the kitchen: its steps in their order, beginning with the choice of a card, and its end. A game derives from it,
/// prepares what was chosen in <see cref="SelectedCard"/>, and calls <see cref="Finish"/>.
/// </summary>
public abstract class StartGameManager : Component
{
    int stepID;

    public required BaseHelthyBarEventScript Ending { get; init; }
    public required CardSelect Cards { get; init; }

    /// <summary>Whether the thing is finished, so that nothing more may happen to it.</summary>
    protected bool IsFinished { get; private set; }

    /// <summary>Seconds for which the child looks at what it has made, before the win panel comes.</summary>
    protected virtual float Celebration => 2;

    /// <summary>The steps in the order in which they are played. Usually only the cards are a step of their own.</summary>
    public IReadOnlyList<Steps> AllSteps { get => field ??= [new() { OnStart = Cards.Show, OnEnd = Cards.Hide }]; init; }

    protected override void OnEnable()
    {
        Cards.SelectedCard += SelectedCard;
        foreach (var step in AllSteps) step.Complete += NextState;
    }

    protected override void OnDisable()
    {
        Cards.SelectedCard -= SelectedCard;
        foreach (var step in AllSteps) step.Complete -= NextState;
    }

    protected override void OnStart() => AllSteps[stepID].OnStart?.Invoke();

    /// <summary>Called when the child has chosen what to make.</summary>
    protected virtual void SelectedCard(int id)
    {
        Ending.Show();
        CompleteCurentState();
    }

    /// <summary>Ends the present step and starts the next one. After the last step, nothing happens.</summary>
    public void NextState()
    {
        if (stepID >= AllSteps.Count) return;
        AllSteps[stepID++].OnEnd?.Invoke();
        if (stepID < AllSteps.Count) AllSteps[stepID].OnStart?.Invoke();
    }

    public void CompleteCurentState()
    {
        if (stepID < AllSteps.Count) AllSteps[stepID].OnComplete();
    }

    /// <summary>Ends the game and pays, once. The win panel comes when the child has looked at what it has made.</summary>
    public virtual void Finish()
    {
        if (IsFinished) return;
        IsFinished = true;
        Ending.Hide();
        Ending.Finish(Celebration);
    }
}
