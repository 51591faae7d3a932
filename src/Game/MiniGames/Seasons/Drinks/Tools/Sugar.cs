/*
 * Builds a bowl of three sugar cubes and plays what happens once a cube is let go. AddCup layers
 * the bowl's back, the cubes and its front, so that the cubes seem to lie inside, and hands them
 * to a Plate. Each cube then runs its own DoAction, which lets it fall, splash and dissolve in the
 * liquid.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A cube of sugar. It has to be let go right over the drink, and dissolves there while the next one is taken.</summary>
sealed class Sugar(Liquid into) : Element
{
    const int Cubes = 3;
    const float FallSeconds = 0.8f;

    static readonly Vector2 shown = new(4.8f, -3.3f), hidden = new(15, -3.3f);

    protected override float Reach => 0.5f;

    protected override async Task DoAction()
    {
        AudioController.PlaySound("sfx_put_in_blender");
        // Comes before the first await, so the step counts as done while the cube is still
        // falling.
        CompleteElement();
        await Node.MoveTo(into.Surface with { X = Node.WorldPosition.X }, FallSeconds / 2).With(Ease.InQuad);
        into.Splash(Node.WorldPosition.X, 0.7f);
        // Not awaited, so the cube sinks while it shrinks.
        Node.MoveBy(new(0, -0.6f), FallSeconds / 2);
        await Node.ScaleTo(0, FallSeconds / 2).With(Ease.InSine);
        Node.Active = false;
    }

    /// <summary>Adds the sugar bowl.</summary>
    public static Plate AddCup(Node stage, Liquid into)
    {
        var art = WinterDrinksScene.Art;
        var settings = MoveSettings.AddTo(stage, "SugarCup", shown, hidden);
        art.Put(settings.Node, "sugar-shadow", order: DrinkDepth.Station);
        art.Put(settings.Node, "sugar-back", order: DrinkDepth.Station);
        var cubes = Enumerable.Range(0, Cubes).Select(i =>
        {
            // Puts the cubes at x = -0.56, 0 and 0.56, with the middle one raised from 0.72 to
            // 0.88.
            var cube = settings.Node.Add("sugar-cube", new(-0.56f + 0.56f * i, 0.72f + (i % 2) * 0.16f));
            cube.Rotation = 17 * i - 20;
            cube.Add(new SortingGroup { SortingOrder = DrinkDepth.Station + 1 });
            art.Put(cube, "sugar-cube");
            cube.Add(new BoxCollider(1, 1));
            return cube.Add(new Sugar(into));
        }).ToArray();
        art.Put(settings.Node, "sugar-front", order: DrinkDepth.Station + 2);
        return settings.Node.Add(new Plate(settings, cubes) { Rest = 1 });
    }
}
