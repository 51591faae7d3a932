namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>A tool that does its work by itself as soon as the child has brought it to its place.</summary>
abstract class DragNDropAnimator : Component
{
    protected Node Graphics => field ??= Node.Require<BonsaiInstrument>().Graphics;

    /// <param name="place">The middle of the pot's soil.</param>
    public abstract Task AnimateInteraction(Vector2 place);
}
