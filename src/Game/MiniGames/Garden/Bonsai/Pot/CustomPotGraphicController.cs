/*
 * Shows the pot chosen for the finished tree and recolours it. AddTo makes the five sprites and
 * leaves the node switched off; SetPotShape swaps the pictures, stands the pot on the table, shows
 * it and gives it the shape's first colour. SetPotColor can then be called again for other
 * colours.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Pot;

/// <summary>The pot for the finished tree. It is drawn in light greys and takes any colour.</summary>
sealed class CustomPotGraphicController : Component
{
    Sprite shadow = null!, back = null!, soil = null!, front = null!, decor = null!;
    float foot;

    /// <summary>The middle of the pot's soil.</summary>
    public Vector2 SoilPosition => Node.WorldPosition;

    /// <param name="foot">The height of the table on which the pot stands.</param>
    public static CustomPotGraphicController AddTo(Node root, float foot)
    {
        var node = root.Add("Home");
        node.Active = false;
        var first = BonsaiPotShapeData.All[0].Picture;
        // Orders 2 to 4 stay free between the soil and the front, for things that stand in the
        // pot.
        Sprite Part(string part, int order) => Art.Put(node, first + part, order: order);
        return node.Add(new CustomPotGraphicController
        {
            foot = foot, shadow = Art.Put(node, "shadow", order: -1), back = Part("-back", 0), soil = Part("-soil", 1),
            front = Part("-front", 5), decor = Part("-decor", 6),
        });
    }

    public void SetPotShape(BonsaiPotShapeData shape)
    {
        void Show(Sprite part, string name)
        {
            part.Picture = Picture.Load(Art[shape.Picture + name]);
            // Each picture has its own anchor, so the pivot must change with it or the parts would
            // no longer fit together.
            part.Pivot = ArtPoints.Anchor(Art[shape.Picture + name]);
        }
        Show(back, "-back");
        Show(soil, "-soil");
        Show(front, "-front");
        Show(decor, "-decor");
        // The distance from the node down to the pot's foot. If the number were 130, the height
        // would be 1.3, the node would stand at -3.5 + 1.3 = -2.2 and the shadow at -3.44, just
        // above the foot.
        var height = Art.Number(shape.Picture + "-front", "foot_height") / 100;
        Node.WorldPosition = new(0, foot + height);
        shadow.Node.Position = new(0.06f, -height + 0.06f);
        Node.Active = true;
        // Comes after the move, because the stars are shown at the node's place.
        SetPotColor(shape.Colors[0]);
    }

    public void SetPotColor(Color color)
    {
        (back.Tint, front.Tint) = (color, color);
        Particles.Show(Effects.Stars with { Area = new(4, 1.4f) }, Node.WorldPosition - new Vector2(0, 0.8f), order: 50);
        Node.PunchScale(new Vector2(0.05f, -0.05f), 0.35f, 4);
    }
}
