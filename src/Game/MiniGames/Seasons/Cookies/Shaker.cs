/*
 * Holds a jar with falling grains above the pointer while drawing goes on. Fill swaps the jar,
 * each drawing event restarts a short countdown, and OnUpdate shows, moves or hides the jar by
 * what is left of it.
 */
namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The jar of powder. It shakes above the finger while that is on the cookie.</summary>
sealed class Shaker : Component
{
    const float Height = 1.5f, Shaking = 26, Angle = 9, Patience = 0.12f;

    static readonly StageArt art = CookiesScene.Art;

    static readonly ParticleEffect grains = new("effects/dot")
    {
        Rate = 70, Loops = true, Life = (0.22f, 0.3f), Source = ParticleSource.Rectangle, Area = new(0.9f, 0.1f), Direction = -90, Fan = 10,
        Speed = (3, 5), Gravity = new(0, -9), Size = (0.08f, 0.2f), StaysBehind = true,
    };

    Particles? falling;
    Sprite? jar;
    /// <summary>
    /// Seconds until the jar hides. Each drawing event sets it back to 0.12, so short gaps between
    /// events don't make the jar flicker.
    /// </summary>
    float rest;

    protected override void OnEnable() => Drawable.OnDrawing += Shake;

    protected override void OnDisable() => Drawable.OnDrawing -= Shake;

    public void Fill(int powder)
    {
        if (jar != null) jar.Node.Destroy();
        jar = art.Put(Node, $"shaker-{powder}", order: CookieDepth.Shaker);
        var color = ArtPoints.Colour(art[$"powder-{powder}"], "colour");
        falling = jar.Node.Add("Grains")
            .Add(new Particles(grains with { Colors = [color, Color.White] }, CookieDepth.Falling) { StartsByItself = false });
        // A jar swapped in during a stroke stays visible; otherwise it waits hidden for the next
        // one.
        jar.Node.Active = rest > 0;
    }

    void Shake() => rest = Patience;

    protected override void OnUpdate()
    {
        rest -= Time.Delta;
        // Fill sets jar and falling together, so past this check neither is null.
        if (jar == null) return;
        if (rest <= 0)
        {
            falling!.Stop();
            jar.Node.Active = false;
            return;
        }
        jar.Node.Active = true;
        if (!falling!.IsRunning) falling.Play();
        // The height sways between 1.38 and 1.62 above the pointer; the tilt below runs at 0.7 of
        // that pace, so the two drift apart and the shaking looks less regular.
        Node.WorldPosition = Camera.Main!.ToWorld(Pointer.Position) + new Vector2(0, Height + 0.12f * MathF.Sin((float)Time.Now * Shaking));
        Node.Rotation = Angle * MathF.Sin((float)Time.Now * Shaking * 0.7f);
    }
}
