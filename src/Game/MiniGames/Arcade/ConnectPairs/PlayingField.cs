/*
 * Builds one of the fixed layouts as a node with a child for each obstacle, which holds its
 * picture and its collider. The new field is left active, so a caller that doesn't want it shown
 * must deactivate the returned node.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>The obstacles among the toys: padded rails and round bumpers. The middle stays free, because the toys pop up there.</summary>
sealed record PlayingField(params (string Picture, Vector2 Place, float Angle)[] Things)
{
    const float RailLength = 2.8f, RailWidth = 0.46f, BumperRadius = 0.68f;

    public static readonly PlayingField[] All =
    [
        new(("rail", new(-4, 0.1f), -14), ("rail", new(4, 0.1f), 14)),
        new(("bumper", new(0, 3), 0), ("bumper", new(-3.1f, -2), 0), ("bumper", new(3.1f, -2), 0)),
        new(("rail", new(-4, -1.5f), -16), ("rail", new(4, 1.9f), 16), ("bumper", new(-3.2f, 2.3f), 0), ("bumper", new(3.1f, -2), 0)),
    ];

    public Node AddTo(Node parent)
    {
        var field = parent.Add("Field");
        foreach (var (picture, place, angle) in Things)
        {
            var thing = ConnectPairScene.Art.Put(field, picture, place, order: 10).Node;
            thing.Rotation = angle;
            // A picture other than "bumper" gets the rail's wall, which runs from x = -1.4 to 1.4,
            // centred on zero.
            if (picture == "bumper") thing.Add(new CircleCollider(BumperRadius) { Bounce = 0.9f });
            else thing.Add(new WallCollider(new(-RailLength / 2, 0), new(RailLength / 2, 0)) { Thickness = RailWidth, Bounce = 0.3f });
        }
        return field;
    }
}
