namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>
/// The cupcake game: a large cupcake gets its mould, its cream, a decoration and something for the top. Each feast has its own things; at
/// Halloween and in winter the child chooses the cake first.
/// </summary>
[HealthyBarSceneProvider(DishType.Cake)]
[HalloweenSceneProvider(Dishes.Cupcake), HalloweenSceneProvider(Dishes.WinterCupcake)]
public sealed class CupcakeScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/cupcake");

    /// <summary>The cupcake's place, at the left because the panel is at the right.</summary>
    static readonly Vector2 place = new(-1.6f, -3.95f);

    static readonly ActionCameraPreset
        whole = ActionCameraPreset.OnStage(330, 0, 1590, 1076), nearMold = ActionCameraPreset.OnStage(440, 380, 1420, 1080),
        nearCream = ActionCameraPreset.OnStage(440, 150, 1420, 850);

    protected override void Build()
    {
        var kitchen = new EventKitchen(Root, "cupcake");
        kitchen.Camera.SetPresetImmediate(whole);
        var table = Root.Add("Table", place);
        var cupcake = table.Add("Cupcake").Add(new Cupcake(kitchen.Feast, kitchen.AddMat(table, default, CupcakeDepth.Mat).Node));
        foreach (var picture in cupcake.Later) Picture.LoadForLater(picture);
        var next = CompleteStepButton.AddTo(kitchen.Canvas);

        DecorateLayer Decorate(Items layer, ActionCameraPreset near)
        {
            ChoiceItem[] items = [.. Enumerable.Range(0, Cupcake.Choices).Select(id => new ChoiceItem(id, cupcake.ButtonOf(layer, id)))];
            var panel = InstrumentPanel.AddTo(kitchen.Canvas, items, layer + "s");
            return new(layer, cupcake, panel, next) { Before = () => kitchen.Camera.MoveByPreset(near) };
        }

        Root.Add(new MissionController(
            cupcake.Cakes == 1 ? new BringCake(cupcake)
                : new ChooseCake(cupcake, CardSelect.AddTo(kitchen.Canvas, cupcake.Cards)),
            Decorate(Items.Mold, nearMold),
            Decorate(Items.Cream, nearCream),
            Decorate(Items.Decoration, nearCream),
            Decorate(Items.Other, whole),
            new ShowCupcake(cupcake, kitchen)));
    }
}
