namespace Common.Kit.Seasons.StepScenes;

/// <summary>Lets the child choose one of several things, each of which shows at once. The first one is chosen from the start.</summary>
/// <param name="select">Shows the chosen thing.</param>
public sealed class SelectState(InstrumentPanel panel, CompleteStepButton complete, Action<int> select) : SceneState
{
    const float AtLeast = 2;

    bool hasChosen;

    protected override Task Play() => Use(panel, Put, complete, AtLeast);

    void Put(int id)
    {
        select(id);
        Hints.StartTapHint(hasChosen ? complete.Node : panel.Main.PickForHint()?.Node ?? complete.Node);
        hasChosen = true;
    }
}
