/*
 * Stands four dolls in a row under one "Dolls" node, 1.6 units apart. Build picks the view,
 * animation and clothes of each, and Doll makes the skeleton, dresses it and only then starts the
 * animation. Doll returns the skeleton so that Build can still change it.
 */
namespace Game.Yard;

/// <summary>Dolls that walk, dance and hold things, to be seen in both views.</summary>
static class DollCorner
{
    const float GameSize = 0.34f;

    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Dolls", at);
        Doll(corner, "Walker", 0, "3_4", "walk_0");
        // Multiplying keeps the size that Doll has set: (0.34, 0.34) becomes (-0.34, 0.34), which
        // mirrors the doll.
        Doll(corner, "Stroller", 1.6f, "3_4", "walk_1", ("hair", "hair_12"), ("outfit", "outfit_1"), ("body", "dark"), ("head", "dark")).Node.Scale *= new Vector2(-1, 1);
        Doll(corner, "Dancer", 3.2f, "front", "dance_1", ("hair", "hair_2"), ("outfit", "outfit_3"));
        Doll(corner, "Drinker", 4.8f, "3_4", "drink_right", ("hair", "hair_20"), ("hat", "hat_9"), ("outfit", "outfit_9"));
    }

    static Skeleton Doll(Node corner, string name, float x, string view, string animation, params (string Part, string Name)[] wears)
    {
        var node = corner.Add(name, new(x, 0));
        node.Scale = new(GameSize);
        var doll = node.Add(new Skeleton("doll", view));
        foreach (var (part, worn) in wears) doll.Wear(part, worn);
        doll.Play(animation);
        return doll;
    }
}
