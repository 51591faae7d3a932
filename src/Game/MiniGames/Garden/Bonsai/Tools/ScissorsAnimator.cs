/*
 * Makes a cut by turning the first two children of Graphics in opposite directions by Swing, then
 * back to 0.
 */
namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>A tool with two blades.</summary>
abstract class ScissorsAnimator : DragNDropAnimator
{
    const float CutTime = 0.1f;

    protected virtual float Swing => 9;

    protected async Task Cut()
    {
        await Close(Swing);
        await Close(0);
    }

    async Task Close(float degrees)
    {
        // Not awaited, so both blades move together.
        Graphics.Children[0].TurnTo(-degrees, CutTime).With(Ease.OutSine);
        await Graphics.Children[1].TurnTo(degrees, CutTime).With(Ease.OutSine);
    }
}
