namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>Shows the dishes of the kind that was chosen on the floor, lets the child make one, and serves it.</summary>
sealed class HealthyBarController : Component
{
    const string DishKey = PickedDish.Key;

    /// <summary>
    /// The seconds in which the dish moves to the guest, and in which the guest looks at it before the panel comes. The reward is paid
    /// before.
    /// </summary>
    const float ServingSeconds = 1, LookSeconds = 1;

    /// <summary>The kinds of dishes whose table leaves room for an advertisement.</summary>
    static readonly DishType[] bannerAllowed = [DishType.Salads, DishType.Sandwich];

    public required MiniGameController Game { get; init; }
    public required CameraMover Camera { get; init; }
    public required DollHealtyBarAnimations Guest { get; init; }
    public required Node Canvas { get; init; }

    /// <summary>The dish that is being made; null while the menu is open.</summary>
    public DishVariant? Dish { get; private set; }

    /// <summary>Opens the menu. A scene that was opened without a choice, as tools do, offers juices.</summary>
    protected override void OnStart() => Run(async () =>
    {
        var kind = (DishType)Preferences.GetInt(DishKey);
        var dishes = DishData.Of(kind);
        StartCookFood(await new DishMenu(Canvas, dishes.Length > 0 ? dishes : DishData.Of(DishType.Fresh)).Choose(Node));
    });

    public void StartCookFood(DishVariant dish)
    {
        Dish = dish;
        var isDrink = dish.Kind is DishType.Fresh or DishType.Smoothie;
        var moving = Node.Add(new MoveController { IsNeedOrderItem = !isDrink, IsPulsing = dish.Kind == DishType.Salads });
        moving.ShowAnim += Guest.SetAnimation;
        if (isDrink)
        {
            var drink = Node.Add(new FreshManager(Canvas, Camera, moving));
            drink.IsFinished += ShowFinalPanel;
            drink.Init(dish);
        }
        else
        {
            var food = Node.Add(new DishController(Canvas, moving));
            food.IsFinished += ShowFinalPanel;
            food.Init(dish);
        }
        Camera.InitGame();
        if (bannerAllowed.Contains(dish.Kind)) ThinBannerComponent.AddTo(Node);
    }

    public void ShowFinalPanel(Node dish)
    {
        ThinBannerComponent.Instance?.IsEnabled = false;
        Preferences.DeleteKey(DishKey);
        Preferences.Save();
        this.Invoke(() =>
        {
            Camera.FinisGame();
            Guest.SetAnimation(Animations.finish);
        }, ServingSeconds);
        this.Invoke(() => AudioController.PlaySound("sfx_dish_ready"), ServingSeconds + LookSeconds);
        Game.CompleteMiniGame<YouWinState>(Game.RewardCount, celebration: ServingSeconds + LookSeconds);
    }
}
