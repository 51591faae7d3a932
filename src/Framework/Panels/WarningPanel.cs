namespace Ovra;

/// <summary>
/// A message or a question above the scene, which its caller puts together: <c>WarningPanel.Show("Do you want to quit ?", layer_above_fade:
/// false).OnAccept(World.Quit).OnCancel()</c>. The game draws it, see <see cref="Templates"/>; parts that the game's panel doesn't have are
/// left out.
/// </summary>
public sealed partial class WarningPanel : Component, IOrderedView
{
    const float ShowSeconds = 0.32f, HideSeconds = 0.16f, GoneAfter = 0.5f;

    /// <summary>
    /// The seconds for which a new panel takes no tap beside it. Who taps twice on the button that opens it means the button: the panel has
    /// to be seen first.
    /// </summary>
    const float Calm = 1.2f;

    readonly double openedAt = Time.RealNow;
    bool disposed;
    Routine? closing;

    /// <summary>The newest open panel.</summary>
    public static WarningPanel? Instance { get; private set; }

    public required Node panel { get; init; }
    public required Node backdrop { get; init; }
    public Label? tigle_text { get; init; }
    public Label? warning_text { get; init; }
    public Toggle? toggle { get; init; }
    public Label? toggle_text { get; init; }
    public Image? image { get; init; }
    public Image? process_indicator { get; init; }
    public Button? accept_button { get; init; }
    public Button? cancel_button { get; init; }

    PanelMotion Motion => field ??= new(Node, panel);

    /// <summary>Opens a panel. An ordered one hides the panels below it. One above the fade is also seen while scenes change.</summary>
    public static WarningPanel Show(bool layer_above_fade, bool isOrderedView = true)
    {
        var made = Templates.Make("WarningPanel") ?? MakeEmpty();
        ServiceContainer.InstantiateUI(made, add_beginning: !layer_above_fade);
        Instance = made.Require<WarningPanel>();
        if (!layer_above_fade && isOrderedView) Instance.AddView();
        return Instance;
    }

    static Node MakeEmpty()
    {
        Log.Warning("The game has no template \"WarningPanel\": a message stays unseen.");
        var node = new Node("WarningPanel");
        node.Add(new WarningPanel { panel = node.Add("Panel"), backdrop = node.Add("Backdrop") });
        return node;
    }

    public static WarningPanel Show(string message, bool layer_above_fade, bool isOrderedView = true) =>
        Show(layer_above_fade, isOrderedView).SetMessage(message);

    public static void Hide() => Instance?.HideMessage();

    public static bool IsShown() => Instance != null;

    protected override void OnCreate()
    {
        (backdrop.Get<PointerClickHandler>() ?? backdrop.Add<PointerClickHandler>()).OnClick(_ =>
        {
            if (Time.RealNow - openedAt > Calm) clickOnFade?.Invoke();
        });
        foreach (var part in new Component?[] { tigle_text, warning_text, toggle, image, process_indicator, accept_button, cancel_button })
            if (part != null) part.Node.Active = false;
    }

    protected override void OnEnable()
    {
        Motion.Set(false);
        Motion.Move(true, ShowSeconds);
        Pointer.SeesAnew();
    }

    protected override void OnDestroy()
    {
        closing.Kill();
        if (Instance == this) Instance = null;
    }
}
