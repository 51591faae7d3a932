using Game.Kit.Dragging;
using Game.Kit.Motion;

namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A jar that is held upside down over the bowl for as long as it takes.</summary>
abstract class SprinkledIngredient(CosmeticIngredientType type, string name, string picture, ParticleEffect falling) : CosmeticIngredient(type)
{
    const float TurnTime = 0.3f, SprinkleAngle = 146;

    Node jar = null!;
    Particles grains = null!;
    Tween? turning;

    public DragToZone DragToZone { get; private set; } = null!;

    protected Node Jar => jar;

    /// <summary>From the jar's middle, around which it turns, to its foot.</summary>
    protected Vector2 Foot => -art.Point(picture, "middle");

    protected override void Build()
    {
        art.Put(Node, name + "-shadow");
        jar = Node.Add("Graphics", -Foot);
        Fill();
        grains = jar.Add("Grains", art.Point(picture, "mouth") + Foot).Add(new Particles(falling, 9) { StartsByItself = false });
        Node.Add(new BoxCollider(2.2f, 2.8f) { Offset = new(0, 1.3f) });
        Node.Add(new DraggableShadow(Node.Find(name + "-shadow")!.Require<Sprite>()));
        DragToZone = DragToZone.AddTo(Node);
    }

    /// <summary>Puts the jar's pictures on it.</summary>
    protected abstract void Fill();

    protected void SetGrains(params string[] pictures) => grains.Effect = falling with { Pictures = pictures };

    public virtual void StartAnimation()
    {
        grains.Play();
        Turn(SprinkleAngle);
    }

    public virtual void StopAnimation()
    {
        grains.Stop();
        Turn(0);
    }

    void Turn(float angle)
    {
        turning?.Kill();
        turning = jar.TurnTo(angle, TurnTime).With(Ease.OutBack);
    }
}

/// <summary>A shaker of talc.</summary>
sealed class TalcIngredient() : SprinkledIngredient(CosmeticIngredientType.Talc, "talc", "talc", CosmeticsEffects.Talc)
{
    protected override void Fill() => art.Put(Jar, "talc", Foot, 1);
}

/// <summary>A jar of glitter. Its lid opens while it is held over the bowl.</summary>
sealed class GlitterIngredient() : SprinkledIngredient(CosmeticIngredientType.Glitter, "glitter", "glitter-front", CosmeticsEffects.Glitter)
{
    const float CapTime = 0.25f;

    static readonly Vector2 opened = new(1.15f, 0.2f);

    Sprite fill = null!;
    Particles change = null!;
    Node cap = null!;
    Tween? capMove;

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
    }

    public override void StopAnimation()
    {
        base.StopAnimation();
        MoveCap(Closed, 0);
    }

    void MoveCap(Vector2 to, float angle)
    {
        capMove?.Kill();
        capMove = new Sequence().Append(cap.MoveLocalTo(to, CapTime)).Join(cap.TurnTo(angle, CapTime));
    }
}
