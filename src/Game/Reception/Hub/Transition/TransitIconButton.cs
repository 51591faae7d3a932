/*
 * Hands the card's cabinet, with the current doll's skin and swimsuit, to
 * TransitionSceneController, which starts that game's scene.
 */
namespace Game.Reception.Hub.Transition;

/// <summary>The card of a game.</summary>
public sealed class TransitIconButton : Component
{
    public required CabinetType type { get; init; }

    public void Action()
    {
        var game = MainGameController.Instance!;
        TransitionSceneController.Instance!.SetNextCabinet(type, game.currentDollSkin, game.currentDollSwimsuitSkin);
    }
}
