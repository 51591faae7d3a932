using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Guests;
using Game.MiniGames.Kitchen.Coffee.Ingredients;
using Game.MiniGames.Kitchen.Coffee.Order;
using Game.MiniGames.Kitchen.Coffee.Panels;

namespace Game.MiniGames.Kitchen.Coffee;

/// <summary>
/// The coffee bar on the roof. Three guests want a coffee each; the child finds the right cup, adds what the guest thinks of, and decorates
/// it as it likes.
/// </summary>
[GameRecord(CabinetType.MAKING_COFFEE, WishTakerType.MAKING_COFFEE, Floor = Scenes.ReceptionFloor_Roof,
    Icon = "hot-beverage", Visits = "MAKING_COFFEE_Floor_5")]
public sealed class MakingCoffeeScene : Scene
{
    internal static readonly StageArt Art = new("minigames/kitchen/coffee");

    /// <summary>The ends of the stage, which is wider than others, for three guests.</summary>
    const float Left = -360, Right = 2520;

    const float Middle = 960, BetweenWindows = 600, FromGuestToMachine = 285;

    /// <summary>The distance from one guest to the next, and half of the width that a guest's hair or hat may have.</summary>
    const float BetweenGuests = 490, HalfGuest = 170;

    /// <summary>The places of the stools, so close together that all guests can be seen at once, even beside the win panel.</summary>
    static readonly float[] seats = [Middle - BetweenGuests, Middle, Middle + BetweenGuests];

    static readonly string[] tones = ["light", "dark", "middle"];
    static readonly ActionCameraPreset overview = ActionCameraPreset.OnStage(0, 0, 1920, 1080) with { Duration = 2 };

    protected override void Build()
    {
        var allGuests = new Box(StageArt.At(seats[0] - HalfGuest, 1080), StageArt.At(seats[^1] + HalfGuest, 0));
        var camera = ActionCamera.AddTo(Root, new(StageArt.At(Left, 1080), StageArt.At(Right, 0)), subject: allGuests);
        var input = DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("coffee-bar"));

        LivingRoom.AddTo(Root, Art, "house", CoffeeDepth.Room);
        for (var seat = -1; seat <= 1; seat++)
            Root.Add("Rain", StageArt.At(Middle + seat * BetweenWindows, 300)).Add(new Particles(CoffeeEffects.Rain, CoffeeDepth.Rain));
        MakingCoffeeCharacter[] guests = [
            .. seats.Select((x, number) =>
            MakingCoffeeCharacter.AddTo(Root, StageArt.At(x, 885), tones[number], $"treat-{number}", Close(x)))];
        foreach (var (number, guest) in guests.Index()) Art.Put(guest.Node, $"stool-{number}", new(0, 0.05f), CoffeeDepth.Stool);
        Art.Put(Root, "2-counter", StageArt.At(Left, 716), CoffeeDepth.Counter);
        AddMachine(StageArt.At(seats[0] - FromGuestToMachine, 850));
        foreach (var x in seats[1..]) LivingRoom.AnswerTouches(Art.Put(Root, "candle", StageArt.At(x - 195, 770), CoffeeDepth.Props).Node);
        var cups = Root.Add("Cups").Add<MakingCoffeeCupConstructor>();
        var cupPlace = DragZoneObject.AddTo(cups.Node, new(0, 1), radius: 1.05f, order: CoffeeDepth.Cup);
        Art.Put(Root, "3-front", StageArt.At(Left, 936), CoffeeDepth.Front);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        GeneralCoffeeIngredient[] ingredients = [.. Enum.GetValues<GeneralIngredientType>().Select(IngredientKit.Make)];
        var panels = MakingCoffeePanelsController.AddTo(canvas, input, cupPlace, ingredients);
        var order = Root.Add(new MakingCoffeeConstructorByReceipt
        {
            PanelsController = panels, CoffeeCupConstructor = cups, GeneralCoffeeIngredients = ingredients,
        });
        Root.Add(new MakingCoffeeHelper(panels, order));

        CoffeeReceipts.Check(CoffeeReceipts.All);
        var wishes = Root.Add("Wishes").Add<MakingCoffeeWishService>();
        new MakingCoffeeInstaller(CoffeeReceipts.All, FashionChangeItemsBySkinsData.All, wishes, order).InstallCharacterVisitors(guests);
        Root.Add(new MakingCoffeeMiniGameController
        {
            MiniGameController = Root.Add(new MiniGameController
            {
                NextScene = Scenes.ReceptionFloor_Roof, WinPanelType = WinPanelType.Floor_Roof_Shared,
            }),
            CoffeeConstructorByReceipt = order, ActionCamera = camera, DefaultPreset = overview, Characters = guests,
        });
    }

    /// <summary>Adds the coffee machine, which steams at the left end of the bar.</summary>
    void AddMachine(Vector2 place)
    {
        var machine = Art.Put(Root, "machine", place, CoffeeDepth.Props).Node;
        machine.Scale = new(0.8f);
        LivingRoom.AnswerTouches(machine);
        machine.Add("Steam", Art.Point("machine", "steam")).Add(new Particles(Effects.Steam with { Rate = 3 }, CoffeeDepth.Props + 1));
    }

    /// <summary>Frames one guest and its cup, and the next guest's whole face between them and the panel.</summary>
    static ActionCameraPreset Close(float seat) =>
        new GuestFraming(ActionCameraPreset.OnStage(seat - 260, 262, seat + 825, 962).Bounds)
        {
            Before = seat > seats[0] ? StageArt.At(seat - BetweenGuests, 0).X : null,
            FollowToSideType = FollowToSideType.RightCenter,
            Duration = 1.6f,
            MoveEase = Ease.InOutCubic,
        };

    /// <summary>Steps aside where the view's left edge would cut the guest who sits there.</summary>
    sealed record GuestFraming(Box Bounds) : ActionCameraPreset(Bounds)
    {
        /// <summary>The x of that guest; null if nobody sits there.</summary>
        public float? Before { get; init; }

        public override ActionCameraPreset For(ActionCamera camera)
        {
            const float half = HalfGuest / 100;
            var left = camera.ViewOf(this).Min.X;
            if (Before is not { } guest || MathF.Abs(left - guest) >= half) return this;
            var aside = new Vector2(guest + half - left, 0);
            return this with { Bounds = new(Bounds.Min + aside, Bounds.Max + aside) };
        }
    }
}
