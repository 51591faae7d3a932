using Common.Kit.FreshBar;
using static Game.MiniGames.Arcade.HealthyBar.HealthyBarScene;
using Blender = Common.Kit.FreshBar.Blender;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// Lets the child make a drink. A fresh juice is blended once; a smoothie's ingredients follow each other in the same blender. Then the jug
/// is emptied into a cup, which gets its straw.
/// </summary>
sealed class FreshManager : Component
{
    /// <summary>The seconds from the start of a blend until the plate has left the screen, and until the blender can take more.</summary>
    const float Unseen = 0.5f, Blended = 5.5f;

    static readonly Vector2
        platePosition = new(-4.3f, -3.6f), hiddenPlate = new(-27, -3.6f), cupPosition = new(1.2f, -4.2f), hiddenCup = new(-18, -4.2f);

    readonly Node canvas;
    readonly CameraMover camera;
    readonly MoveController moving;
    Fresh cup = null!;
    Blender blender = null!;
    TubuleManager straws = null!;
    KitchenItem plate = null!;
    ItemType[] ingredients = [];
    int indexType;

    public FreshManager(Node canvas, CameraMover camera, MoveController moving) =>
        (this.canvas, this.camera, this.moving) = (canvas, camera, moving);

    /// <summary>Called with the drink when it is served.</summary>
    public event Action<Node>? IsFinished;

    public void Init(DishVariant drink)
    {
        ingredients = drink.Juices;
        if (ingredients.Length == 0) return;
        cup = Node.Add("Cup", hiddenCup).Add(new Fresh(Art, drink.Kind == DishType.Smoothie ? 1 : 0));
        cup.SetTop(ItemData.PictureOf(ingredients[^1]));
        blender = Node.Add("Blender").Add(new Blender
        {
            Cup = cup, PictureOf = ItemData.PieceOf, JuiceOf = ItemData.JuiceOf, IsPoured = type => type == ItemType.Milk,
            ShowPosition = new(4.7f, -4.2f), HidePosition = new(19, -4.2f),
        });
        straws = TubuleManager.AddTo(canvas, cup, Art);
        blender.CompleteMix += CheckUseAllTypes;
        blender.MovePartOnPosition += FillCup;
        cup.IsFinished += ShowStraws;
        straws.IsFinished += Finish;

        plate = KitchenItem.AddPlate(Node, hiddenPlate, ingredients[0], pieces: 4, moving);
        blender.Slot.Type = ingredients[0];
        plate.Action();
        blender.ShowMoving();
        blender.SetFadeSprite();
        moving.Add(blender.Slot);
        moving.ItemPosition = plate;
        moving.Init();
        Run(ShowPlate);
    }

    async Task ShowPlate()
    {
        await plate.MoveTo(platePosition, 1);
        moving.StartTutorial();
    }

    /// <summary>Called when the blender begins to mix.</summary>
    void CheckUseAllTypes()
    {
        indexType++;
        plate.MoveTo(hiddenPlate, 1).Forget();
        blender.IsFinished = indexType == ingredients.Length;
        if (blender.IsFinished) cup.Moving(cupPosition, 1);
        else Run(BringNext);
    }

    async Task BringNext()
    {
        blender.Slot.Type = plate.Itemtype = ingredients[indexType];
        await Delay.Seconds(Unseen);
        plate.ResetAllItems();
        plate.Action();
        await Delay.Seconds(Blended - Unseen);
        blender.Clear();
        blender.SetFadeSprite();
        await ShowPlate();
    }

    void FillCup(Color juice)
    {
        cup.SetColor(juice);
        cup.StartAnimation();
    }

    void ShowStraws()
    {
        ThinBannerComponent.Instance?.IsEnabled = false;
        straws.Init(0.5f);
        blender.HideMoving();
        cup.Moving(FinalPosition, 0.5f); // where the fruit at its rim covers nothing of the guest's face
        camera.InitTubule();
    }

    void Finish()
    {
        Praise(cup.Node, tray: 0.6f);
        IsFinished?.Invoke(cup.Node);
    }
}
