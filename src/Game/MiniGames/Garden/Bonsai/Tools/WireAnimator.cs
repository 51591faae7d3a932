namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>Unrolls the wire until the roll is used up.</summary>
sealed class WireAnimator : DragNDropAnimator
{
    public override async Task AnimateInteraction(Vector2 place)
    {
        Graphics.TurnBy(-360, 1);
        await Graphics.ScaleTo(0, 1).With(Ease.InBack);
    }
}
