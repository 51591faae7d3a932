/*
 * Stacks the tin from sprites so that the heap lies between back and front walls, and opens it
 * with a timed lid animation. AddTo leaves it hidden at the side; the recipe slides it in and then
 * runs OpenLid.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>The cocoa tin, whose lid jumps off by itself.</summary>
sealed class Cocao : Component
{
    static readonly StageArt art = WinterDrinksScene.Art;

    Node lid = null!;
    Sprite cocoaPart = null!;

    /// <summary>
    /// Turns true at the end of OpenLid and never goes back.
    /// </summary>
    public bool IsOpen { get; private set; }

    /// <summary>The place above the tin's opening, in the world.</summary>
    public Vector2 Mouth => Node.PointToWorld(new(-0.2f, 1.5f));

    public required MoveSettings Settings { get; init; }

    public static Cocao AddTo(Node stage)
    {
        var settings = MoveSettings.AddTo(stage, "Cocao", new(4.5f, -2.6f), new(15, -2.6f));
        return settings.Node.Add(new Cocao { Settings = settings });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "cocoa-tin-shadow", order: DrinkDepth.Station);
        art.Put(Node, "cocoa-tin-back", order: DrinkDepth.Station + 1);
        cocoaPart = art.Put(Node, "cocoa-heap", new(0, -0.1f), order: DrinkDepth.Station + 2);
        art.Put(Node, "cocoa-tin-front", order: DrinkDepth.Station + 4);
        lid = art.Put(Node, "cocoa-lid", new(0, 1.02f), DrinkDepth.Station + 5).Node;
    }

    public async Task OpenLid()
    {
        AudioController.PlaySound("kitchen-lid");
        // Each rattle starts again from -3 degrees, so the lid snaps back between turns.
        for (var i = 0; i < 3; i++) await lid.TurnTo(3, 0.3f).From(-3);
        await lid.MoveBy(new(0, 1), 0.3f).With(Ease.OutBack);
        // Not awaited, so the lid slides and tips together. The turn ends first, and IsOpen is set
        // about 0.6 seconds before the lid comes to rest.
        lid.MoveLocalTo(new(1.4f, -0.6f), 1.1f).With(Ease.InOutSine);
        await lid.TurnTo(-68, 0.5f);
        IsOpen = true;
    }

    /// <summary>Lowers the cocoa in the tin, because some was taken.</summary>
    public void FadePart() => cocoaPart.Node.MoveBy(new(0, -0.2f), 1.5f);
}
