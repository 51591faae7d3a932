/*
 * Lets the player decorate a balloon through a bar with three categories. Build makes three
 * sprites and a bar whose categories stand in the same order, and a player then runs an endless
 * loop: wait for a round of choices, pause, begin again. Each choice is shown at once by the
 * callback, and the sprites keep their look from one round to the next.
 */
namespace Yard.GameKit;

/// <summary>Balloons of any colour with a picture on them: one bar, three categories, colours among them.</summary>
public sealed class CategoriesYard : Scene
{
    static readonly string[] colours =
        ["#FF5B8D", "#FF9A3C", "#FFD23F", "#7BD34F", "#2FC6B4", "#3FA9F5", "#7C6BF2", "#C86BE8", "#FFFFFF", "#8A5A44",
            "#4A4458", "#FFB6D5"];

    static readonly string[] motifs = ["red-heart", "sun", "cherry-blossom", "crown", "tulip", "strawberry"];
    static readonly string[] weights = ["teddy-bear", "wrapped-gift", "cupcake"];

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#CFEFFF") });
        var balloon = Add("Balloon", new(-0.4f, 1.4f), 5.4f, 1);
        balloon.Picture = Picture.Load("ui/panels/swatch");
        // The index is the number of the category: 0 the balloon, 1 the motif, 2 the weight. The
        // categories of the bar below must keep this order.
        Sprite[] parts = [balloon, Add("Motif", balloon.Node.Position, 8, 2), Add("Weight", new(-0.4f, -3.4f), 7, 2)];

        // Each item is numbered by its index in its array, and the callback looks it up there
        // again.
        var bar = CategoryBar.AddTo(Root.AddCanvas().Node,
        [
            new("icons/artist-palette", [.. colours.Select((colour, i) => ChoiceItem.Colour(i, Color.Hex(colour)))]),
            new("icons/" + motifs[0], [.. motifs.Select((motif, i) => new ChoiceItem(i, "icons/" + motif))]),
            new("icons/" + weights[0], [.. weights.Select((weight, i) => new ChoiceItem(i, "icons/" + weight))]) { Preselects = false },
        ], "Balloon");
        Root.Add(new Player(async () =>
        {
            while (true)
            {
                // The await lasts until the bar is done with its round, while the callback runs
                // for each single choice.
                await bar.Choose((category, item) =>
                {
                    // A colour only tints the balloon's picture; the other categories load a new
                    // one. Category 2 with item 1 loads "icons/wrapped-gift".
                    if (category == 0) balloon.Tint = Color.Hex(colours[item]);
                    else parts[category].Picture = Picture.Load("icons/" + (category == 1 ? motifs : weights)[item]);
                    // A tenth of the part's own scale makes the punch look alike on all three:
                    // 0.54 for the balloon at 5.4, 0.8 for the motif at 8.
                    parts[category].Node.PunchScale(0.1f * parts[category].Node.Scale.X, 0.4f, 4);
                });
                await Delay.Seconds(1.5f);
            }
        }));
    }

    /// <summary>
    /// Without a picture at first: the balloon gets its own in Build, the motif and the weight only
    /// when they are chosen.
    /// </summary>
    Sprite Add(string name, Vector2 place, float size, int order)
    {
        var node = Root.Add(name, place);
        node.Scale = new(size);
        return node.Add(new Sprite { SortingOrder = order });
    }
}
