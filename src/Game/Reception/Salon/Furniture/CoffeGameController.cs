using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>
/// The drinks machine. After a press on a button and half a second a drink stands there to be taken. Another button exchanges it. What is
/// pressed while somebody drinks comes afterwards.
/// </summary>
public sealed class CoffeGameController : Component
{
    const float Rise = 0.5f, Sink = 0.2f, Depth = 1;
    const int MostSugar = 5;

    /// <summary>The drinks that the buttons give, row by row.</summary>
    static readonly (ActivityType Type, string Picture)[] drinks =
    [
        (ActivityType.CUP_COFFE, "floor1/cup-coffe-"), (ActivityType.DRINK_GLASS, "floor1/drink-glass-"),
        (ActivityType.DRINK_BOTTLE, "floor1/drink-bottle-"),
    ];

    const int OfAKind = 3;

    Vector2 rest;
    Routine? serving;

    /// <summary>The button that was pressed last while somebody had the drink.</summary>
    int? next;

    public required CoffeCupActivity Cup { get; init; }

    /// <summary>The opening in which the cup comes up.</summary>
    public required Mask Opening { get; init; }

    /// <summary>The buttons for the drinks, one for each.</summary>
    public required CoffeButton[] Drinks { get; init; }
    public required CoffeButton Start { get; init; }
    public required CoffeButton Sugar { get; init; }
    public required CoffeButton Close { get; init; }

    /// <summary>True while a drink is on its way or waits to be taken.</summary>
    public bool gameStarted { get; private set; }

    public int sugarCount { get; private set; }

    /// <summary>True while a drink stands in the opening and nobody has it in hand.</summary>
    bool IsServed => gameStarted && serving is { IsOver: true } && Cup is { currentTaker: null, isThisObject: false }
        && Vector2.Distance(Cup.Node.Position, rest) < 0.01f;

    protected override void OnStart()
    {
        rest = Cup.Node.Position;
        for (var i = 0; i < Drinks.Length; i++)
        {
            var index = i;
            Drinks[i].Pressed += () => Choose(index);
        }
        Start.Pressed += Remind;
        Sugar.Pressed += AddSugar;
        Close.Pressed += TakeBack;
        Cup.cupDrinking += Recet;
        Cup.Hide();
    }

    void Choose(int index)
    {
        if (gameStarted && (!IsServed || (Cup.ActivityType, Cup.ID) == (drinks[index / OfAKind].Type, index % OfAKind)))
        {
            if (Cup.currentTaker != null) next = index;
            Remind();
            return;
        }
        ScriptsController.Instance?.cameraFollow.StartMove(Node);
        Serve(index);
    }

    void Serve(int index)
    {
        var ((type, pictures), id) = (drinks[index / OfAKind], index % OfAKind);
        foreach (var doll in ScriptsController.Instance?.floorController.GetAllDolls() ?? []) // who wishes for a drink waits for it
            if (doll.WishesController.IsItWishedActivity(Cup)) doll.WishesController.StartResetWish();
        serving = Run(PlayProcess(type, id, Picture.Load($"{pictures}{id + 1}"), isExchange: gameStarted));
        gameStarted = true;
    }

    IEnumerator PlayProcess(ActivityType type, int id, Picture picture, bool isExchange)
    {
        var (sprite, below) = (Cup.MainSprite!, rest - new Vector2(0, Depth));
        sprite.Mask = Opening;
        Cup.EnableCollider(false);
        if (isExchange) yield return Cup.Node.MoveLocalTo(below, Sink).With(Ease.InQuad);
        Cup.SetCoffeTypeImage(id, type, picture);
        Cup.Node.Position = below;
        Cup.Show();
        Cup.EnableCollider(false);
        yield return Cup.Node.MoveLocalTo(rest, Rise).With(Ease.OutBack);
        sprite.Mask = null;
        Cup.EnableCollider(true);
        AudioController.PlaySound("sfx_drink_glass_ready");
    }

    /// <summary>Lets a drink that is ready hop.</summary>
    void Remind()
    {
        if (gameStarted && Cup.currentTaker == null) Cup.Node.PunchScale(new Vector2(0.15f), 0.4f);
    }

    void AddSugar()
    {
        if (sugarCount == MostSugar) return;
        sugarCount++;
        Particles.Show(Effects.Crumbs with { Burst = 4, Colors = [Color.White], Speed = (0.5f, 1) },
            Cup.Node.WorldPosition + new Vector2(0, 0.7f), order: Cup.MainSprite!.SortingOrder + 2);
    }

    void TakeBack()
    {
        next = null;
        if (!gameStarted || Cup.currentTaker != null || Cup.isThisObject) return;
        Cup.Hide();
        Recet();
    }

    void Recet()
    {
        StopRoutines();
        (gameStarted, sugarCount) = (false, 0);
        if (next is not { } index) return;
        next = null;
        Serve(index);
    }
}
