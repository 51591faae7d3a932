namespace Game.Reception.Hub.Transition;

/// <summary>A game to choose.</summary>
public sealed class TransitIconButton : Component
{
    public required CabinetType type { get; init; }

    public void Action()
    {
        var game = MainGameController.Instance!;
        TransitionSceneController.Instance!.SetNextCabinet(type, game.currentDollSkin, game.currentDollSwimsuitSkin);
    }
}
