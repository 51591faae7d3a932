/*
 * Builds and runs the panel that offers a visitor's task. AddTo makes the whole tree of nodes and
 * returns it hidden; Show dresses the doll, turns the canvas on and plays the animation. Hide
 * locks the buttons at once, but the canvas goes off only when the animation reports its end. The
 * accept and shuffle buttons just raise events, and the text and pictures of the task are left to
 * TaskPanelContent.
 */
namespace Game.Reception.Visits.Tasks;

/// <summary>The panel with the visitor, the wish and its reward. One button leads to the game, another one brings another wish.</summary>
public sealed class TaskPanel : Component
{
    const int CanvasOrder = 690;

    static readonly Vector2 panelSize = new(1240, 800), cloudPlace = new(196, 76), cloudSize = new(780, 620), words = new(0, -348);

    Skeleton guest = null!;

    public event Action? OnTaskConfirm, OnShufflePress, OnHide;

    public required Node _canvas { get; init; }
    public required AlphaGroup _canvasGroup { get; init; }
    public required TaskPanelAnimation _animation { get; init; }
    public required TaskPanelContent _content { get; init; }

    /// <summary>
    /// Turns false as soon as hiding begins, while the canvas is still active for the animation.
    /// </summary>
    public bool IsShown { get; private set; }

    public static TaskPanel AddTo(Node root, IReadOnlyList<TaskData> tasks)
    {
        var canvas = root.AddCanvas("Visitor's task", CanvasOrder).Node;
        var all = canvas.AddFilling("All").Node;
        // Starts locked; Show unlocks it and Hide locks it again.
        var group = all.Add(new AlphaGroup { Interactable = false });
        var dim = all.AddCurtain(Color.Hex("#1A1048").WithAlpha(0.55f)).Node;
        var panel = all.AddImage("ui/panels/dialogue", new(0, 20), panelSize, name: "Task panel").Node;
        var wall = panel.AddFrame("Wall", new(0, 8), panelSize - new Vector2(92, 104)).Node;
        wall.Add(new FrameMask { Radius = 52 });
        wall.Add(new Image { Tint = Color.Hex("#DCCBFA") });
        var stage = panel.AddFrame("Visitor", new(-400, 40), new(400, 660)).Node;
        stage.Add(new FrameMask { Radius = 40 });
        var doll = stage.AddStage("Stage", new(0, -318)).Add("Doll");
        doll.Scale = new(0.7f);
        // The small dot and the larger one lie between the visitor's frame and the cloud, so the
        // cloud reads as the visitor's thought.
        foreach (var (x, y, size) in ((float, float, float)[])[(-236, 190, 34), (-190, 176, 52)])
            panel.AddImage("ui/counters/dot", new(x, y), new(size));
        var cloud = panel.AddImage("ui/panels/cloud", cloudPlace, cloudSize).Node;
        cloud.Require<Image>().Mode = ImageMode.Simple;
        // Leaves touches to the panel's own picture, so that the decorations on it take none. It
        // must run before AddButtons, or the pictures of the buttons would be switched off too.
        foreach (var image in panel.AllBelow<Image>()) image.TakesTouches = image.Node == panel;
        var content = cloud.Add(new TaskPanelContent { Tasks = tasks, Words = words });
        var buttons = panel.AddFrame("Buttons", new(0, -400)).Node;
        var taskPanel = canvas.Add(new TaskPanel
        {
            _canvas = canvas, _canvasGroup = group, _content = content, guest = doll.Add(new Skeleton("doll", "front")),
            _animation = canvas.Add(new TaskPanelAnimation
            {
                _canvasGroup = group, _panel = panel.Frame,
                _buttonsContainer = buttons.Frame
            }),
        });
        taskPanel.AddButtons(buttons, panel);
        // A click beside the panel closes it just as the back action and the close button do.
        dim.Add(new PointerClickHandler()).OnClick(_ => taskPanel.Hide());
        all.Add(new ClosesOnBack(taskPanel.Hide));
        // The animation is put in its hidden state before the canvas goes off, so the first Show
        // starts from there.
        taskPanel._animation.PutAway();
        canvas.Active = false;
        return taskPanel;
    }

    /// <summary>
    /// Accept and shuffle leave the panel open and only tell the listeners; the close button calls
    /// Hide directly.
    /// </summary>
    void AddButtons(Node buttons, Node panel)
    {
        buttons.AddButton("ui/buttons/pill-positive", "ui/symbols/play", position: new(90, 0), size: new(370, 170), name: "AcceptTask")
            .Clicked += OnOkButtonPress;
        buttons.AddButton("ui/buttons/round-primary", "ui/symbols/shuffle", position: new(-210, 0), size: new(150, 160),
            name: "ShuffleTask").Clicked += OnShuffleButtonPress;
        panel.AddCloseButton(Hide, "CloseTask");
        var pay = buttons.AddImage("ui/win/reward", new(430, 4), new(240, 104), name: "Reward").Node;
        pay.AddImage("ui/counters/diamond", new(-56, 2), new(78));
        pay.AddLabel("+" + TaskInfo.REWARD, new(36, 2), 52);
    }

    protected override void OnEnable() => _animation.OnHidden += Close;

    protected override void OnDisable() => _animation.OnHidden -= Close;

    /// <summary>
    /// Runs on OnHidden, because switching the canvas off in Hide would cut the animation short.
    /// </summary>
    void Close() => _canvas.Active = false;

    /// <param name="look">The look of the visitor.</param>
    public void Show(SkinVariant look)
    {
        // The doll is dressed before the canvas comes on, so the look of the visitor before is not
        // seen.
        Dress(look);
        IsShown = _canvas.Active = _canvasGroup.Interactable = true;
        AudioController.PlaySound("sfx_central_panel_appearance");
        _animation.PlayShowAnimation();
    }

    void Dress(SkinVariant look)
    {
        var setter = AvatarSkinFactory.Create(guest);
        // Without this, the new visitor would keep pieces of the last look wherever the new one
        // has none.
        setter.ReleaseAllSkins();
        // The skeleton shows the front view, so each skin name is turned into its front version
        // first.
        foreach (var skin in look.Skins) setter.SetSkin(SkinNames.InView(skin, front: true));
        setter.ApplySkin();
        guest.Play("idle_0");
    }

    public void Hide()
    {
        // A second call while the panel is closing does nothing, so OnHide is raised once for each
        // time it was shown.
        if (!IsShown) return;
        IsShown = _canvasGroup.Interactable = false;
        // Listeners hear of the hiding before the animation starts, not when the panel is gone.
        OnHide?.Invoke();
        _animation.PlayHideAnimation();
    }

    /// <summary>Shows the task with that number, or none.</summary>
    public void SetContent(int id) => _content.SetContent(id);

    void OnOkButtonPress() => OnTaskConfirm?.Invoke();

    void OnShuffleButtonPress() => OnShufflePress?.Invoke();
}
