namespace Game.DevTools.Hidden;

/// <summary>
/// An invisible corner. Six taps within eight seconds lead to the hidden menu; in a player's game, a code is asked for there.
/// </summary>
public sealed class HiddenInformation : Component, IPointerClick, IQuickTaps
{
    const int TapsNeeded = 6;
    const float Seconds = 8;

    static SafeEvent<Action<Node>>? createGUI;

    int clicksInRow;
    double firstClick;

    /// <summary>Adds a line to the menu's controls while the game runs.</summary>
    public static event Action<Node> onCreateGUI { add => createGUI += value; remove => createGUI -= value; }

    /// <summary>Calls every listener of <see cref="onCreateGUI"/> and returns how many there are.</summary>
    internal static int CreateGUI(Node rows)
    {
        createGUI.Invoke(rows);
        return createGUI?.Count ?? 0;
    }

    protected override void OnCreate() => Node.Add(new Image { Tint = Color.Clear });

    public void OnPointerClick(PointerEvent e)
    {
        if (Time.RealNow - firstClick > Seconds) clicksInRow = 0;
        if (clicksInRow++ == 0) firstClick = Time.RealNow;
        if (clicksInRow < TapsNeeded) return;
        clicksInRow = 0;
        if (Desktop.IsDevelopmentBuild || OvraSettings.settings.hidden_menu_code != "") HiddenMenuScene.Open();
    }
}
