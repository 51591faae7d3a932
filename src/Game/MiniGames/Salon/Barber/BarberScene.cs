using Game.Characters;
using Game.Kit.Cameras;
using Game.Kit.Dragging;
using Game.Kit.Hints;
using Game.Kit.Missions;
using Game.Kit.Navigation;
using Game.Kit.Painting;
using Game.Kit.Panels;
using Game.Kit.Photos;
using Game.Kit.Recipes;
using Game.Kit.Touching;
using Game.MiniGames.Salon.Barber.Hair;
using Game.MiniGames.Salon.Barber.Steps;
using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// What the child does at the barber's: cape, choice of the new hair, shampoo and shower at the basin; dryer, curlers and dyes at the mirror.
/// After each of the last five the barber has his turn in <see cref="IterationBarberScene"/>, and then this scene goes on with the next one.
/// </summary>
public sealed class BarberScene : Scene
{
    internal static readonly StageArt Art = new("minigames/salon/barber");

    internal static readonly ActionCameraPreset Face = ActionCameraPreset.Around(default, new(13.4f, 10.8f));

    /// <summary>Beside a panel at the right edge.</summary>
    internal static readonly ActionCameraPreset BesidePanel = ActionCameraPreset.Around(new(1.9f, 0), new(13.4f, 10.8f));

    static readonly Vector2 chin = new(0, -2.1f);

    protected override void Build()
    {
        var step = BarberController.Visit.barberIterationIndex;
        var barber = Set(Root, isWashing: step < BarberIteration.Washed, out var canvas);
        Root.Add<TouchRing>();
        var signs = DefaultUIService.AddTo(canvas, (Sign.Cape, Art["cape-folded"]), (Sign.Hair, "icons/scissors"), (Sign.Foam, Art["shampoo-0"]), (Sign.Wash, Art["shower"]), (Sign.Dry, Art["dryer"]), (Sign.Curlers, Art["curler"]), (Sign.Dye, Art["dye-0"]));
        for (var done = Sign.Cape; done < FirstSign(step); done++) signs.SetIngredientAsPassed(done);
        if (step > BarberIteration.Begin) barber.Guest.PutOnCape();
        var missions = MissionsFrom(step, barber, canvas);
        Root.Add("Missions").Add(new MissionController(missions));
    }

    static Sign FirstSign(int step) => step switch
    {
        BarberIteration.Begin => Sign.Cape,
        < BarberIteration.HairChosen => Sign.Hair,
        _ => (Sign)Math.Min(step - 1, (int)Sign.Dye),
    };

    /// <summary>The first three steps follow each other in one visit; each of the others has one of its own.</summary>
    MissionBase[] MissionsFrom(int step, BarberController barber, Node canvas)
    {
        switch (step)
        {
            case BarberIteration.Foamed:
                barber.Guest.WearWetHair();
                return [new WashHair(barber)];
            case BarberIteration.Washed:
                barber.Guest.WearWetHair();
                return [new DryHair(barber)];
            case BarberIteration.Dried:
                barber.Camera.SetPresetImmediate(BesidePanel);
                return [new SetCurlers(barber, PullPanel.AddTo(canvas, [.. Curler.Colours.Select((colour, i) => new ChoiceItem(i, Art["curler"]) { Tint = colour })], size: 1.7f, name: "Curlers"))];
            case BarberIteration.Curled or BarberIteration.Dyed:
                barber.Camera.SetPresetImmediate(BesidePanel);
                return [new DyeHair(barber, Panel(canvas, "Dyes", [.. Enumerable.Range(1, HairDye.Count - 1).Select(i => new ChoiceItem(i, Art[$"dye-{i - 1}"]))]), AddPhotoCamera())];
            default:
                BarberController.Visit.hairOldIndex = barber.Hairs.IndexOf(barber.Guest.Skin.GetCurrentSkinByItemType(ItemType.Hair));
                var foam = new FoamHair(barber, Panel(canvas, "Shampoos", [.. Enumerable.Range(0, 6).Select(i => new ChoiceItem(i, Art[$"shampoo-{i}"]))]));
                return step == BarberIteration.HairChosen ? [foam] : step == BarberIteration.Begin ? [new PutOnCape(barber), new ChooseHair(barber, canvas), foam] : [new ChooseHair(barber, canvas), foam];
        }
    }

    /// <summary>Its first thing is chosen as it opens, and another one can be taken at any time.</summary>
    static SelectableItemsPanel Panel(Node canvas, string name, IReadOnlyList<ChoiceItem> items) => new SidePanel(canvas, items.Count, name).Fill(items, apply: null);

    PhotoCamera AddPhotoCamera()
    {
        var effect = Root.Add("Photo").Add(new PhotoCollectEffect());
        var isLong = BarberController.Visit.IsLongHairs(BarberController.Visit.hairNewIndex);
        var node = Root.Add("Photo camera", new(0, isLong ? -0.4f : 0.4f));
        node.Add(new Camera { Enabled = false, Size = isLong ? 4.9f : 4.3f });
        return node.Add(new PhotoCamera { CollectionType = CollectionType.Hair, Size = (640, 640), PhotoCollectEffect = effect });
    }

    /// <summary>The basin or the mirror, with the doll in front of it.</summary>
    internal static BarberController Set(Node root, bool isWashing, out Node canvas)
    {
        var view = root.Add("Camera").Add(new Camera());
        var camera = view.Node.Add(new ActionCamera { Edges = Box.Around(default, new(26, 12.4f)) });
        camera.SetPresetImmediate(Face);
        DragNDrop2DInputSystem.AddTo(root, view);
        root.Add(new RandomMusicPlayer(new SoundData("Salon Music 8 Loop", IsLooped: true)));
        canvas = root.AddCanvas().Node;
        HomeButton.AddTo(canvas);

        Art.Put(root, isWashing ? "wash-back" : "mirror-back", order: -100);
        if (isWashing) Art.Put(root, "basin", new(0, 0.35f), order: -50);
        else Art.Put(root, "chair", new(0, -5.4f), order: -50);
        var guest = Guest.AddTo(root, chin, size: 2.1f);
        Art.Put(root, isWashing ? "wash-front" : "mirror-front", new(0, -4.7f), order: 40);
        return root.Add(new BarberController
        {
            Guest = guest, Camera = camera, Tray = AddTray(root), Hairs = HairsVariantsController.AddTo(root),
            Lesson = root.Add(new FingerController("barberTutorialStep", finishedFrom: 8)), // 8 is the dye, which has to be shown too
        });
    }

    /// <summary>The cape is carried to its place; the others come to the finger.</summary>
    static TrayController AddTray(Node root)
    {
        var tray = Art.Put(root, "tray", new(30, -1.2f), order: 50).Node;
        var cape = Art.Put(tray, "cape-folded", order: 51).Node;
        cape.Scale = new(0.62f);
        DragToZone.AddTo(cape);
        return tray.Add(new TrayController([cape, AddJet(tray, "shower", "shower", new(-0.5f, -0.9f), new(0.4f, 0.9f), Jets.Water), AddJet(tray, "dryer", "wind", new(-1.3f, 0.5f), new(0.9f, 0.2f), Jets.Wind)], inset: 1.95f));
    }

    static Node AddJet(Node tray, string picture, string child, Vector2 place, Vector2 grip, ParticleEffect effect)
    {
        var tool = Art.Put(tray, picture, place, order: 52).Node;
        tool.Scale = new(0.75f);
        tool.Add(new Sponge { ComesToFinger = true, Grip = grip });
        tool.Add(child).Add(new Particles(effect, order: 55) { StartsByItself = false });
        return tool;
    }
}
