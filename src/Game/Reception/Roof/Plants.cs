/*
 * Builds a plant from a standing foot and a crown on top, and gives the crown its wind, touch area
 * and shaking, with a layer of snow in winter.
 */
using Game.Reception.Halls;
using Game.Reception.Roof.Skyline;

namespace Game.Reception.Roof;

/// <summary>Trees and potted plants, whose crowns move in the wind.</summary>
static class Plants
{
    /// <param name="kind">"tree-lemon", "tree-blossom", "palm", "grass", "bush" or "flower-box".</param>
    public static Node Plant(this Stretch part, string kind, float x, float y, float scale = 1, bool flip = false)
    {
        // Kinds not named here stand in a pot: "bush" gives "bush-pot", while "palm" gives
        // "palm-trunk".
        var foot = kind switch { "tree-lemon" or "tree-blossom" or "palm" => $"{kind}-trunk", "flower-box" => kind, _ => $"{kind}-pot" };
        var plant = part.Stand(foot, x, y, scale);
        if (flip) plant.Scale *= new Vector2(-1, 1);
        var crown = part.On(plant, "crown", $"{kind}-crown");
        crown.Add(new TreeWindDelayedActivator(Chance.Coin) { Sway = kind == "flower-box" ? 0.8f : 1.8f });
        var leaves = crown.Require<Sprite>().Bounds;
        // The touch area is the middle 80 percent of the crown's width and height.
        crown.Add(new BoxCollider(leaves.Width * 0.8f, leaves.Height * 0.8f) { Offset = leaves.Center, IsTrigger = true });
        if (RoofSky.IsWinter) part.Part(crown, $"{kind}-snow", default);
        crown.Add(new Shakes(crown, "cloth", kind == "tree-blossom" ? Shakes.Petals : Shakes.Leaves));
        return plant;
    }
}
