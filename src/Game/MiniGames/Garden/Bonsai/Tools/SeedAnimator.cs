namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>Lets the seed hop up and into the soil.</summary>
sealed class SeedAnimator : DragNDropAnimator
{
    public override async Task AnimateInteraction(Vector2 place)
    {
        await Node.MoveTo(place + new Vector2(0, 1.5f), 0.5f).With(Ease.OutSine);
        Graphics.ScaleTo(0.2f, 1).With(Ease.InQuad);
        await Node.MoveTo(place + new Vector2(0, 0.1f), 1).With(Ease.InBack);
    }
}
