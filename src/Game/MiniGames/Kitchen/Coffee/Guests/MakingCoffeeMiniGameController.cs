using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Serves one guest after the other, in any order, and ends the game when each has a coffee.</summary>
sealed class MakingCoffeeMiniGameController : Component, IMinigameCanSkip
{
    /// <summary>On screens narrower than this, three guests only have room beside the win panel if they move close together.</summary>
    const float Narrow = 1.6f;

    /// <summary>The step away from the coffee machine, of which the last look would otherwise show a strip.</summary>
    const float FromMachine = 0.45f;

    const float MoveSeconds = 2;

    MakingCoffeeCharacter? currentServingCharacter;
    bool isOver;

    public required MiniGameController MiniGameController { get; init; }
    public required MakingCoffeeConstructorByReceipt CoffeeConstructorByReceipt { get; init; }
    public required ActionCamera ActionCamera { get; init; }

    /// <summary>The framing of the whole bar.</summary>
    public required ActionCameraPreset DefaultPreset { get; init; }
    public required IReadOnlyList<MakingCoffeeCharacter> Characters { get; init; }

    IReadOnlyList<MakingCoffeeCharacter> Guests => [.. Characters.Where(character => character.WantedCoffeeReceiptData != null)];

    protected override void OnEnable()
    {
        CoffeeConstructorByReceipt.OnCompleteMakingCoffee += Serve;
        foreach (var character in Characters)
        {
            character.OnWantedCoffee += CoffeeConstructorByReceipt.StartMakingCoffee;
            character.OnGetedCoffee += GoOn;
        }
    }

    protected override void OnDisable()
    {
        CoffeeConstructorByReceipt.OnCompleteMakingCoffee -= Serve;
        foreach (var character in Characters)
        {
            character.OnWantedCoffee -= CoffeeConstructorByReceipt.StartMakingCoffee;
            character.OnGetedCoffee -= GoOn;
        }
    }

    protected override void OnStart() => Run(async () =>
    {
        if (await ActionCamera.MoveByPresetAsync(DefaultPreset)) ServiceNextCharacter();
    });

    public void ServiceNextCharacter() => Run(async () =>
    {
        var next = Ovra.Utils.GetRandomElement(Guests, guest => !guest.IsHaveCoffee);
        currentServingCharacter = next;
        CoffeeConstructorByReceipt.CoffeeCupConstructor.Node.WorldPosition = next.CupPlace;
        if (await ActionCamera.MoveByPresetAsync(next.CameraPreset)) next.StartWantCoffee();
    });

    void Serve(CoffeeCup cup) => currentServingCharacter?.GetCoffee(cup);

    void GoOn()
    {
        if (isOver) return;
        if (Guests.All(guest => guest.IsHaveCoffee)) CompleteMiniGame();
        else ServiceNextCharacter();
    }

    /// <summary>Ends the game: all guests take a sip while the camera moves back.</summary>
    public void CompleteMiniGame()
    {
        if (isOver) return;
        isOver = true;
        CoffeeConstructorByReceipt.PanelsController.HideAll();
        foreach (var guest in Guests)
            if (guest.IsHaveCoffee && guest != currentServingCharacter) guest.TakeSip();
        if (Screen.Aspect < Narrow) MoveTogether(1.35f);
        else MoveTogether(0.5f, FromMachine);
        MiniGameController.CompleteMiniGame(() => ActionCamera.MoveByPresetAsync(DefaultPreset));
    }

    /// <param name="closer">How far the outer guests come to the one in the middle.</param>
    /// <param name="right">How far all of them move to the right.</param>
    void MoveTogether(float closer, float right = 0)
    {
        foreach (var guest in Guests)
            guest.Node.MoveBy(new(right - closer * MathF.Sign(guest.Node.X), 0), MoveSeconds).With(Ease.InOutSine);
        if (ActionCamera.Subject is { } all)
            ActionCamera.Subject = new(all.Min + new Vector2(right + closer, 0), all.Max + new Vector2(right - closer, 0));
    }

    public void SkipMiniGame() => CompleteMiniGame();
}
