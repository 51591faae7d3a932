/*
 * Describes the looping water and wind, whose collision mask is the single layer on which the wet
 * drops also lie.
 */
namespace Game.MiniGames.Salon.Barber.Tools;

/// <summary>The jets of the shower and the dryer, which point to the left.</summary>
static class Jets
{
    /// <summary>
    /// Speed times life gives the reach before gravity bends it: from 5 * 0.28 = 1.4 to 8 * 0.42 =
    /// 3.36 units.
    /// </summary>
    public static readonly ParticleEffect Water = new("effects/drop")
    {
        Rate = 90, Loops = true, Life = (0.28f, 0.42f), Source = ParticleSource.Ellipse, Area = new(0.9f, 0.6f),
        Speed = (5, 8), Direction = 235, Fan = 26, Gravity = new(0, -8), CollidesWith = 1 << APaintProcessController.Layer, Bounce = 0.25f,
        Size = (0.35f, 0.7f), SizeOverLife = [1, 1, 0.5f], Colors = [Color.Hex("#7FD4FF"), Color.Hex("#B9E8FF"), Color.White],
    };

    /// <summary>
    /// Without gravity it blows straight, and reaches 2.1 to 4.5 units.
    /// </summary>
    public static readonly ParticleEffect Wind = new("effects/puff")
    {
        Rate = 60, Loops = true, Life = (0.3f, 0.45f), Source = ParticleSource.Ellipse, Area = new(0.2f, 0.9f),
        Speed = (7, 10), Direction = 180, Fan = 24, CollidesWith = 1 << APaintProcessController.Layer,
        Size = (0.3f, 0.6f), SizeOverLife = [0.5f, 1, 1.5f], Rotation = (0, 360), AlphaOverLife = [0.7f, 0.4f, 0],
        Colors = [Color.White, Color.Hex("#FFF1D6")],
    };
}
