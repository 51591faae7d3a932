using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>The stove, whose stones glow in the heat, and hiss when something is poured on them.</summary>
sealed class Stove(ITemperatureNotifier temperature) : Component
{
    const float FlickerSeconds = 0.14f;

    /// <summary>A cloud of steam that fills half the cabin and vanishes after some seconds.</summary>
    static readonly ParticleEffect poof = new(Art["steam"])
    {
        IsSoft = true, Burst = 12, Rate = 14, Seconds = 0.8f, Life = (1.8f, 3.4f), Source = ParticleSource.Ellipse, Area = new(2.4f, 0.4f),
        Speed = (1.4f, 3.4f), Direction = 105, Fan = 110, Drag = 0.9f,
        Size = (0.6f, 1.1f), Rotation = (0, 360), Spin = (-30, 30), SizeOverLife = [0.4f, 1.5f, 2.3f], AlphaOverLife = [0, 1, 0.7f, 0],
    };

    Sprite fire = null!, heat = null!;
    float time;

    /// <summary>The middle of the stove's stones.</summary>
    public Vector2 Stones => Node.PointToWorld(Art.Point("stove", "stones"));

    public static Stove AddTo(Node root, Vector2 place, ITemperatureNotifier temperature)
    {
        var node = Art.Put(root, "stove", place, Layers.Stove).Node;
        Art.Put(node, "rail", Art.Point("stove", "rail"), Layers.Stove + 9);
        return node.Add(new Stove(temperature));
    }

    protected override void OnCreate()
    {
        fire = Art.Put(Node, "fire-0", Art.Point("stove", "fire"), Layers.Stove + 1);
        heat = Art.Put(Node, "heat", Art.Point("stove", "stones"), Layers.Stove + 2);
        heat.Tint = Color.White.WithAlpha(temperature.Share);
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        fire.Picture = Picture.Load(Art[$"fire-{(int)(time / FlickerSeconds) % 2}"]);
        heat.Tint = Color.White.WithAlpha(
            float.Lerp(heat.Tint.A, temperature.Share * (0.9f + 0.1f * MathF.Sin(time * 3)), Math.Min(1, Time.Delta * 2)));
    }

    /// <summary>Lets a cloud of steam rise from the stones.</summary>
    public void Steam(Color? color = null) =>
        Particles.Show(poof with { Colors = [color ?? Color.White, Color.White] }, Stones, order: Layers.Cloud);

    /// <summary>Lets steam rise with flowers, leaves or fruit in it.</summary>
    public void Steam(Color color, string motif)
    {
        Steam(color);
        var things = poof with
        {
            IsSoft = false,
            Pictures = [Art[motif]],
            Burst = 7,
            Rate = 5,
            Size = (0.8f, 1.3f),
            SizeOverLife = [0.3f, 1, 1],
            AlphaOverLife = [0, 1, 1, 0],
        };
        Particles.Show(things, Stones, order: Layers.Cloud + 1);
    }
}
