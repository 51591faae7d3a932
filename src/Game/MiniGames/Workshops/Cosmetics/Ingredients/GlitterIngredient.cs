/*
 * Adds a cap, a visible fill and a choice of glitter to the sprinkled jar. The base class calls
 * Fill while it builds the jar, and later turns the jar and runs the grains; StartAnimation and
 * StopAnimation add the moves of cap and fill to that. ApplyGlitterColor needs a built jar, since
 * it changes the fill and the grains.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A jar of glitter. Its lid opens while it is held over the bowl.</summary>
sealed class GlitterIngredient() : SprinkledIngredient(CosmeticIngredientType.Glitter, "glitter", "glitter-front", CosmeticsEffects.Glitter)
{
    const float CapTime = 0.25f;

    static readonly Vector2 opened = new(1.15f, 0.2f);

    Sprite fill = null!;
    Particles change = null!;
    Node cap = null!;
    Tween? capMove, fillMove;

    /// <summary>The number of the chosen glitter.</summary>
    public int Data { get; private set; }

    Vector2 Closed => art.Point("glitter-front", "cap") + Foot;

    protected override void Fill()
    {
        art.Put(Jar, "glitter-back", Foot, 1);
        fill = art.Put(Jar, "glitter-fill-0", Foot, 2);
        art.Put(Jar, "glitter-front", Foot, 3);
        cap = art.Put(Jar, "glitter-cap", Closed, 4).Node;
        change = Jar.Add("Change").Add(new Particles(Effects.Stars, 6) { StartsByItself = false });
    }

    public void ApplyGlitterColor(int id)
    {
        Data = id;
        fill.Picture = Picture.Load(art[$"glitter-fill-{id}"]);
        SetGrains(art[$"glitter-bit-{id}"], "effects/sparkle");
        change.Play();
        Jar.DoJelly();
    }

    public override void StartAnimation()
    {
        base.StartAnimation();
        MoveCap(Closed + opened, -80);
        PourFill(-1);
    }

    public override void StopAnimation()
    {
        base.StopAnimation();
        MoveCap(Closed, 0);
        PourFill(1);
    }

    /// <summary>Lets the glitter fall to the jar's foot (1) or to its mouth (-1).</summary>
    void PourFill(float end)
    {
        // Stops a move still under way, so that it can't pull against the new one.
        fillMove?.Kill();
        // Foot points from the jar's middle to its foot. With the middle 1 above the foot, an end
        // of -1 moves the picture's base from -1 to 1 and flips it, so the glitter lies at the
        // mouth.
        fillMove = new Sequence().Append(fill.Node.MoveLocalTo(Foot * end, TurnTime))
            .Join(fill.Node.ScaleTo(new Vector2(1, end), TurnTime));
    }

    void MoveCap(Vector2 to, float angle)
    {
        capMove?.Kill();
        capMove = new Sequence().Append(cap.MoveLocalTo(to, CapTime)).Join(cap.TurnTo(angle, CapTime));
    }
}
