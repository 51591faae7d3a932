namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>
/// Lets the child choose one layer, and see each choice at once. If it goes on without a choice, the layer gets its usual thing.
/// </summary>
sealed class DecorateLayer(Items layer, Cupcake cupcake, InstrumentPanel panel, CompleteStepButton next) : SceneState
{
    const float AtLeast = 2;
    const int Nothing = -1;

    protected override async Task Play()
    {
        Hints.StartSelectionPanelHint(panel.Main);
        await Use(panel, Put, next, AtLeast, first: Nothing);
        cupcake.Check(layer);
    }

    void Put(int id)
    {
        cupcake.SetItem(layer, id);
        Hints.StartTapHint(next.Node);
    }
}
