namespace Spares.MiniGames.Salon.MakeUp.Painting;

/// <summary>Paints cream at the place of the bottle on its line, not under the finger.</summary>
sealed class CremaProcess(CremaLineController line) : Uncovering(PaintingState.CREMA, "sfx_apply_cream", radius: 30)
{
    protected override bool Paint(Vector2 tip) => base.Paint(line.BottlePosition);
}
