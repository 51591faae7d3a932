using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>A guest at the bar. It wants a coffee, shows in its cloud what is missing, and enjoys what it gets.</summary>
sealed class MakingCoffeeCharacter : Component, IPointerDown
{
    const float DollSize = 0.8f, CupSize = 0.48f, JumpHeight = 0.4f, JumpTime = 1, PopTime = 0.5f, ContentTime = 0.3f, WishSize = 0.8f;

    const float SipSoundDelay = 0.8f;

    /// <summary>
    /// The distance from the hands to the rim of every cup, tall or low, so that the topping comes to the lips for a sip, and leaves the smile
    /// free afterwards.
    /// </summary>
    const float Grip = 0.08f;

    /// <summary>The place of the guest's tray, from the floor below the stool.</summary>
    static readonly Vector2 tray = new(1.75f, 0.02f);

    static readonly string[] happyAnimations = ["seated_cup_happy_0", "seated_cup_happy_1", "seated_cup_happy_2"];

    DollsSkinController dollSkinController = null!;
    AnimationControllerBase animator = null!;
    Node getCoffeePoint = null!, cloud = null!, cloudContainer = null!;
    HeldInHands hands = null!;
    MakingCoffeeWishService wishService = null!;
    MakingCoffeeConstructorByReceipt constructor = null!;
    Sequence? popping;
    Tween? refusing;

    /// <summary>The guest has told which coffee it wants.</summary>
    public event Action<CoffeeReceiptData>? OnWantedCoffee;

    /// <summary>The guest holds its coffee.</summary>
    public event Action? OnGetedCoffee;

    public required ActionCameraPreset CameraPreset { get; init; }

    /// <summary>The picture of the sweet that the guest gets with its coffee.</summary>
    public required string Treat { get; init; }

    /// <summary>The coffee that the guest wants; null for a seat that stays empty.</summary>
    public CoffeeReceiptData? WantedCoffeeReceiptData { get; private set; }

    public bool IsHaveCoffee { get; private set; }

    /// <summary>The place on the counter where the guest's cup stands while it is filled.</summary>
    public Vector2 CupPlace => Node.WorldPosition + tray;

    string SitAnimation => IsHaveCoffee ? "seated_cup" : "sit_idle_0";

    /// <param name="seat">The point of the floor below the stool.</param>
    /// <param name="tone">The skin tone, if the guest is a stranger.</param>
    public static MakingCoffeeCharacter AddTo(Node bar, Vector2 seat, string tone, string treat, ActionCameraPreset preset)
    {
        var guest = bar.Add("Guest", seat).Add(new MakingCoffeeCharacter { CameraPreset = preset, Treat = treat });
        guest.Build();
        guest.dollSkinController.Equip(SkinNames.Write("head", tone), ItemType.Skin);
        return guest;
    }

    void Build()
    {
        dollSkinController = Node.AddDoll(-1, front: true, size: DollSize);
        var doll = dollSkinController.Doll;
        dollSkinController.Node.Add(new SortingGroup { SortingOrder = CoffeeDepth.Guest });
        animator = dollSkinController.Node.Add(new AnimationControllerBase(doll));
        MakingCoffeeScene.Art.Put(Node, "tray", tray, CoffeeDepth.Props);
        getCoffeePoint = Node.Add("Hands");
        hands = getCoffeePoint.Add(new HeldInHands(doll));
        cloud = Node.Add("Cloud", new(2.45f, 5.05f)); // between two faces, above the tallest glass
        var paper = cloud.Add("Paper").Add(new Sprite("ui/panels/cloud", CoffeeDepth.Cloud) { Mode = SpriteMode.Simple });
        paper.Node.Scale = new Vector2(2.5f, 2.2f) * 100 / paper.Picture!.Size;
        cloud.Add("Tail", new(-1.1f, -0.85f)).Add(new Sprite("ui/panels/cloud-tail-thought", CoffeeDepth.Cloud)).Node.Rotation = -50;
        cloudContainer = cloud.Add("Wish");
        cloud.Active = false;
        Node.Add(new BoxCollider(2, 3.6f) { Offset = new(0, 3.7f) });
        Node.Active = false;
    }

    public void Init(CoffeeReceiptData receipt, MakingCoffeeWishService wishes, MakingCoffeeConstructorByReceipt order)
    {
        (WantedCoffeeReceiptData, wishService, constructor) = (receipt, wishes, order);
        Node.Active = true;
        SitIdle();
    }

    /// <param name="dollIndex">The number of the saved doll whose look the guest has.</param>
    public void Init(CoffeeReceiptData receipt, int dollIndex, MakingCoffeeWishService wishes, MakingCoffeeConstructorByReceipt order)
    {
        Init(receipt, wishes, order);
        dollSkinController.SetSkinIndex(dollIndex);
    }

