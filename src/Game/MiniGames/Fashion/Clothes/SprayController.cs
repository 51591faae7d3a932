namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// A can on a little table, which shows the print that comes out of it, on its ground. While it is held, it sprays at the finger.
/// </summary>
sealed class SprayController : Component
{
    const string SpraySound = "sfx_painting_spray";
    const float Size = 0.82f;

    /// <summary>The way from the finger to the nozzle, so that the finger doesn't cover what it paints.</summary>
    static readonly Vector2 nozzle = new(0.75f, 0.12f);

    static readonly ParticleEffect mist = new("effects/puff")
    {
        Rate = 55, Loops = true, Life = (0.16f, 0.3f), Speed = (2.6f, 4.2f), Direction = 189, Fan = 34, Size = (0.25f, 0.5f),
        Rotation = (0, 360), SizeOverLife = [0.4f, 1.2f, 1.7f], AlphaOverLife = [0.75f, 0.5f, 0],
    };

    Sponge hand = null!;
    Particles particle = null!;
    Sprite ground = null!, motif = null!;
    bool particlePlaying;

    public bool IsHeld => hand.IsHeld;

    /// <summary>Brings the can into the hand of a child that touches the dress itself.</summary>
    public void ComeToFinger() => hand.Take();

    /// <summary>The place where the can is taken.</summary>
    public Vector2 Middle => Node.Require<Collider>().Bounds.Center;

    public static SprayController AddTo(Node stand)
    {
        var node = stand.Add("Spray", new Vector2(-0.95f, 3.02f) - nozzle);
        node.Add(new SortingGroup { SortingOrder = Atelier.Tool });
        node.Add(new BoxCollider(2, 4.2f) { Offset = nozzle + new Vector2(0.95f, -1.2f), IsTrigger = true });
        (node.Layer, node.Tag) = (APaintProcessController.Layer, APaintProcessController.Sponge);
        return node.Add(new SprayController());
    }

    protected override void OnCreate()
    {
        hand = Node.Add(new Sponge());
        var can = Atelier.Art.Put(Node, "spray", nozzle).Node;
        can.Scale = new(Size);
        var round = can.Add("Label", Atelier.Art.Point("spray", "label"));
        var rim = round.Add(Mask.Circle(0.58f));
        ground = round.Add("Ground").Add(new Sprite("ui/panels/swatch", 1) { Mask = rim });
        ground.Node.Scale = new(1.4f);
        motif = round.Add(new Sprite { SortingOrder = 2, Mask = rim });
        particle = Node.Add("Mist", nozzle).Add(new Particles(mist, 5) { StartsByItself = false });
        hand.startDrag += () => PlayParticle(true);
        hand.endDrag += () => PlayParticle(false);
    }

    public void SetSpray(Print print, Color color)
    {
        (ground.Tint, motif.Picture) = (color, Picture.Load(print.Motif));
        motif.Node.PunchScale(0.2f, 0.3f, 3);
        particle.Effect = mist with { Colors = [color, Color.Lerp(color, Color.White, 0.5f)] };
        if (particlePlaying) particle.Play();
    }

    void PlayParticle(bool play)
    {
        if (play == particlePlaying) return;
        particlePlaying = play;
        if (play)
        {
            AudioController.PlayUnlessPlaying(SpraySound, loop: true);
            particle.Play();
            return;
        }
        AudioController.StopSound(SpraySound, StreamGroup.FX);
        particle.Stop();
    }

    protected override void OnDisable() => PlayParticle(false);
}
