/*
 * Changes the look of three picks on one floor, leaves, and checks that the last change is still
 * there when the floor comes up again. Enter goes through the floor into the customization scene,
 * Play makes the changes, and Leave returns and compares. The fields changed and look carry the
 * last choice from Play to Leave, so Leave only makes sense after Play. An item may be picked
 * twice, which does no harm because only the last change is compared.
 */
using Game.Reception.Customization;
using Game.Reception.Customization.Choosing;

namespace Walks.Floors;

/// <summary>
/// Gives something on a floor another look, and checks that it is still there on the next visit. The seed picks the floor.
/// </summary>
sealed class Customize : WalkThrough
{
    static readonly (Scenes Floor, CabinetType Way)[] floors =
    [
        (Scenes.ReceptionFloor_1, CabinetType.RECEPTION_CUSTOMIZATION_I_FLOOR),
        (Scenes.ReceptionFloor_2, CabinetType.RECEPTION_CUSTOMIZATION_II_FLOOR),
        (Scenes.ReceptionFloor_3, CabinetType.RECEPTION_CUSTOMIZATION_III_FLOOR),
        (Scenes.ReceptionFloor_4, CabinetType.RECEPTION_CUSTOMIZATION_IV_FLOOR),
        (Scenes.ReceptionFloor_Roof, CabinetType.RECEPTION_CUSTOMIZATION_ROOF_FLOOR),
    ];

    Item changed;
    int look;

    /// <summary>
    /// Seed 1 gives index (1 + 5 - 1) % 5 = 0, the first floor, seed 5 the roof, and seed 6 the
    /// first floor again. Entry must use the same index, or the way in would belong to another
    /// floor.
    /// </summary>
    public override Scenes Floor => floors[(Seed + floors.Length - 1) % floors.Length].Floor;
    public override CabinetType Entry => floors[(Seed + floors.Length - 1) % floors.Length].Way;
    public override int Reward => 0;

    protected override void Enter(Child child)
    {
        child.Start(Floor);
        child.Tap($"To {Entry}");
    }

    protected override void Play(Child child)
    {
        child.PlayAlong(() => Preferences.HasKey(Tutorial.TUTORIAL_PASSED_KEY)); // the lesson of the first visit
        Close(child);
        var items = World.Scene!.Root.GetBelow<CustomizationItemLogicHandler>()!.CustomizedItems;
        for (var i = 0; i < 3; i++)
        {
            var item = child.Pick(items);
            BringIntoView(child, item.OpenButton!.Brush);
            child.Tap(item.OpenButton.Brush);
            // Gives one of the two looks that the item doesn't wear: from look 1 it goes to 2 or
            // 3, from look 3 to 1 or 2. The check below would prove nothing if the look could stay
            // the same.
            look = 1 + (item.ID + child.Pick(2)) % 3;
            child.Tap($"Look{look}");
            child.Wait(1);
            child.Expect(item.ID == look, $"{item.Item} wears look {item.ID}, not {look}");
            changed = item.Item;
            Close(child);
        }
        child.Tap("Furnish");
        child.Wait(1);
        // The item whose panel is open is known by its hidden brush; Single throws unless exactly
        // one is hidden.
        var wall = items.Single(item => !item.OpenButton!.IsShown);
        child.Expect(wall.ItemCategory == ItemCategory.Wall, "the button didn't begin with a wall");
        if (child.Habit != Habit.LeavesOn) Close(child);
    }

    /// <summary>Moves the view until the brush isn't under the button in the corner.</summary>
    static void BringIntoView(Child child, Node brush)
    {
        child.LookAt(brush);
        if (HeadlessHost.PlaceOf(brush).X < Screen.Width * 0.8f) return;
        var height = Screen.Height * 0.86f;
        // Dragging to the left brings what lies at the right edge inwards: on a screen 1000 wide,
        // a brush at 850 causes a drag from 800 to 400.
        child.Host.Drag(new Vector2(Screen.Width * 0.8f, height), new Vector2(Screen.Width * 0.4f, height)).Run(0.5f);
    }

    /// <summary>Closes a panel that was left open.</summary>
    static void Close(Child child)
    {
        if (World.Scene!.Root.GetBelow<PanelShowState>() is { IsHidden: false }) child.Tap("Furnish");
        child.Wait(1);
    }

    /// <summary>Doesn't go back to a floor, because this scene wasn't entered from one.</summary>
    protected override void Leave(Child child)
    {
        var isWayBack = SceneLoaderBase.GetPreviousSceneName() == Floor.ToString();
        // Read before leaving, because the camera belongs to this scene. It is compared only after
        // Home, where the floor has to open at the same place.
        var seen = Camera.Main!.Node.X;
        if (isWayBack) child.Tap("Home");
        else child.Start(Floor);
        child.AwaitScene(Floor);
        child.Expect(!isWayBack || MathF.Abs(Camera.Main!.Node.X - seen) < 2, "the floor begins elsewhere");
        var item = World.Scene!.Root.AllBelow<CustomizedItem>().Single(item => item.Item == changed);
        child.Expect(item.ID == look && item.SpriteRenderers.Any(sprite => sprite.Picture?.Name.StartsWith($"looks/{look}/") == true),
            $"{changed} lost its look");
    }
}
