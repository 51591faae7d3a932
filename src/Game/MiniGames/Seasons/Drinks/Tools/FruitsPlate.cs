/*
 * Tips a plate of seven fruit pieces over a glass and later lets them rise with the juice. The
 * caller passes the result of Above to the inherited Use, which slides the plate in and runs
 * DoAction once the plate is near that place. DoAction swaps each plate sprite for a piece inside
 * the glass, and Slide records that piece in the swimming list. Float works on this list, so it
 * has an effect only after the pieces have slid.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A plate with fruit, which is tipped over the glass as a whole.</summary>
sealed class FruitsPlate(Glass glass) : Element
{
    const float Angle = 42, Seconds = 1, Size = 0.8f;

    static readonly Vector2 shown = new(3.9f, -3.4f), hidden = new(15, -3.4f);

    /// <summary>The places of each piece in the empty glass and in the full one, both across and in height.</summary>
    static readonly (Vector2 Lying, Vector2 Afloat)[] places =
    [
        (new(-0.5f, 0.14f), new(-0.55f, 0.3f)), (new(0.1f, 0.12f), new(0, 0.2f)), (new(0.6f, 0.16f), new(0.6f, 0.34f)),
        (new(-0.3f, 0.32f), new(-0.2f, 0.48f)), (new(0.35f, 0.33f), new(0.42f, 0.56f)), (new(-0.6f, 0.42f), new(-0.6f, 0.68f)),
        (new(0.05f, 0.48f), new(0.08f, 0.74f)),
    ];

    readonly List<(Node Piece, Vector2 Place)> swimming = [];
    Sprite[] fruits = [];

    public static FruitsPlate AddTo(Node stage, Glass glass)
    {
        var art = WinterDrinksScene.Art;
        var settings = MoveSettings.AddTo(stage, "FruitsPlate", shown, hidden);
        var plate = settings.Node.Add("Tool");
        plate.Scale = new(0.87f);
        plate.Add(new SortingGroup { SortingOrder = DrinkDepth.Tool });
        art.Put(plate, "plate-fruit");
        plate.Add(new BoxCollider(5.6f, 2.2f) { Offset = new(0, 0.4f) });
        return plate.Add(new FruitsPlate(glass) { Settings = settings, fruits = [.. places.Select((_, i) => AddFruit(plate, i))] });
    }

    /// <summary>Adds a piece of fruit: four lie in front, the others on them.</summary>
    static Sprite AddFruit(Node plate, int number)
    {
        // Piece 5, for example, gets row 1 and column 1, so it lies at x = -1.5 + 0.95 + 0.5 =
        // -0.05 and y = 0.9, with order 7.
        var (row, column) = (number / 4, number % 4);
        var place = new Vector2(-1.5f + column * 0.95f + row * 0.5f, 0.4f + row * 0.5f);
        return WinterDrinksScene.Art.Put(plate, $"fruit-{number % 5}", place, 8 - row);
    }

    /// <summary>
    /// The ring and the vessel test centre on the glass, because the plate itself stops 2 to the
    /// right of the opening and 2.6 above it.
    /// </summary>
    protected override Vector2 Mark => glass.Opening;

    /// <summary>Returns the plate's place at which its edge is over an opening.</summary>
    public Vector2 Above(Vector2 opening) => opening + new Vector2(2, 2.6f);

    protected override async Task DoAction()
    {
        Node.MoveTo(AnimationPosition, Seconds);
        await Node.TurnTo(Angle, Seconds);
        AudioController.PlaySound("sfx_central_panel_appearance");
        ProcessAction();
        for (var i = 0; i < fruits.Length; i++) Slide(fruits[i], i);
        // The last piece starts after 6 * 0.12 = 0.72 seconds and falls for 0.8, so all have
        // landed by 1.52, before the plate turns back.
        await Delay.Seconds(1.8f);
        Node.TurnTo(0, Seconds);
        await GoHome(Seconds);
        CompleteElement();
    }

    void Slide(Sprite fruit, int number)
    {
        var from = fruit.Node.WorldPosition;
        fruit.Node.Active = false;
        // The picture number follows the same rule as in AddFruit, so the piece in the glass looks
        // like the one that vanishes from the plate.
        var piece = glass.PutInside($"fruit-{number % 5}", default).Node;
        var lying = glass.Inside(places[number].Lying.X * 0.78f, places[number].Lying.Y);
        piece.Scale = new(Size);
        piece.WorldPosition = from;
        var above = glass.Opening + new Vector2(Chance.Range(-0.4f, 0.4f), 0.3f);
        // The point above the opening makes the piece enter from the top instead of crossing the
        // glass's side.
        piece.MoveAlong([above, glass.Node.PointToWorld(lying)], 0.8f).With(Ease.InSine).After(0.12f * number).OnDone(() =>
        {
            AudioController.PlaySound("pop-1");
            piece.PunchPosition(new(0, 0.1f), 0.3f, 2);
        });
        piece.TurnBy(Chance.Range(-200f, 200), 0.8f).After(0.12f * number);
        swimming.Add((piece, places[number].Afloat));
    }

    /// <summary>Lets the fruit rise with the juice.</summary>
    public void Float(float seconds)
    {
        foreach (var (piece, place) in swimming)
        {
            // Higher places start later: with 3 seconds, a height of 0.2 starts at 0.42 and one of
            // 0.74 at about 1.55. Bobbing begins only on arrival.
            piece.MoveLocalTo(glass.Inside(place.X * 0.8f, place.Y), seconds * 0.6f).With(Ease.InOutSine).After(seconds * 0.7f * place.Y)
                .OnDone(() => piece.Add<FloatingItemAnimator>().StartFloatingAnimation());
        }
    }
}
