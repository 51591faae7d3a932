/*
 * Holds the particle settings of the bonsai game as shared, ready-made values. Looping effects go
 * on until they are stopped, as the motes of the scene and the sparkle of the pot do, while those
 * with a Burst run out by themselves. Leaves is a method because its picture depends on the tree,
 * which it looks up in the scene's Art. The crumbs at the end are recoloured copies of a common
 * effect.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai;

static class BonsaiEffects
{
    /// <summary>Dust that floats in the morning sun.</summary>
    public static readonly ParticleEffect Motes = new("effects/dot")
    {
        Rate = 4, Loops = true, StartsFull = true, Life = (5, 9), Source = ParticleSource.Ellipse, Area = new(14, 7), Speed = (0.05f, 0.2f),
        Size = (0.08f, 0.24f),
        Colors = [Color.Hex("#FFF7D6")], AlphaOverLife = [0, 0.8f, 0.8f, 0],
    };

    /// <summary>
    /// Falls straight down. With 1.8 of speed and 0.42 seconds of life, the fastest crumb covers
    /// about 0.76 + 0.97 = 1.7 units, so a longer life makes it fall visibly deeper.
    /// DefaultPotModel.SeedAppear borrows these colours for its own crumbs.
    /// </summary>
    public static readonly ParticleEffect Soil = new("effects/crumb", "effects/dot")
    {
        Rate = 130, Loops = true, Life = (0.3f, 0.42f), Source = ParticleSource.Ellipse, Area = new(0.9f, 0.1f), Direction = -90, Fan = 20,
        Speed = (0.6f, 1.8f),
        Gravity = new(0, -11), Size = (0.4f, 1), Rotation = (0, 360),
        Colors = [Color.Hex("#8A5A48"), Color.Hex("#A87459"), Color.Hex("#6E4240")],
    };

    /// <summary>
    /// Direction -110 sends the drops down and a little to the left, towards the pot's middle from
    /// WateringZone, which lies at x 1.5. At 80 a second, living about 0.41 seconds, some 33 drops
    /// are in the air at once.
    /// </summary>
    public static readonly ParticleEffect Water = new("effects/drop")
    {
        Rate = 80, Loops = true, Life = (0.36f, 0.46f), Source = ParticleSource.Ellipse, Area = new(0.6f, 0.1f), Direction = -110, Fan = 30,
        Speed = (0.8f, 1.8f),
        Gravity = new(0, -10), StaysBehind = true, Size = (0.3f, 0.6f), Colors = [Color.Hex("#7FD4FF"), Color.Hex("#B9E8FF")],
    };

    /// <summary>
    /// Sparser than the water: 56 a second for about 0.38 seconds gives some 21 grains at a time.
    /// </summary>
    public static readonly ParticleEffect Food = new("effects/dot", "effects/star")
    {
        Rate = 56, Loops = true, Life = (0.32f, 0.44f), Source = ParticleSource.Ellipse, Area = new(0.8f, 0.1f), Direction = -90, Fan = 26,
        Speed = (0.6f, 1.4f),
        Gravity = new(0, -9), StaysBehind = true, Size = (0.2f, 0.45f), Rotation = (0, 72),
        Colors = [Color.Hex("#FFD34D"), Color.Hex("#8FDC7A"), Color.Hex("#FF9DBF")],
    };

    /// <summary>For soil that is full of fertilizer.</summary>
    public static readonly ParticleEffect Fertile = new("effects/sparkle", "effects/star")
    {
        Rate = 12, Loops = true, Life = (0.8f, 1.4f), Source = ParticleSource.Ellipse, Area = new(3.6f, 0.6f), Speed = (0.3f, 0.8f),
        Fan = 20, Size = (0.3f, 0.6f),
        Colors = [Color.Hex("#FFE27A"), Color.Hex("#B6F08A")], SizeOverLife = [0, 1, 0],
    };

    /// <summary>
    /// One burst for each showing, blown to the left and slightly down. Drag slows the puffs while
    /// they grow from 0.4 to 1.4 of their size and fade out, so the cloud thins as it spreads.
    /// </summary>
    public static readonly ParticleEffect Mist = new("effects/puff")
    {
        Burst = 14, Seconds = 0.1f, Life = (0.35f, 0.6f), Direction = 205, Fan = 34, Speed = (2, 3.6f), Drag = 2, Size = (0.2f, 0.5f),
        SizeOverLife = [0.4f, 1.4f],
        Colors = [Color.Hex("#E4F8FF"), Color.White], AlphaOverLife = [0.9f, 0],
    };

    /// <summary>Returns the leaves that a tree drops when it grows or is cut.</summary>
    public static ParticleEffect Leaves(BonsaiData tree) => new(Art[tree.Name + "-leaf"])
    {
        Burst = 16, Seconds = 0.1f, Life = (0.9f, 1.6f), Source = ParticleSource.Ellipse, Area = new(1.8f, 0.9f), Speed = (0.6f, 2),
        Gravity = new(0, -3), Drag = 1,
        Size = (0.5f, 0.9f), Rotation = (0, 360), Spin = (-220, 220), AlphaOverLife = [1, 1, 0],
    };

    /// <summary>
    /// The with expression makes a copy, so the common Effects.Crumbs keeps its own colours.
    /// </summary>
    public static readonly ParticleEffect BrassCrumbs = Effects.Crumbs with { Colors = [Color.Hex("#F2A65A"), Color.Hex("#FFD9A0")] };
    public static readonly ParticleEffect StoneCrumbs =
        Effects.Crumbs with { Colors = [Color.Hex("#A9A3C6"), Color.Hex("#D6CEDC"), Color.Hex("#8A5A48")] };
}
