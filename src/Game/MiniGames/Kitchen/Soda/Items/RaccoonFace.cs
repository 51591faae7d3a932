namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>
/// The raccoon's head. It looks at what is touched and otherwise at the glass, blinks, licks its lips and pricks up its ears at each touch.
/// Its node stands at the neck.
/// </summary>
sealed class RaccoonFace : Component
{
    const float Blink = 0.16f, Lick = 1;

    /// <summary>The seconds for which it goes on looking at a place that was touched.</summary>
    const float Interest = 0.7f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly List<(Node Place, Node Open, Node Pupil, Node Shut, Node Glad)> eyes = [];
    readonly List<(Node Node, Vector2 Home)> ears = [];
    Node muzzle = null!, smile = null!, laugh = null!, tongue = null!;
    Vector2 muzzleHome, look, touched;
    float untilBlink = 2, untilLick = 4;
    double looksThereUntil;
    Tween? twitch;

    /// <summary>The glass that it would like to drink from.</summary>
    public Node? Drink { get; set; }

    /// <summary>Whether it laughs with its eyes closed.</summary>
    public bool IsGlad { get; set; }

    protected override void OnCreate()
    {
        Node Part(Node parent, string name, Vector2 at = default) => art.Put(parent, "raccoon-" + name, at, SodaDepth.Room).Node;
        foreach (var (i, place) in art.Points("raccoon-head", "ears").Index()) ears.Add((Part(Node, $"ear-{i}", place), place));
        Part(Node, "head");
        muzzleHome = art.Point("raccoon-head", "muzzle");
        muzzle = Part(Node, "muzzle", muzzleHome);
        var mouth = art.Point("raccoon-muzzle", "mouth");
        (tongue, smile, laugh) = (Part(muzzle, "tongue", mouth), Part(muzzle, "smile", mouth), Part(muzzle, "laugh", mouth));
        foreach (var home in art.Points("raccoon-head", "eyes"))
        {
            var place = Node.Add("Eye", home);
            var open = Part(place, "eye");
            eyes.Add((place, open, Part(open, "pupil"), Part(place, "shut"), Part(place, "glad")));
        }
        Show();
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown) PrickUpEars();
        if (Pointer.IsDown) (touched, looksThereUntil) = (Pointer.Position, Time.Now + Interest);
        look = Vector2.Lerp(Way(), look, MathF.Exp(-11 * Time.Delta));
        untilBlink -= Time.Delta;
        if (untilBlink < 0) untilBlink = Chance.Range(1.8f, 4.5f);
        untilLick -= Time.Delta;
        if (untilLick < 0) untilLick = Chance.Range(4f, 7);
        Show();
    }

    /// <summary>Returns where it looks: straight ahead is zero, and to the side at most one.</summary>
    Vector2 Way()
    {
        var goal = Time.Now < looksThereUntil ? Camera.Main!.ToWorld(touched)
            : Drink is { IsAlive: true } drink ? drink.WorldPosition + new Vector2(0, 1.2f) : Node.WorldPosition;
        var way = goal - Node.PointToWorld(muzzleHome);
        return way / MathF.Max(1.5f, way.Length());
    }

    void PrickUpEars()
    {
        if (twitch is { IsOver: false }) return;
        twitch = ears[0].Node.PunchRotation(16, 0.45f, vibrato: 6, elasticity: 0.4f);
        ears[1].Node.PunchRotation(-16, 0.45f, vibrato: 6, elasticity: 0.4f);
    }

    /// <summary>Turns the head: what is nearer to the viewer moves further.</summary>
    void Show()
    {
        Node.Rotation = -3 * look.X;
        muzzle.Position = muzzleHome + look * 0.06f;
        foreach (var (ear, home) in ears) ear.Position = home - look * 0.02f;
        (laugh.Active, smile.Active) = (IsGlad, !IsGlad);
        var lick = 1 - untilLick / Lick;
        tongue.Active = !IsGlad && lick > 0;
        tongue.Scale = new(1, Math.Clamp(6 * MathF.Min(lick, 1 - lick), 0.05f, 1));
        tongue.X = -0.09f * MathF.Cos(MathF.PI * lick);
        var open = untilBlink < Blink ? MathF.Abs(2 * untilBlink / Blink - 1) : 1;
        foreach (var (place, eye, pupil, shut, glad) in eyes)
        {
            (glad.Active, shut.Active, eye.Active) = (IsGlad, !IsGlad && open < 0.4f, !IsGlad && open >= 0.4f);
            eye.Scale = new(1, open);
            eye.Position = look * 0.03f;
            pupil.Position = look * 0.045f;
        }
    }
}
