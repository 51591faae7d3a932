/*
 * Holds what the sand tools share: sliding in and out, dragging within bounds, and the dust and
 * sound of scraping. AddTo builds the node out of view with dragging off;
 * ShowAndStartGardenFunctional slides it in, and only when it has arrived does dragging start and
 * the start event fire. While the tool is held, OnUpdate keeps it in bounds, scrapes or rests, and
 * then calls the subclass's Work. HideAndCompleteGardenFunctional ends the use and reports it.
 */
using Game.MiniGames.Garden.RockGarden.Ground;
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>A tool with a long handle that the child pulls over the sand. The child can hold it anywhere.</summary>
abstract class GardenInstrument(Sand sand) : Component
{
    /// <summary>Seconds for which sand still flies after the last movement.</summary>
    const float SettleSeconds = 0.25f;

    static readonly ParticleEffect dust = new(Art["dust"])
    {
        Rate = 16, Loops = true, Life = (0.4f, 0.7f), Source = ParticleSource.Rectangle, Area = new(2.4f, 0.2f), Speed = (0.3f, 1),
        Fan = 120, Gravity = new(0, -1.5f),
        Size = (0.3f, 0.6f), SizeOverLife = [0.6f, 1, 1.2f], AlphaOverLife = [0.8f, 0.6f, 0], StaysBehind = true,
    };

    static readonly Vector2 besideFinger = new(-0.3f, 0.5f);

    Particles sandParticle = null!;
    PlayingSound? scraping;
    /// <summary>
    /// Seconds held without scraping. Only Scrape sets it back to 0, so it carries over from one
    /// grip to the next.
    /// </summary>
    float still;

    public event Action<GardenInstrument>? OnStartGardenFunctional;
    public event Action? OnCompleteGardenFunctional;

    protected Sand Sand => sand;
    protected abstract string Sound { get; }

    /// <summary>The way over the sand that the helping hand shows.</summary>
    public abstract IReadOnlyList<Vector2> HelpDragPoints { get; }

    public DragNDrop2D DragNDrop2D { get; private set; } = null!;
    RetractableGameObject Retractable => field ??= Node.Require<RetractableGameObject>();

    public bool IsTouchSand => Sand.Contains(Node.WorldPosition);

    protected static T AddTo<T>(Node root, string picture, T instrument) where T : GardenInstrument
    {
        Vector2 shown = new(2.4f, -2.2f), hidden = new(2.4f, -11);
        var node = Art.Put(root, picture, hidden, order: 250).Node;
        node.Add(new BoxCollider(3.3f, 4.4f) { Offset = new(0.2f, 1.7f) });
        instrument.DragNDrop2D = node.Add(new DragNDrop2D { IsInteractable = false, KeepsGrip = true });
        node.Add(new ComesToFinger(Sand.Contains) { Offset = besideFinger });
        node.Add(new RetractableGameObject
        {
            ShowPosition = shown, HiddenPosition = hidden, Duration = 0.7f, Ease = Ease.OutCubic,
            HideEase = Ease.InCubic, ShowSound = "whoosh"
        });
        // The instrument comes last, because its OnCreate needs the drag component and the
        // retractable one.
        return node.Add(instrument);
    }

    protected override void OnCreate()
    {
        sandParticle = Node.Add("Dust").Add(new Particles(dust, 251) { StartsByItself = false });
        // Runs after each slide in, so a tool that is shown again becomes draggable again and
        // reports its start again.
        Retractable.OnCompleteShow += () =>
        {
            DragNDrop2D.EnableDrag(true);
            OnStartGardenFunctional?.Invoke(this);
        };
        DragNDrop2D.OnEndDrag += Rest;
    }

    public void ShowAndStartGardenFunctional() => Retractable.Show();

    public void HideAndCompleteGardenFunctional()
    {
        // Dragging ends before the tool slides away. Otherwise OnUpdate would hold a gripped tool
        // at -4.5 or higher while it should move down to -11.
        DragNDrop2D.DisableDragAndInteractable();
        DragNDrop2D.EnableDrag(false);
        Rest();
        Retractable.Hide();
        OnCompleteGardenFunctional?.Invoke();
    }

    /// <summary>
    /// Copies the shared dust effect with new colours, so the other tool's dust keeps its own. Call
    /// it after OnCreate, which makes the particles.
    /// </summary>
    public void SetColorSandParticle(Color color) =>
        sandParticle.Effect = dust with { Colors = [color, Color.Lerp(color, Color.White, 0.4f)] };

    protected override void OnUpdate()
    {
        if (DragNDrop2D is not { IsInteractable: true, IsDragged: true }) return;
        // Clamping comes first, so that the sand test and Work see the place where the tool really
        // ends up.
        Node.WorldPosition = Vector2.Clamp(Node.WorldPosition, new(-8.4f, -4.5f), new(8.4f, 2.6f));
        // A short stop doesn't cut the sound: at 60 frames a second the tool rests after about 15
        // frames without scraping.
        if (DragNDrop2D.IsTransformDragged && IsTouchSand) Scrape();
        else if ((still += Time.Delta) > SettleSeconds) Rest();
        Work();
    }

    /// <summary>Called in each frame in which the tool is held.</summary>
    protected abstract void Work();

    void Scrape()
    {
        still = 0;
        if (!sandParticle.IsRunning) sandParticle.Play();
        // Keeps a loop that is already playing; without this check each frame would start another
        // one.
        scraping ??= AudioController.PlaySound(Sound, loop: true);
    }

    /// <summary>
    /// Must bear repeated calls, also when nothing is running: OnUpdate calls it in each frame of a
    /// long stop, and the end of a drag, hiding and disabling call it too. Overrides have to keep
    /// to this.
    /// </summary>
    protected virtual void Rest()
    {
        sandParticle.Stop();
        scraping?.Stop(0.2f);
        scraping = null;
    }

    protected override void OnDisable() => Rest();
}
