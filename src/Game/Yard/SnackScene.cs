/*
 * Builds a whole mini-game in code: the things to touch, the canvas, the missions and the end.
 * Build makes the objects first, because each mission takes the ones it works with in its
 * constructor. Each mission's Play returns a task that ends when its step is done. When all
 * missions are complete, MissionController raises an event that makes MiniGameController finish
 * the game.
 */
using Game.Kit.Dragging;
using Game.Kit.Missions;
using Game.Kit.Mixing;
using Game.Kit.Panels;
using Game.Kit.Recipes;
using Game.Kit.Touching;
using Game.Kit.Winning;

namespace Game.Yard;

/// <summary>A small mini-game with one of each kind of step: tap the milk, stir the tea, pick a fruit, bring the cookie to the rug, be praised.</summary>
public sealed class SnackScene : Scene
{
    /// <summary>
    /// Ties a mission to its icon in DefaultUIService. Picking a fruit has no value here, since its
    /// mission passes no step.
    /// </summary>
    enum Step { Milk, Tea, Cookie }

    /// <summary>
    /// The index of a picture is also the id of its choice: Build numbers the items by it and
    /// PickFruit looks the picture up again.
    /// </summary>
    static readonly string[] Fruits = ["icons/strawberry", "icons/banana", "icons/grapes", "icons/kiwi-fruit"];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        Root.Add("Rug", new(3.5f, -2)).Add(new Sprite("room/rug"));
        // The zone has the same position as the rug's sprite but is a node of its own, so the two
        // must be moved together.
        var zone = DragZoneObject.AddTo(Root, new(3.5f, -2), 1.2f);

        var cookie = Root.Add("Cookie", new(-4, 1));
        cookie.Scale = new(4);
        cookie.Add(new Sprite("icons/cookie", 10));
        var milk = Root.Add("Milk", new(-4, -2.5f));
        milk.Scale = new(4);
        milk.Add(new Sprite("icons/beverage-box", 10));
        milk.Add<BoxCollider>();
        var tea = Root.Add("Tea", new(0, 1.5f));
        tea.Scale = new(4);
        tea.Add(new Sprite("icons/teacup-without-handle", 10));
        tea.Add<BoxCollider>();
        var canvas = Root.AddCanvas().Node;
        DefaultUIService.AddTo(canvas, (Step.Milk, "icons/beverage-box"), (Step.Tea, "icons/teacup-without-handle"), (Step.Cookie, "icons/cookie"));
        // It has no picture until a fruit is picked. Its order is below the cookie's 10, as the
        // cookie comes to rest at the same spot.
        var plate = Root.Add("Plate", new(3.5f, -2)).Add(new Sprite { SortingOrder = 5 });
        plate.Node.Scale = new(4);
        var fruits = SelectableItemsPanel.AddTo(canvas, [.. Fruits.Select((fruit, i) => new ChoiceItem(i, fruit))], "Fruit");

        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Floor_Roof_Shared });
        var missions = Root.Add("Missions").Add(new MissionController(
            new DrinkMilk(milk.Add<PointerEventsObserver>()),
            new StirTea(tea.Add(new MixUpProcessModel(tea.Add<DragEventObserver>(), 0.5f))),
            new PickFruit(fruits, plate),
            new ServeCookie(DragToZone.AddTo(cookie), zone)));
        missions.OnAllMissionsComplete += game.CompleteMiniGame;
    }

    sealed class ServeCookie(DragToZone cookie, DragZoneObject rug) : GuidedMission
    {
        protected override async Task Play()
        {
            await Drag(cookie, rug, Step.Cookie);
            // The cookie may be let go anywhere in the zone, so it glides to the centre before the
            // mission ends.
            await cookie.Node.MoveTo(rug.Node.WorldPosition, 0.2f);
        }
    }

    sealed class DrinkMilk(PointerEventsObserver milk) : GuidedMission
    {
        protected override async Task Play()
        {
            await Tap(milk, Step.Milk);
            await milk.Node.PunchRotation(20, 0.6f, 4);
        }
    }

    sealed class StirTea(FillProcess tea) : GuidedMission
    {
        /// <summary>
        /// The turn follows the filled share: 0.5 gives 360 degrees, one full round.
        /// </summary>
        protected override Task Play() => Fill(tea, tea.Node, Step.Tea, share => tea.Node.Rotation = share * 720);
    }

    sealed class PickFruit(SelectableItemsPanel fruits, Sprite plate) : GuidedMission
    {
        protected override Task Play() => Choose(fruits, id =>
        {
            plate.Picture = Picture.Load(Fruits[id]);
            // Nothing waits for this movement, unlike the milk's wobble, so the mission can end
            // while it still runs.
            plate.Node.PunchScale(1, 0.4f, 4);
        });
    }
}
