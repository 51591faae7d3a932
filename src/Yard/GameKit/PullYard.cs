/*
 * Two panels of choices feed places in the world, and one asynchronous script in a Player decides
 * which panel is in use. Build makes the camera, drag system, panels and drop zones first, because
 * the script captures them.
 */
namespace Yard.GameKit;

/// <summary>Fruit to pull onto three plates; then sweets that stay on the cake wherever they are let go.</summary>
public sealed class PullYard : Scene
{
    static readonly string[] fruits = ["strawberry", "pineapple", "kiwi-fruit", "lemon", "cherries", "grapes", "tangerine", "blueberries",
        "red-apple", "banana", "lime"];
    static readonly string[] sweets = ["cherries", "cookie", "doughnut", "strawberry"];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFEBD6") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        var canvas = Root.AddCanvas().Node;
        var fruit = PullPanel.AddTo(canvas, [.. fruits.Select((name, i) => new ChoiceItem(i, "icons/" + name))], name: "Fruit");
        var sweet = PullPanel.AddTo(canvas, [.. sweets.Select((name, i) => new ChoiceItem(i, "icons/" + name))], 1.2f, name: "Sweet");
        // The plates stand at X -6, -3 and 0.
        var plates = Enumerable.Range(0, 3).Select(i => DragZoneObject.AddTo(Root, new(-6 + i * 3, 2.4f), 1)).ToList();
        var cake = Root.Add("Cake", new(-3, -2.4f));
        cake.Scale = new(16);
        cake.Add(new Sprite("icons/shortcake"));
        var top = DragZoneObject.AddTo(Root, cake.Position, new BoxCollider(4, 4));
        Root.Add(new Player(async () =>
        {
            // A copy, so that plates stays whole. The place just filled is struck off, so it is
            // not offered again, and the loop ends after three fruits.
            var free = plates.ToList();
            while (free.Count > 0) free.Remove((await fruit.Bring(free)).Place);
            fruit.Hide();
            while (true) await sweet.Bring([top], whenLetGo: true);
        }));
    }
}
