using Game.Kit.Panels;

namespace Game.Kit.Seasons.StepScenes;

/// <summary>The child chooses one of several things, and sees each at once. The first one stands there from the start.</summary>
/// <param name="select">Shows what is chosen.</param>
public sealed class SelectState(InstrumentPanel panel, CompleteStepButton complete, Action<int> select) : SceneState
{
    const float AtLeast = 2;

    bool hasBegun;

    protected override Task Play()
    {
        Hints.StartSelectionPanelHint(panel.Main);
        return Use(panel, Put, complete, AtLeast);
    }

    void Put(int id)
    {
        select(id);
        if (hasBegun) Hints.StartTapHint(complete.Node);
        hasBegun = true;
    }
}
