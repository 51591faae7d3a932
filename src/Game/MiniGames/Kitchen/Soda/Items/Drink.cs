/*
 * Draws the liquid in a glass and lets it react to pouring, movement, colour and falling things.
 * OnCreate builds the water and bubble layers, and WaterInGlassAnimator holds the level from which
 * Surface is worked out. OnUpdate keeps splash and wave at that surface and runs a spring for the
 * lean, to which both movement of the glass and Splash add speed. Rise, Carbonate, Foam and
 * ColorTo start effects on top of this; Foam and ColorTo end their own earlier tween first, so
 * they can be called again midway.
 */
using Game.Kit.Motion;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>What is in a glass: it rises, sways, fizzes and takes on colours. Its node stands at the foot of the glass.</summary>
/// <param name="glass">The glass's picture, without its part.</param>
sealed class Drink(string glass) : Component
{
    const float SwayStiffness = 60, SwayFading = 2.4f, Inertia = 14;
    const float WaterColorSetDelay = 0.85f, WaterColorChangeTime = 1;

    /// <summary>
    /// Water has to stand before Foaming, which is mixed from it, because static fields are set in
    /// the order of the text.
    /// </summary>
    public static readonly Color Water = Color.Hex("#7FD8FF"), Foaming = Color.Lerp(Water, Color.White, 0.5f);

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 bottom = art.Point(glass + "-water", "bottom"), full = art.Point(glass + "-water", "level");
    readonly float width = art.Number(glass + "-water-top", "wide") / 100;
    /// <summary>
    /// The colour shown just now, even halfway through a change.
    /// </summary>
    Color color = Water;
    Sprite body = null!, shine = null!, top = null!, wave = null!, foam = null!;
    Particles bubbles = null!, fizz = null!, splash = null!, syrup = null!;
    WaterInGlassAnimator level = null!;
    PlayingSound? pouring;
    Tween? coloring, foaming;
    /// <summary>
    /// The lean is in degrees. The last position and speed are those of the previous frame.
    /// </summary>
    float lean, leanSpeed, lastX, lastSpeed;

    /// <summary>The middle of its surface in the world, wherever that stands just now.</summary>
    public Vector2 Surface => Node.PointToWorld(Vector2.Lerp(bottom, full, level.Level));

    /// <summary>
    /// Show comes after the parts are built because it tints them. Setting lastX here keeps the
    /// first frame from taking the glass's position for a sudden movement.
    /// </summary>
    protected override void OnCreate()
    {
        var inside = art.Cut(Node, glass + "-water");
        PutWater(inside);
        PutBubbles(inside);
        splash = Node.Add("Splash", full).Add(Waiting(DrinkEffects.Drops, Depth.Stream));
        splash.Node.Add("Crown", new(0, 0.32f * width)).Add(Waiting(DrinkEffects.Crown with { Size = 0.55f * width }, Depth.Stream));
        Show(color);
        lastX = Node.WorldPosition.X;
    }

    void PutWater(Mask inside)
    {
        var height = full.Y - bottom.Y;
        var risen = Node.Add("Level", bottom);
        // The window's top lies exactly at the full level and its foot 0.2 below the bottom: a
        // height of 2 gives a centre at 0.9 and a span from -0.2 to 2.
        var upToLevel = risen.Add("Window", new(0, height / 2 - 0.1f)).Add(Mask.Rectangle(new(3.4f, height + 0.2f)));
        body = Cut(art.Put(Node, glass + "-water", order: Depth.Water), upToLevel);
        shine = Cut(art.Put(Node, glass + "-water", order: Depth.Bubbles), upToLevel);
        wave = Cut(art.Put(Node, "water-wave", order: Depth.Water, anchor: "level"), inside);
        // The loop drives only X, since OnUpdate sets the wave's Y in each frame.
        wave.Node.MoveXTo(-1.2f, 0.8f).With(Ease.Linear).Loop();
        top = art.Put(Node, glass + "-water-top", art.Point(glass + "-water-top", "middle"), Depth.Water, "middle");
        level = Node.Add(new WaterInGlassAnimator { Body = risen, WaterTop = top.Node });
    }

    void PutBubbles(Mask inside)
    {
        var everywhere = DrinkEffects.Bubbles with { Area = new(width * 1.6f, full.Y - bottom.Y) };
        bubbles = Cut(Node.Add("Bubbles", (bottom + full) / 2).Add(Waiting(everywhere, Depth.Bubbles)), inside);
        syrup = Cut(Node.Add("Syrup", full).Add(Waiting(DrinkEffects.Syrup, Depth.Water)), inside);
        // Fizz and foam are not cut by the glass's inside, unlike bubbles and syrup, so they can
        // show above the surface.
        fizz = Node.Add("Fizz", full).Add(Waiting(DrinkEffects.Fizz with { Area = new(width, 0.05f) }, Depth.Bubbles));
        foam = art.Put(Node, "fizz", full, Depth.Bubbles);
        foam.Node.Scale = default;
    }

