/*
 * Lines up a row of pictures that each play their own tween when clicked, and ends it with a
 * balloon that floats by itself. Build takes everything from one table: the position in it sets
 * the place on the shelf, and the picture's name is also the name of the node.
 */
namespace Yard;

/// <summary>Things with a different effect each when they are touched.</summary>
static class EffectShelf
{
    const float Step = 1.75f;

    /// <summary>
    /// The effects are made once and held here, so each call of Build hands out the same objects.
    /// </summary>
    static readonly (string Picture, TweenEffect Effect)[] things =
    [
        ("teapot", new Ringing()), ("sun", new Pulsing { Loop = false }), ("cupcake", new Jelly { SqueezeStrength = new(0.25f) }),
        ("teddy-bear", new Jump { JumpVector = new(0, 0.8f) }), ("cookie", new Drop { HeightAdd = new(0, 1.2f) }),
        ("wrapped-gift", new Appear()),
    ];

    public static void Build(Node shelf)
    {
        for (var i = 0; i < things.Length; i++)
        {
            var thing = shelf.Add(things[i].Picture, new(i * Step, 0));
            thing.Add(new Sprite("icons/" + things[i].Picture));
            thing.Scale = new(2.6f);
            thing.Add(new BoxCollider(0.5f, 0.5f) { IsTrigger = true });
            thing.Add(new TweenEffectObject(things[i].Effect) { PlayOnClick = true });
        }
        // The cookie is found by its name in the table, so the two must be changed together.
        StrokedOutline.AddAround(shelf.Find("cookie")!.Require<Sprite>(), 0.015f, Color.Hex("#FF5299"));
        // The balloon takes the place after the last thing, 6 * 1.75 = 10.5, and hangs under a
        // node of its own that holds this place.
        var balloon = shelf.Add("Air", new(things.Length * Step, 0.4f)).Add("balloon");
        balloon.Add(new Sprite("icons/balloon"));
        balloon.Scale = new(2.6f);
        balloon.Add(new FloatingTransform { Radius = 0.35f, Speed = 0.5f, Ease = Ease.InOutSine });
    }
}
