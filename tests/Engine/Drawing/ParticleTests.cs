namespace Tests.Engine.Drawing;

public class ParticleTests
{
    static readonly ParticleEffect hail = new("effects/dot")
    {
        Burst = 20, Seconds = 0.1f, Life = 3, Speed = 5, Direction = -90, Fan = 60,
        CollidesWith = 1 << 2
    };

    readonly HeadlessHost host = Stage.Start();

    static Node Root => World.Scene!.Root;

    [Fact]
    public void Particles_bounce_off_solid_things_of_their_layers_only()
    {
        var roof = Root.Add("Roof", new(0, -1));
        roof.Layer = 2;
        roof.Add(new BoxCollider { Size = new(20, 0.2f) });
        var stopped = Root.Add("Stopped").Add(new Particles(hail));
        var free = Root.Add("Free").Add(new Particles(hail with { CollidesWith = 1 << 3 }));
        host.Run(1);
        Assert.InRange(stopped.WorldBounds.Min.Y, -1.3f, 0);
        Assert.InRange(free.WorldBounds.Max.Y, -20, -3);
    }

    [Fact]
    public void A_burst_ends_once_and_its_node_is_used_again()
    {
        var effect = hail with { CollidesWith = 0, Life = 0.5f, Rate = 100, Seconds = 0.2f };
        var ends = 0;
        var first = Particles.Show(effect, Vector2.One);
        first.Ended += () => ends++;
        Assert.Equal(20, first.Count);
        host.Run(0.3f);
        Assert.InRange(first.Count, 39, 41);
        Assert.NotSame(first, Particles.Show(effect, Vector2.One));
        host.Run(1);
        Assert.Equal((0, 1), (first.Count, ends));
        Assert.Same(first, Particles.Show(effect, Vector2.Zero));
    }
}
