/*
 * Build places four dolls through AddDoll and gives each its own movement. Three only start an
 * animation, while the walker runs Stroll, an endless task that ties its moves, views and
 * mirroring to the animations it awaits.
 */
namespace Yard.Corners;

/// <summary>Dolls that walk, greet, dance, eat and drink, in both views.</summary>
static class DollCorner
{
    const float GameSize = 0.34f;
    /// <summary>
    /// The length of one leg of the stroll, which runs from x 0 to 1.8 and so ends short of the
    /// dancer at 3.6.
    /// </summary>
    const float Walk = 1.8f;

    /// <summary>The scale of icons in a doll's hands: they are drawn only 32 pixels wide.</summary>
    const float ThingSize = 3;

    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Dolls", at);
        var walker = AddDoll(corner, "Walker", 0, ("hair", "hair_12"), ("outfit", "outfit_1"), ("body", "dark"), ("head", "dark"));
        walker.Run(() => Stroll(walker));

        var dancer = AddDoll(corner, "Dancer", 3.6f, ("hair", "hair_2"), ("outfit", "outfit_3"), ("glasses", "glasses_1"));
        dancer.View = "front";
        dancer.Play("dance_1");

        var eater = AddDoll(corner, "Eater", 5.2f, ("hair", "hair_20"), ("hat", "hat_9"), ("outfit", "outfit_9"));
        eater.SetSlot("prop_near", Picture.Load("icons/cupcake"), ThingSize, offset: new(0, -30));
        eater.Play("cake");

        var drinker = AddDoll(corner, "Drinker", 6.8f, ("hair", "hair_7"), ("outfit", "outfit_20"), ("eyes", "plain"));
        // A negative x scale mirrors the doll, while multiplying keeps the GameSize set by
        // AddDoll.
        drinker.Node.Scale *= new Vector2(-1, 1);
        drinker.SetSlot("prop_near", Picture.Load("doll/props/drink-glass-1"));
        drinker.Play("straw");
    }

    static Skeleton AddDoll(Node corner, string name, float x, params (string Part, string Name)[] wears)
    {
        var node = corner.Add(name, new(x, 0));
        node.Scale = new(GameSize);
        var doll = node.Add(new Skeleton("doll"));
        foreach (var (part, worn) in wears) doll.Wear(part, worn);
        return doll;
    }

    /// <summary>Makes a doll walk to and fro, with a greeting at each end.</summary>
    static async Task Stroll(Skeleton doll)
    {
        for (var step = Walk; ; step = -step)
        {
            // GroundSpeed is in the doll's own units, so it is scaled like the doll. At a ground
            // speed of 2 the doll covers 0.68 a second and needs about 2.6 seconds for 1.8.
            var speed = doll.Data.Find("walk_0", doll.View).GroundSpeed * GameSize;
            doll.Play("walk_0");
            // The time uses Walk, not step, because step is negative on the way back. Linear
            // easing keeps the pace even, to match the feet.
            await doll.Node.MoveBy(new(step, 0), Walk / speed).With(Ease.Linear);
            doll.View = "front";
            await doll.Play("wave").End;
            doll.View = "3_4";
            // Turns the doll round for the next leg, in step with the sign of step.
            doll.Node.Scale *= new Vector2(-1, 1);
        }
    }
}
