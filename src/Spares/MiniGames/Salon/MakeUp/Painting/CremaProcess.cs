namespace Spares.MiniGames.Salon.MakeUp.Painting;

/// <summary>Cream comes out where the bottle is on its line, not under the finger.</summary>
sealed class CremaProcess(CremaLineController line) : Uncovering(PaintingState.CREMA, "sfx_apply_cream", radius: 30)
{
    protected override bool Paint(Vector2 tip) => base.Paint(line.BottlePosition);
}
