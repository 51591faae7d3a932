using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage;

/// <summary>
/// The aroma diffuser. Its vapour drifts over to the doll, in the colour of the scent, with petals, leaves or drops in it.
/// </summary>
sealed class AromaDiffuser(Chair chair) : Component
{
    static readonly ParticleEffect vapour = new(Art["vapour"])
    {
        IsSoft = true, Rate = 7, Loops = true, Life = (4.5f, 6), Speed = (1.1f, 1.6f), Direction = 68, Fan = 30,
        Gravity = new(0.2f, -0.14f), Size = (0.7f, 1.1f), Spin = (-14, 14),
        SizeOverLife = [0.3f, 1, 1.7f, 2.3f], AlphaOverLife = [0, 0.8f, 0.9f, 0.8f, 0.7f, 0.5f, 0.35f, 0.17f, 0],
    };

    /// <summary>A thin veil in front of the chair. All that blows stays behind the doll, so that her face can be seen.</summary>
    static readonly ParticleEffect veil = vapour with { Rate = 2, Direction = 64, Fan = 16, AlphaOverLife = [0, 0.32f, 0.24f, 0.1f, 0] };

    static readonly ParticleEffect motifs = vapour with
    {
        IsSoft = false,
        Rate = 2,
        Size = (0.7f, 1.05f),
        Spin = (-40, 40),
        Rotation = (-30, 30),
        SizeOverLife = [0.2f, 1, 1],
        AlphaOverLife = [0, 1, 1, 0],
        Colors = [Color.White],
    };

    /// <summary>The diffuser is so small that it stands whole between the edge of a narrow screen and the chair.</summary>
    const float Size = 0.88f;

    Particles air = null!, wisps = null!, things = null!;

    public required Sprite Glass { get; init; }

    public static AromaDiffuser AddTo(Node root, Vector2 place, Chair chair)
    {
        var node = Art.Put(root, "diffuser", place, order: -20).Node;
        node.Scale = new(Size);
        var glass = Art.Put(node, "diffuser-glass", Art.Point("diffuser", "glass"), order: -19);
        return node.Add(new AromaDiffuser(chair) { Glass = glass });
    }

    protected override void OnCreate()
    {
        var mouth = Node.Add("Mouth", Art.Point("diffuser", "mouth"));
        air = mouth.Add(new Particles(vapour, Chair.Behind + 1) { StartsByItself = false });
        wisps = mouth.Add("Veil").Add(new Particles(veil, Chair.Behind + 10) { StartsByItself = false });
        things = mouth.Add("Motifs").Add(new Particles(motifs, Chair.Behind + 11) { StartsByItself = false });
    }

    protected override void OnEnable() => chair.OnSelectedAroma += Blow;

    protected override void OnDisable() => chair.OnSelectedAroma -= Blow;

    void Blow()
    {
        var aroma = chair.Aroma!;
        Glass.TintTo(aroma.Color, 0.6f);
        Color[] colors = [aroma.Color, Color.Lerp(aroma.Color, Color.White, 0.35f)];
        air.Effect = vapour with { Colors = colors };
        wisps.Effect = veil with { Colors = colors };
        things.Effect = motifs with { Pictures = [Art["whiff-" + aroma.Name]] };
        air.Play();
        wisps.Play();
        things.Play();
        Node.PunchScale(new Vector2(0.06f, -0.06f), 0.6f, 3);
    }
}
