/*
 * Builds the spots where decorations stand and swaps the picture each one shows. AddTo makes the
 * node, its collider and one sprite per variant, and hands the sprites to a selector. A choice in
 * a panel and a dropped object both end in ChangeObjectSprite, which asks the selector to switch
 * and plays the landing only if the picture changed. The sand colour is stored beforehand and
 * tints the dust of the next landing.
 */
using Game.MiniGames.Garden.RockGarden.Ground;
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Decor;

public enum GardenDecorType { Rock, Plant, Decor, Trail, Carpet }

/// <summary>A spot in the garden that shows one of several decorations.</summary>
sealed class GardenObjectTarget : Component
{
    static readonly ParticleEffect sand = new(Art["dust"])
    {
        Burst = 12, Seconds = 0.1f, Life = (0.4f, 0.8f), Source = ParticleSource.Rim, Area = new(1.6f, 0.4f), Speed = (0.8f, 1.8f),
        Fan = 120, Gravity = new(0, -2),
        Size = (0.4f, 0.8f), SizeOverLife = [0.6f, 1, 1.2f], AlphaOverLife = [0.9f, 0.7f, 0],
    };

    Color sandColor = Color.White;

    public required ObjectBySpriteSelector ObjectBySpriteSelector { get; init; }
    public required DragNDrop2DTarget Drop2DTarget { get; init; }
    public required GardenDecorType GardenDecorType { get; init; }

    public static GardenObjectTarget AddTo(Node root, GardenDecorType type, Vector2 place, int count)
    {
        var isFlat = type is GardenDecorType.Trail or GardenDecorType.Carpet;
        var node = root.Add($"{type} spot", place);
        // Upright things grow towards the front of the stage: y 0.8 gives 1.016, y -3.4 gives
        // 1.142. Flat ones keep one size.
        node.Scale = new(isFlat ? 0.96f : 0.98f + (2 - place.Y) * 0.03f);
        node.Add(isFlat ? new BoxCollider(type == GardenDecorType.Trail ? 7 : 4, 1.6f)
            : new BoxCollider(2, 2.2f) { Offset = new(0, 0.8f) });
        // Trail gets -57 and Carpet -56, above the raked pattern at -79 but below upright things,
        // where y 0.8 gives 34.
        var order = isFlat ? -60 + (int)type : SandHill.OrderAt(place.Y);
        Sprite[] variants = [.. Enumerable.Range(0, count)
            .Select(i => Art.Put(node, $"{type.ToString().ToLowerInvariant()}-{i}", order: order))];
        // The spot looks empty until the first choice.
        foreach (var variant in variants) variant.Node.Active = false;
        return node.Add(new GardenObjectTarget
        {
            GardenDecorType = type, Drop2DTarget = node.Add<DragNDrop2DTargetCollider>(),
            ObjectBySpriteSelector = node.Add(new ObjectBySpriteSelector(variants)),
        });
    }

    public void ChangeSandColor(Color color) => sandColor = color;

    public void CorrectDropObject(GardenObject dropped) => ChangeObjectSprite(dropped.Sprite);

    /// <summary>Shows a decoration. If the spot shows it already, nothing changes.</summary>
    public void ChangeObjectSprite(Picture sprite)
    {
        // The selector matches by picture name and throws if no variant has that name.
        if (!ObjectBySpriteSelector.SelectObjectBySprite(sprite)) return;
        Node.DoDrop(new(0, 0.9f), 0.3f).OnDone(() => Node.DoJelly());
        Particles.Show(sand with { Colors = [sandColor, Color.Lerp(sandColor, Color.White, 0.5f)] }, Node.WorldPosition, order: 200);
        AudioLauncher.PlaySound(Floor4SoundData.Sounds.RockPlaceSound);
    }
}
