/*
 * Build lays out the things and drop zones, then hands them to five missions, which
 * MissionController holds in the order of the snack. A mission's Play waits for the player's
 * action and then for its closing animation, and the task it returns ends with that. Four missions
 * name a Step, which links them to the icons given to DefaultUIService; the fruit is chosen from a
 * panel instead. When the missions are complete, the controller's event finishes the mini-game.
 */
namespace Yard.GameKit;

/// <summary>
/// A small mini-game with one step of each kind: tap the teapot, add milk, stir, pick a fruit, bring the cookie, be praised.
/// </summary>
public sealed class SnackScene : Scene
{
    /// <summary>
    /// The fruit has no member here, because PickFruit is a ChoiceMission and names no step.
    /// </summary>
    enum Step { Tea, Milk, Stir, Cookie }

    /// <summary>
    /// The index in this array is also the id of the choice, so PickFruit.Put can look the picture
    /// up again: id 2 is the grapes.
    /// </summary>
    static readonly string[] fruits = ["icons/strawberry", "icons/banana", "icons/grapes", "icons/kiwi-fruit"];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3EE") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        Root.Add("Rug", new(2.5f, -2.6f)).Add(new Sprite("room/rug"));

        var pot = Put("Teapot", "icons/teapot", new(-4.5f, 1.5f)).Add<PointerEventsObserver>();
        var cup = Put("Cup", "icons/teacup-without-handle", new(0, 1.5f));
        var cupZone = DragZoneObject.AddTo(Root, cup.Position, 1);
        var stirring = cup.Add(new MixUpProcessModel(cup.Add<DragEventObserver>(), 0.5f));
        // The place given to Put does not matter, as the ingredient has its own show and hide
        // positions. It waits at X -12, level with its place at -4.5.
        var milk = Ingredient.AddTo(Put("Milk", "icons/beverage-box", default), new()
        {
            ShowPosition = new(-4.5f, -2.5f), HidePosition = new(-12, -2.5f), PourOffset = new(1.4f, 1.2f), PourAngle = 110,
        });
        // The plate starts as a sprite without a picture, which PickFruit fills in later.
        var plate = Put("Fruit", null, new(1.4f, -2.6f)).Require<Sprite>();
        var cookie = DragToZone.AddTo(Put("Cookie", "icons/cookie", new(-1.5f, -2.5f)));
        // Lies 1.1 to the right of the rug's middle, as the fruit lies 1.1 to the left, so the two
        // end up side by side.
        var rugZone = DragZoneObject.AddTo(Root, new(3.6f, -2.6f), 1);

        var canvas = Root.AddCanvas().Node;
        // The steps listed are those that the missions pass to Tap, Add, Fill and Drag. A new step
        // needs its icon here too.
        DefaultUIService.AddTo(canvas, (Step.Tea, "icons/teapot"), (Step.Milk, "icons/beverage-box"),
            (Step.Stir, "icons/teacup-without-handle"), (Step.Cookie, "icons/cookie"));
        var panel = SelectableItemsPanel.AddTo(canvas, [.. fruits.Select((fruit, i) => new ChoiceItem(i, fruit))], "Fruits");

        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Floor_Roof_Shared });
        var missions = Root.Add("Missions").Add(new MissionController(
            new PourTea(pot), new AddMilk(milk, cupZone), new Stir(stirring), new PickFruit(panel, plate),
                new ServeCookie(cookie, rugZone)));
        missions.OnAllMissionsComplete += game.CompleteMiniGame;
    }

    Node Put(string name, string? picture, Vector2 at)
    {
        var thing = Root.Add(name, at);
        thing.Scale = new(4);
        thing.Add(new Sprite { Picture = picture == null ? null : Picture.Load(picture), SortingOrder = 10 });
        // Without a picture there is nothing to touch, so the empty fruit place gets no collider.
        if (picture != null) thing.Add<BoxCollider>();
        return thing;
    }

    sealed class PourTea(PointerEventsObserver pot) : GuidedMission
    {
        protected override async Task Play()
        {
            await Tap(pot, Step.Tea);
            // Awaited, so that the mission does not end before the pot has finished its wobble.
            await pot.Node.PunchRotation(-30, 0.8f, vibrato: 2);
        }
    }

    sealed class AddMilk(Ingredient milk, DragZoneObject cup) : GuidedMission
    {
        protected override Task Play() => Add(milk, cup, () =>
        {
            // The with expression makes a changed copy, so the shared Splash effect keeps its own
            // colours.
            Particles.Show(Effects.Splash with { Colors = [Color.White] }, cup.Node.WorldPosition);
            return Delay.Seconds(0.6f);
        }, Step.Milk);
    }

    sealed class Stir(FillProcess cup) : GuidedMission
    {
        /// <summary>
        /// Rocks the cup between -12 and 12 as it is stirred. The angle depends on the share and
        /// not on time, so the cup rests when the finger does; a gain of about 0.21 (2π / 30) makes
        /// one full swing.
        /// </summary>
        protected override Task Play() => Fill(cup, Step.Stir, share => cup.Node.Rotation = 12 * MathF.Sin(share * 30));
    }

    sealed class PickFruit(SelectableItemsPanel panel, Sprite plate) : ChoiceMission(panel)
    {
        protected override void Put(int id)
        {
            plate.Picture = Picture.Load(fruits[id]);
            plate.Node.PunchScale(1, 0.4f, vibrato: 4);
        }
    }

    sealed class ServeCookie(DragToZone cookie, DragZoneObject rug) : GuidedMission
    {
        protected override async Task Play()
        {
            await Drag(cookie, rug, Step.Cookie);
            // Slides the cookie from where it was let go to the middle of the zone before the last
            // mission ends.
            await cookie.Node.MoveTo(rug.Node.WorldPosition, 0.2f);
        }
    }
}
