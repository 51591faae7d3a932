/*
 * Decorates the heap with a powder picture in the item's colour and with berries at fixed places,
 * one step above it in the drawing order. Change lets only the berries drop, while the powder
 * stays, and disabling the component stops them.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Berries on the popcorn, and their powder between them.</summary>
sealed class PopCornBerryPowder(PopCornCustomItemData data) : PopCornCustomizeItem
{
    static readonly (float X, float Y, float Turn)[] places =
        [(-1.5f, 0.55f, 20), (-0.72f, 1.05f, -10), (0.2f, 0.5f, 12), (1.12f, 1.1f, -20), (-0.1f, 1.75f, 0), (1.66f, 0.4f, -14)];

    readonly Scattered berries = new();

    public override PopCornCustomItemData Data => data;

    protected override void Build()
    {
        CookingPopCornScene.Art.Put(Node, "powder", new(0, 0.2f), PopcornDepth.Heap + 2).Tint = data.Colour;
        foreach (var (x, y, turn) in places) berries.Add(Node, data.Picture, new(x, y), turn, 0.74f, PopcornDepth.Heap + 3);
    }

    public override void Change() => berries.Drop();

    protected override void OnDisable() => berries.Stop();
}