    static Particles Waiting(ParticleEffect effect, int order) => new(effect, order) { StartsByItself = false };

    static T Cut<T>(T what, Mask mask) where T : Renderer
    {
        what.Mask = mask;
        return what;
    }

    protected override void OnUpdate()
    {
        // An empty or full glass shows no wave.
        wave.Node.Active = level.Level is > 0 and < 1;
        splash.Node.Y = wave.Node.Y = Node.FromWorld(Surface).Y;
        // The pitch climbs with the level: 0.8 when empty, 1.05 at half, 1.3 when full.
        pouring?.Pitch(0.8f + 0.5f * level.Level);
        // Sway divides by the time step, so it must not run on a step of zero.
        if (Time.Delta > 0) Sway();
    }

    /// <summary>The surface leans against every movement of the glass, swings back, and never lies quite still.</summary>
    void Sway()
    {
        var speed = (Node.WorldPosition.X - lastX) / Time.Delta;
        // Only a change of speed pushes the surface: starting to move at 1 unit per second adds 14
        // degrees per second, and stopping takes as much away. The second part pulls the lean back
        // to zero and damps it.
        leanSpeed += (speed - lastSpeed) * Inertia - (lean * SwayStiffness + leanSpeed * SwayFading) * Time.Delta;
        lean = Math.Clamp(lean + leanSpeed * Time.Delta, -12, 12);
        (lastX, lastSpeed) = (Node.WorldPosition.X, speed);
        // The slow idle swing of 2 degrees is added only to what is shown, so it never feeds back
        // into the spring.
        top.Node.Rotation = wave.Node.Rotation = lean + 2 * MathF.Sin((float)Time.Now * 2.4f);
    }

    /// <summary>One can hear how full the glass is.</summary>
    public async Task Rise(float seconds)
    {
        pouring = AudioController.PlaySound("pour");
        await level.AnimateWaterUp(seconds);
        pouring?.Stop(0.25f);
        // Cleared so that OnUpdate no longer changes the pitch of a sound that is ending.
        pouring = null;
    }

    /// <summary>Bubbles come, and stay.</summary>
    public void Carbonate()
    {
        bubbles.Play();
        Foam();
    }

    /// <summary>Foam lies on it for a moment.</summary>
    public void Foam()
    {
        // Fits the foam to the glass; the 100 undoes the division in width. A top 180 wide and
        // foam 240 wide give 0.75.
        var size = width * 100 / art.Number("fizz", "wide");
        // Plays the sound only if no foam is still showing. Cubes falling 0.3 seconds apart
        // therefore renew the foam without piling up sounds.
        if (foaming is not { IsOver: false }) AudioController.PlaySound("fizz");
        foaming?.Kill();
        foaming = new Sequence().Append(foam.Node.ScaleTo(size, 0.4f).With(Ease.OutBack)).Pause(1.8f).Append(foam.Node.ScaleTo(new Vector2(size, 0), 1));
        fizz.Play();
    }

    public void ColorTo(Color next)
    {
        coloring?.Kill();
        // Starts from the colour shown now, so a new choice midway causes no jump. The syrup waits
        // for the same delay and then sinks in as the water begins to change.
        coloring = Tween.Value(color, next, WaterColorChangeTime, Show).With(Ease.InOutSine).After(WaterColorSetDelay).BoundTo(Node).OnStart(() =>
        {
            syrup.Tint = next;
            syrup.Play();
        });
    }

    void Show(Color now)
    {
        color = now;
        body.Tint = top.Tint = wave.Tint = now;
        shine.Tint = now.WithAlpha(0.15f);
        foreach (var drops in splash.Node.AllBelow<Particles>()) drops.Tint = Color.Lerp(now, Color.White, 0.5f);
    }

    /// <summary>Something falls in.</summary>
    /// <param name="x">In the world.</param>
    public void Splash(float x)
    {
        // Keeps 40 percent of the distance from the middle: something landing 0.5 to the side
        // splashes at 0.2.
        splash.Node.X = (Node.FromWorld(new(x, 0)).X - full.X) * 0.4f + full.X;
        splash.Play();
        // A push to a random side; Sway limits the resulting lean to 12 degrees.
        leanSpeed += Chance.Range(40f, 70f) * (Chance.Coin ? 1 : -1);
        top.Node.PunchScale(new Vector2(0, 0.5f), 0.5f, vibrato: 3);
        AudioController.PlaySound("soda-splash");
    }
}