    /// <summary>Dresses the guest at random, but without a hat.</summary>
    public void InitRandomizeEquip(CoffeeReceiptData receipt, FashionChangeItemsBySkinsData clothes, MakingCoffeeWishService wishes,
        MakingCoffeeConstructorByReceipt order)
    {
        Init(receipt, wishes, order);
        foreach (var category in Enum.GetValues<FashionChangeCategory>().Where(category => category != FashionChangeCategory.Hat))
        {
            var (type, skin) = clothes.GetSkinByFashionChangeItemData(clothes.GetRandomFashionChangeItemData(category));
            dollSkinController.Equip(skin!, type);
        }
    }

    void SitIdle() => animator.SetAnimation(SitAnimation, loop: true, randomFrame: !IsHaveCoffee);

    public void StartWantCoffee()
    {
        wishService.SetSpriteByReceipt(WantedCoffeeReceiptData!, cloudContainer);
        constructor.OnCompleteSelectCup += HideCloud;
        constructor.OnNeedAddGeneralIngredient += WantIngredient;
        constructor.OnCompleteAddGeneralIngredient += HideCloud;
        constructor.OnRefused += Refuse;
        animator.SetAnimation("seated_talk", loop: true);
        ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        ShowCloud(() => OnWantedCoffee?.Invoke(WantedCoffeeReceiptData!));
    }

    void WantIngredient(GeneralIngredientType type)
    {
        wishService.SetGeneralIngredientObject(type, cloudContainer);
        ShowCloud();
    }

    /// <summary>Shows the cloud, and then the picture in it.</summary>
    void ShowCloud(Action? shown = null)
    {
        popping?.Kill();
        (cloud.Scale, cloudContainer.Scale, cloud.Active) = (Vector2.Zero, Vector2.Zero, true);
        AudioController.PlaySound("wish");
        popping = new Sequence().Append(cloud.ScaleTo(1, PopTime).With(Ease.InOutSine))
            .Append(cloudContainer.ScaleTo(WishSize, ContentTime).With(Ease.InOutSine));
        if (shown != null) popping.Call(shown);
    }

    /// <summary>Lets the guest shake itself, and the picture in its cloud jump.</summary>
    void Refuse()
    {
        if (refusing is { IsOver: false }) return; // a tap that slips is refused both as a tap and as a pull
        refusing = dollSkinController.Node.PunchPosition(new(0.16f, 0), 0.6f, 6);
        ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        if (popping is { IsOver: true }) cloudContainer.PunchScale(0.3f, 0.7f, 3);
    }

    void HideCloud()
    {
        popping?.Kill();
        cloud.Active = false;
        if (!IsHaveCoffee) SitIdle();
    }

    /// <summary>Lets the cup hop into the guest's hands. It belongs to the guest from then on.</summary>
    public void GetCoffee(CoffeeCup cup)
    {
        Unsubscribe();
        IsHaveCoffee = true;
        HideCloud();
        SitIdle();
        cup.Lift();
        cup.Node.SetParent(getCoffeePoint); // the hands move while the guest holds them out
        AudioController.PlaySound("whoosh");
        new Sequence()
            .Append(cup.Node.JumpTo(new Vector2(0, Grip) - CupSize * cup.Rim, JumpHeight, jumps: 1, JumpTime).With(Ease.InOutSine))
            .Join(cup.Node.ScaleTo(CupSize, JumpTime).With(Ease.InOutSine))
            .Call(Hold);
        Node.Invoke(PutTreat, JumpTime / 2);
    }

    /// <summary>Puts something sweet on the tray, in place of the cup.</summary>
    void PutTreat()
    {
        var treat = MakingCoffeeScene.Art.Put(Node, Treat, tray, CoffeeDepth.Props + 1).Node;
        LivingRoom.AnswerTouches(treat);
        new Appear().Apply(treat);
        AudioController.PlaySound("coffee-cup");
    }

    void Hold()
    {
        hands.HoldsIt = true;
        Particles.Show(Effects.Hearts, Node.WorldPosition + new Vector2(0, 4.5f), order: CoffeeDepth.Cloud);
        Enjoy();
        OnGetedCoffee?.Invoke();
    }

    /// <summary>Lets the guest take a first sip, and show delight.</summary>
    void Enjoy()
    {
        Sip(["seated_sip", Chance.Pick(happyAnimations)]);
        ExclamationPlayer.Play(Chance.Coin ? ExclamationType.DELIGHT : ExclamationType.SATISFIED);
    }

    public void TakeSip() => Sip(["seated_sip"]);

    void Sip(string[] animations)
    {
        animator.SetAnimations(animations, SitIdle);
        Node.Invoke(() => AudioController.PlaySound("coffee-sip"), SipSoundDelay);
    }

    /// <summary>Lets the guest giggle when it is touched.</summary>
    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        dollSkinController.Node.DoJelly();
        ExclamationPlayer.Play(ExclamationType.LAUGH);
    }

    void Unsubscribe()
    {
        if (constructor == null) return;
        constructor.OnCompleteSelectCup -= HideCloud;
        constructor.OnNeedAddGeneralIngredient -= WantIngredient;
        constructor.OnCompleteAddGeneralIngredient -= HideCloud;
        constructor.OnRefused -= Refuse;
    }

    protected override void OnDisable() => Unsubscribe();
}
