/*
 * Builds the whole workshop in one pass: camera and input, room and customer, instruments, canvas,
 * and then the steps. The steps don't know each other; they work on the same instruments,
 * customer, recipe and camera, so each starts from what the one before has left there. The
 * MissionController gets them in the order of play, and when they are done the game ends with the
 * recipe's reward.
 */
using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.States;

namespace Game.MiniGames.Workshops.Perfume;

/// <summary>
/// The perfume workshop in a greenhouse at golden hour. The child makes a perfume for a customer: petals are ground, boiled down to one
/// drop of essence, and filled into a bottle. Four times the customer wishes for something, and each wish that is met pays.
/// </summary>
[GameRecord(CabinetType.PERFUME_CREATION, WishTakerType.PERFUME_CREATION, Floor = Scenes.ReceptionFloor_4,
    Icon = "hibiscus", Visits = "PERFUME_CREATION_Floor_4")]
public sealed class PerfumesCreationScene : Scene
{
    /// <summary>
    /// Static, because instruments such as the flower take their pictures from it without having
    /// the scene at hand.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/workshops/perfume");

    /// <summary>The size of a flower that is pulled out of the panel.</summary>
    const float FlowerSize = 3;

    protected override void Build()
    {
        var view = ActionCamera.AddTo(Root, StageArt.Area);
        var camera = Root.Add(new PerfumeCameraService(view));
        // Dragging works through the same camera that shows the stage. Flowers look this system up
        // from their own node when they are created.
        DragNDrop2DInputSystem.AddTo(Root, view.Camera);
        Root.Add(new RandomMusicPlayer("perfume"));

        LivingRoom.AddTo(Root, Art, "greenhouse", PerfumeDepth.Room);
        var customer = PerfumeCharacter.AddTo(Root);
        // The table's order of -100 lies between the customer's -110 and the board's -50, so the
        // customer stands behind it and the instruments in front.
        LivingRoom.AddTo(Root, Art, "table", PerfumeDepth.Bench, () => new Spectator());
        LivingRoom.AnswerTouches(Art.Put(Root, "basket", StageArt.At(190, 790), PerfumeDepth.Bench + 1).Node);
        LivingRoom.AnswerTouches(Art.Put(Root, "still", StageArt.At(1764, 792), PerfumeDepth.Bench + 1).Node);
        var instruments = new PerfumeInstrumentsProvider(Root);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        DefaultUIService.AddTo(canvas,
            (PerfumeStageType.BowlMix, Art["step-bowl-mix"]),
            (PerfumeStageType.FlaskFill, Art["step-flask-fill"]),
            (PerfumeStageType.GlassWaterPour, Art["step-glass-pour"]),
            (PerfumeStageType.FlaskMixPetals, Art["step-flask-mix"]));
        // One button serves the petal step and the three choice panels, so a step that listens to
        // it has to stop listening when it ends.
        var apply = ApplyButton.AddTo(canvas);
        apply.StandsHigh = true;
        // The ids run from 0 to Count - 1 for each kind, and the same id later picks the flower,
        // bottle, colour or sticker.
        static ChoiceItem[] All(PerfumeItemKind kind) =>
            [.. Enumerable.Range(0, PerfumeItem.Count).Select(id => new ChoiceItem(id, new PerfumeItem(kind, id).Picture))];
        var flowers = PullPanel.AddTo(canvas, All(PerfumeItemKind.Flower), FlowerSize, name: "Flower");
        flowers.RemembersTaps = true;
        // Runs while the list of steps below is built, so the three panels exist from the start
        // and not only when their step begins.
        SelectableItemsPanel Offer(PerfumeItemKind kind) => SelectableItemsPanel.AddTo(canvas, All(kind), kind.ToString(), apply);

        var recipe = Root.Add(new RecipeHandleService(customer, DefaultHintService.Of(Root)));
        // The order matters: the bottle has to be chosen before the essence, colour and sticker
        // steps, which read instruments.Bottle, and the essence has to drop in before the colour
        // step closes the bottle with its cap.
        var missions = Root.Add("Missions").Add(new MissionController(
            new CharacterShowUpState(customer, camera),
            new FlowersSelectState(flowers, instruments.Board, customer, recipe, camera),
            new PetalsDropState(instruments.Board, instruments.Bowl, apply, camera),
            new PetalsMixInBowlState(instruments.Board, instruments.Bowl, customer, camera),
            new FillFlaskWithPetals(instruments, camera),
            new PourWaterIntoFlaskState(instruments),
            new PetalsMixInFlaskState(instruments.Flask, camera),
            new BoilFlaskMixState(instruments, customer, camera),
            new ChosePerfumeBottleState(Offer(PerfumeItemKind.Bottle), instruments, customer, recipe, camera),
            new DropEssenceIntoBottleState(instruments),
            new ChosePerfumeColorState(Offer(PerfumeItemKind.Color), instruments, customer, recipe, camera),
            new ChoseStickerState(Offer(PerfumeItemKind.Sticker), instruments, recipe),
            new FinalPerfumeState(instruments, customer, camera)));
        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_4, WinPanelType = WinPanelType.Floor_4_Shared });
        // The reward is passed as a function, so that it is read at the end; read here, it would
        // not yet count a single wish.
        game.CompleteWith(missions, () => recipe.Reward);
    }
}
