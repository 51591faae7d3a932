namespace Common.Kit.Seasons.StepScenes;

/// <summary>The child chooses one of several things, and sees each at once. The first one stands there from the start.</summary>
/// <param name="select">Shows what is chosen.</param>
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
