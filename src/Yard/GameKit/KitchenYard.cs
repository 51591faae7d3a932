/*
 * Plays a small recipe in three guided missions that work on the same kitchen things. Build makes
 * the things and hands each mission those it needs; the order matters, since Serve pours what Mix
 * has blended, and Freeze stores the bowl that Serve has filled. Inside a mission each awaited
 * step has to end before the next begins. The last one loads the scene again, which starts the
 * recipe afresh.
 */
namespace Yard.GameKit;

/// <summary>
/// Shared pieces of the kitchens to try by hand: water, sugar and honey go into the blender, a tap blends them, the jug is carried to the
/// bowl and pours, the bowl goes into the freezer. Then it begins anew.
/// </summary>
public sealed class KitchenYard : Scene
{
    static readonly Vector2 blenderFoot = new(-4.6f, -3.4f), bowlFoot = new(0.6f, -4.2f), fridgeFoot = new(6.6f, -3.6f), away = new(0, -9);

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E2") });
        DragNDrop2DInputSystem.AddTo(Root, camera);
        var blender = KitchenBlender.AddTo(Root, blenderFoot, 20);
        var water = Pack.AddWater(Root, new(-0.8f, -1.2f), away, 30);
        var milk = Pack.AddMilk(Root, new(1.4f, -1.2f), away, 30);
        var sugar = Scoop.AddSugar(Root, new(0.6f, -1), away, 30);
        var fridge = Fridge.AddTo(Root, fridgeFoot);
        var bowl = MixingBowl.AddTo(Root, bowlFoot, 5);
        // Makes the bowl draggable; Freeze requires this component on it later.
        DragToZone.AddTo(bowl.Node);
        Root.Add("Missions").Add(
            new MissionController(new Mix(blender, water, milk, sugar), new Serve(blender, bowl), new Freeze(bowl, fridge)));
    }

    sealed class Mix(KitchenBlender blender, Pack water, Pack milk, Scoop sugar) : GuidedMission
    {
        protected override async Task Play()
        {
            // The zone hangs on the blender's parent, a little above its top, and takes all three
            // ingredients one after the other.
            var zone = DragZoneObject.AddTo(blender.Node.Parent!, blender.Top + new Vector2(0, 0.4f), 1);
            await Add(water.Ingredient, zone, () => water.Spout.Pour(blender.Liquid, 0.4f));
            await Add(milk.Ingredient, zone, () => milk.Spout.Pour(blender.Liquid, 0.6f));
            await Add(sugar.Node.Require<Ingredient>(), zone, sugar.Drop);
            // Five fruits go in together, strawberries for the even numbers and blueberries for
            // the odd ones, spread from -0.8 to 0.8. The lid waits for all of them.
            await Task.WhenAll(Enumerable.Range(0, 5).Select(i =>
                blender.Add(i % 2 == 0 ? "icons/strawberry" : "icons/blueberries", 1.5f, new(i * 0.4f - 0.8f, 0.3f + i % 3 * 0.3f))));
            await blender.PutLidOn();
            await Tap(blender.Button);
            await blender.Blend(Color.Hex("#FF7FA8"));
            await blender.TakeJugOff();
        }
    }

    sealed class Serve(KitchenBlender blender, MixingBowl bowl) : GuidedMission
    {
        protected override async Task Play()
        {
            // The jug becomes draggable only here, after Mix has taken it off.
            var jug = DragToZone.AddTo(blender.Node);
            await Drag(jug, bowl.Zone);
            // From wherever it was let go, the jug is brought to one fixed spot above and to the
            // right of the bowl, so that the tilt by 70 degrees always starts from the same place.
            await blender.Node.MoveTo(bowl.Node.WorldPosition + new Vector2(2.6f, 5), 0.5f);
            await blender.Node.TurnTo(70, 0.5f).With(Ease.InOutBack);
            await blender.Spout.Pour(bowl.Liquid, 0.8f, 1.5f);
            await blender.Node.TurnTo(0, 0.5f);
            await blender.Node.ScaleTo(0, 0.35f).With(Ease.InBack);
        }
    }

    sealed class Freeze(MixingBowl bowl, Fridge fridge) : GuidedMission
    {
        protected override async Task Play()
        {
            await fridge.Open();
            var place = DragZoneObject.AddTo(fridge.Node, new(0, 3), 1.2f);
            await Drag(bowl.Node.Require<DragToZone>(), place);
            // Not awaited, so the bowl shrinks while it moves to the shelf; both take half a
            // second.
            bowl.Node.ScaleTo(0.65f, 0.5f);
            await bowl.Node.MoveTo(fridge.Shelf, 0.5f);
            await fridge.Close();
            await fridge.Work();
            // Opened once more so that the bowl can be seen for a second before the scene is
            // loaded again.
            await fridge.Open();
            await Delay.Seconds(1);
            World.Load("KitchenYard");
        }
    }
}
