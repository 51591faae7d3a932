namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>
/// The blender in the middle of the table. It mixes by itself when everything is in it, and its jug then pours like any other.
/// </summary>
sealed class DrinkBlender : Component
{
    const float Beside = 5;

    public required MoveSettings Settings { get; init; }

    public KitchenBlender Blender { get; private set; } = null!;

    /// <summary>The place above the blender's opening to which things are brought.</summary>
    public Vector2 Above => Blender.Top + new Vector2(0, 0.9f);

    public static DrinkBlender AddTo(Node stage)
    {
        var settings = MoveSettings.AddTo(stage, "DrinkBlender", new(-1, Glass.Place.Y), new(-16, Glass.Place.Y));
        return settings.Node.Add(new DrinkBlender { Settings = settings });
    }

    protected override void OnCreate() => (Blender = KitchenBlender.AddTo(Node, default, DrinkDepth.Station)).Sound = "kitchen-blender";

    /// <returns>The jug, which stands at the side and can be emptied.</returns>
    public async Task<PouringElement> Mix(Color into, float seconds = 2)
    {
        await Blender.PutLidOn();
        Blender.Liquid.RiseTo(0.62f, seconds);
        await Blender.Blend(into, seconds);
        await Blender.TakeJugOff();
        Blender.Node.MoveBy(new(0, -1.6f), 1).With(Ease.InOutSine);
        await Settings.MoveX(Beside);
        return Blender.Node.Add(new PouringElement(PourStyle.Blended) { Spout = Blender.Spout });
    }
}
