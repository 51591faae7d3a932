/*
 * Builds one node for each pair of kind and shape in a grid, then leaves each to its own endless
 * routine, which steps through looks and stones together.
 */
using Game.MiniGames.Fashion.Accessories;

namespace Yard;

/// <summary>All shapes of accessories, with other stones every second.</summary>
public sealed class AccessoryYard : Scene
{
    const int Columns = 6;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8F74E6") });
        for (var i = 0; i < AccessoryKind.All.Length * AccessoryKind.Shapes; i++)
        {
            var (kind, shape) = (AccessoryKind.All[i / AccessoryKind.Shapes], i % AccessoryKind.Shapes);
            // Rows fill from left to right, then downwards: i = 7 is column 1, row 1, at (-4.75,
            // 0).
            var node = Root.Add("Accessory" + i, new(-7.9f + 3.15f * (i % Columns), 3.5f - 3.5f * (i / Columns)));
            node.Scale = new(0.5f);
            node.Add(kind.MakeAccessory(shape)).Node.Add(new Changing());
        }
    }

    sealed class Changing : Component
    {
        protected override void OnStart() => Run(Change());

        IEnumerator Change()
        {
            var accessory = Node.Require<Accessory>();
            for (var i = 0; ; i++)
            {
                accessory.SetView(new(accessory.Kind.Type, accessory.FirstLook + i % AccessoryKind.Looks));
                // Looks and stones wrap separately, so their pairing shifts if the counts differ.
                // An empty list would throw here, as the remainder divides by its count.
                accessory.SetDecoration(accessory.DecorationsData[i % accessory.DecorationsData.Count]);
                yield return Wait.Seconds(1);
            }
        }
    }
}
