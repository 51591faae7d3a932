namespace Game.Reception.Activities.Items;

/// <summary>The shadow on which a thing rests. It fades when the thing is lifted, and comes back when the thing is put down.</summary>
public sealed class MovableActivityShadow : Component
{
    const float ActivateTime = 0.4f, DeactivateTime = 0.2f;
    const string Picture = "floor1/item-shadow";

    Tween? fade;

    public required MovableActivity Activity { get; init; }

    Sprite Shadow => field ??= Node.Require<Sprite>();

    /// <summary>Adds the shadow to a thing, if its picture says where the shadow lies.</summary>
    public static void AddBelow(MovableActivity thing)
    {
        if (thing.MainSprite is not { Picture.Name: var name } sprite || !ArtPoints.Has(name, "shadow")) return;
        var node = thing.Node.Add("Shadow", new Piece(thing.Node, sprite, thing.CabinetType).Point("shadow"));
        node.Add(new Sprite(Picture, sprite.SortingOrder - 1));
        node.Add(new MovableActivityShadow { Activity = thing });
    }

    protected override void OnEnable()
    {
        Activity.OnMoveStart += Lift;
        Activity.OnMoveEnd += PutDown;
    }

    protected override void OnDisable()
    {
        Activity.OnMoveStart -= Lift;
        Activity.OnMoveEnd -= PutDown;
    }

    void Lift() => FadeTo(0, DeactivateTime);

    void PutDown() => FadeTo(1, ActivateTime);

    void FadeTo(float alpha, float seconds)
    {
        fade?.Kill();
        fade = Shadow.FadeTo(alpha, seconds);
    }
}
