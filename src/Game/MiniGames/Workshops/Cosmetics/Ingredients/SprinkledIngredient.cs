namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>A jar that is held upside down over the bowl until enough has fallen out.</summary>
abstract class SprinkledIngredient(CosmeticIngredientType type, string name, string picture, ParticleEffect falling)
    : CosmeticIngredient(type)
{
    protected const float TurnTime = 0.3f;

    const float SprinkleAngle = 146;

    Node jar = null!;
    Particles grains = null!;
    Tween? turning;

    public DragToZone DragToZone { get; private set; } = null!;

    /// <summary>The way from the jar's foot to where a hand takes it.</summary>
    public Vector2 Grip => -Foot;

    protected Node Jar => jar;

    /// <summary>The way from the jar's middle, around which it turns, to its foot.</summary>
    protected Vector2 Foot => -art.Point(picture, "middle");

    protected override void Build()
    {
        art.Put(Node, name + "-shadow");
        jar = Node.Add("Graphics", -Foot);
        Fill();
        grains = jar.Add("Grains", art.Point(picture, "mouth") + Foot).Add(new Particles(falling, 9) { StartsByItself = false });
        grains.Node.Rotation = -SprinkleAngle; // straight down while the jar is upside down
        Node.Add(new BoxCollider(2.2f, 2.8f) { Offset = new(0, 1.3f) });
        Node.Add(new DraggableShadow(Node.Find(name + "-shadow")!.Require<Sprite>()));
        DragToZone = DragToZone.AddTo(Node);
        DragToZone.DragNDrop.KeepsGrip = true;
    }

    /// <summary>Adds the jar's pictures.</summary>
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
