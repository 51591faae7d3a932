/*
 * Sets up the garden, the animals, the stand, the eggs and the basket, and then the canvas with
 * its panels and buttons. The SceneController at the end receives the states in the order of play:
 * stand, egg, painting, preview and basket. The states share the same stand and egg objects, so a
 * choice made in one is seen by the later ones. Most states move the camera to their own framing
 * before they begin.
 */
namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>
/// The egg painting in the spring garden: the child chooses a stand and an egg, paints the egg, and it goes into the Easter basket.
/// </summary>
[AccessorySceneProvider(AccessoryType.Eggs)]
public sealed class EggPaintingScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/eggpainting");

    /// <summary>
    /// Room is the base of the background's sorting orders. Even Room + 22 = -28 lies behind the
    /// back of the stand at 10.
    /// </summary>
    const int Room = -50, Pens = 9, Patterns = 14;

    /// <summary>The number of the first pattern; lower numbers are pens.</summary>
    const int FirstPattern = 10;

    const float ThickPaint = 0.5f;

    /// <summary>The framings, which lie beside the middle, because the panel at the right is wider than the pens at the left.</summary>
    static readonly ActionCameraPreset
        nearStand = ActionCameraPreset.OnStage(580, 420, 1614, 1078), whole = ActionCameraPreset.OnStage(320, 20, 1660, 1070),
        nearEgg = ActionCameraPreset.OnStage(490, 150, 1560, 1010), nearBasket = ActionCameraPreset.OnStage(400, 90, 1520, 1070);

    /// <summary>The basket and the bunny beside it, which the last look shows whole on narrow screens, too.</summary>
    static readonly Box basketAndBunny = new(StageArt.At(511, 1070), StageArt.At(1356, 90));

    /// <summary>
    /// The opacity starts and ends at 0, so petals fade in and out instead of popping.
    /// </summary>
    static readonly ParticleEffect petals = new("effects/petal")
    {
        Rate = 2.2f, Loops = true, StartsFull = true, Life = (7, 10), Source = ParticleSource.Rectangle, Area = new(24, 0.4f),
        Direction = -80, Fan = 30, Speed = (0.5f, 0.9f), Size = (0.25f, 0.5f), Rotation = (0, 360), Spin = (-60, 60),
        Colors = [Color.Hex("#FFC1DA"), Color.Hex("#FFE1EC"), Color.White], AlphaOverLife = [0, 0.9f, 0.9f, 0],
    };

    protected override void Build()
    {
        PaintStock.LayOut();
        var camera = ActionCamera.AddTo(Root, Box.Around(default, new(24.2f, 10.8f)), whole, basketAndBunny);
        Root.Add(new RandomMusicPlayer("easter-garden"));

        LivingRoom.AddTo(Root, Art, "garden", Room, () => new Spectator { Leaves = true });
        // Order -35 keeps the petals behind the jars, the jug and the animals, which have -29 and
        // -28.
        Root.Add("Petals", StageArt.At(960, 0)).Add(new Particles(petals, Room + 15));
        LivingRoom.AnswerTouches(Art.Put(Root, "jars", StageArt.At(170, 830), Room + 21).Node);
        LivingRoom.AnswerTouches(Art.Put(Root, "jug", StageArt.At(1640, 850), Room + 21).Node);
        var bunny = Friend.AddTo(Root, "bunny", StageArt.At(668, 905), Room + 22);
        var chick = Friend.AddTo(Root, "chick", StageArt.At(1212, 925), Room + 22);
        var stand = EggStand.AddTo(Root);
        var egg = PaintedEgg.AddTo(Root, stand);
        var basket = EggBasket.AddTo(Root);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var complete = CompleteStepButton.AddTo(canvas);
        // Uses the canvas, so it has to stay below the line that creates it.
        InstrumentPanel Offer(string what, int count) => InstrumentPanel.AddTo(canvas, Choices(what, count), what);
        var (pens, pensPanel) = PenPanel.AddTo(canvas, Pens);
        // The buttons get the ids 10 to 23. The PatternData below must count from the same
        // FirstPattern, or a button would choose the wrong pattern.
        var patterns = InstrumentPanel.AddTo(canvas, Choices("pattern", Patterns, FirstPattern), "pattern", pensPanel);
        Root.Add(new DrawingSoundPlayer("egg-paint"));
        // The stand has to be chosen before the egg, because PaintedEgg.Select reads the stand's
        // EggPlace just once, and EggStand.Select doesn't move an egg.
        Root.Add(new SceneController(
            new SelectState(Offer("stand", EggStand.Kinds), complete, stand.Select) { Before = () => camera.MoveByPreset(nearStand) },
            new SelectState(Offer("egg", PaintedEgg.Kinds), complete, egg.Select) { Before = () => camera.MoveByPreset(whole) },
            new DrawingDrawableObject
            {
                DrawableObjects = egg.Eggs, InstrumentPanel = patterns, CompleteStepButton = complete,
                DrawableMarkersProvider = new(new PenProvider(pens, ThickPaint),
                    new PatternProvider([.. Enumerable.Range(0, Patterns)
                        .Select(n => new PatternData(FirstPattern + n, Art[$"pattern-{n}"]))])),
                Camera = camera, Near = nearEgg, Back = whole,
                Path = [StageArt.At(840, 480), StageArt.At(1080, 520), StageArt.At(830, 620), StageArt.At(1090, 680)],
            },
            new Preview(stand, egg),
            new PutEggInBasket(egg, stand, basket, bunny, chick) { Before = () => camera.MoveByPreset(nearBasket) }));
    }

    /// <summary>
    /// The ids begin at first, but the pictures are numbered from 0: pattern id 12 shows
    /// "pattern-2-button".
    /// </summary>
    static ChoiceItem[] Choices(string what, int count, int first = 0) =>
        [.. Enumerable.Range(0, count).Select(n => new ChoiceItem(first + n, Art[$"{what}-{n}-button"]))];
}
