/*
 * Builds the panel in code and plays the celebration on it as a coroutine. Load makes it and hangs
 * it into the scene; the caller then gives the way out with SetOnOKButtonClick and starts the show
 * with SetState. Celebrate brings in the panel, the stars and the flying reward one after another
 * and shows the OK button last, so nobody can leave by it earlier. Closing is left wholly to the
 * given action, since the panel does not remove itself.
 */
namespace Game.Kit.Winning;

/// <summary>A moment of joy, and the way back. What happens on it follows real time, so that it also ends a game that was slow or stood still.</summary>
public sealed class WinPanel : Component
{
    const int CanvasOrder = 900;

    static readonly Color dusk = Color.Hex("#321458");

    WinPanelSkin skin = null!;
    Image curtain = null!, rays = null!;
    Node panel = null!;
    Button ok = null!;
    Label diamonds = null!;
    Action? leave;

    /// <summary>Hangs a new panel into the present scene.</summary>
    public static WinPanel Load(WinPanelType type)
    {
        var canvas = new Node("WinPanel");
        canvas.Add(new Canvas { SortingOrder = CanvasOrder });
        var made = canvas.Add(new WinPanel { skin = WinPanelSkin.Of(type) });
        // Build reads the skin, so it has to run after the initializer has set it.
        made.Build();
        World.Scene!.Root.Add(canvas);
        return made;
    }

    /// <summary>It counts once, however often the button is pressed.</summary>
    public WinPanel SetOnOKButtonClick(Action action)
    {
        leave = action;
        return this;
    }

    /// <summary>
    /// T is made by reflection, so it needs a public constructor without parameters. The reward is
    /// only shown here, not credited to the player.
    /// </summary>
    public void SetState<T>(int reward) where T : WellDoneYouWinBaseState => Run(Celebrate(Activator.CreateInstance<T>(), reward));

    void Build()
    {
        curtain = Node.AddCurtain(dusk);
        rays = Node.AddImage("ui/win/rays", new(0, 20), new(2700));
        (rays.Tint, rays.TakesTouches) = (Color.Hex(skin.Rays), false);
        panel = Node.AddFrame("Panel", new(0, 10), new(840, 600)).Node;
        panel.AddImage("ui/win/panel", name: "Paper");
        panel.AddImage("ui/win/banner", new(0, 226));
        panel.AddImage(skin.Emblem, new(-200, -10), new(200), name: "Emblem");
        var plate = panel.AddImage("ui/win/reward", new(110, -10), new(360, 152)).Node;
        plate.AddImage("ui/counters/" + skin.Reward, new(-92, 0), new(108), name: "Reward");
        diamonds = plate.AddLabel("", new(62, 4), 76, box: new(170, 100), name: "Count");
        ok = panel.AddButton("ui/buttons/pill-positive", "ui/symbols/ok", position: new(0, -238), name: "OK", clicked: Leave);
    }

    void Leave()
    {
        // The action is taken out before it runs, so a second press, even while it is running,
        // finds null and does nothing.
        var once = leave;
        leave = null;
        once?.Invoke();
    }

    IEnumerator Celebrate(WellDoneYouWinBaseState state, int reward)
    {
        ok.Node.Active = false;
        diamonds.Text = "0";
        AudioController.PlaySound("success");
        Appear();
        // Slightly shorter than the panel's pop of 0.32 s, so the first star starts just before
        // the panel has settled.
        yield return Wait.RealSeconds(0.3f);
        yield return ShowStar("ui/win/star", new(-228, 250), 200, 12);
        yield return ShowStar(state.Middle, new(0, 292), 250, 0);
        yield return ShowStar("ui/win/star", new(228, 250), 200, -12);
        WinPanelEffects.Confetti(panel);
        yield return WinPanelEffects.FlyReward(panel, diamonds, skin.Reward, reward);
        state.Praise();
        ok.Node.Active = true;
        Pop(ok.Node, 0.25f, 1.1f).OnDone(() => ok.Node.Add<Dragging.Breathing>());
    }

    void Appear()
    {
        curtain.Tint = dusk.WithAlpha(0);
        curtain.FadeTo(0.6f, 0.15f).InRealTime();
        rays.Tint = rays.Tint.WithAlpha(0);
        rays.FadeTo(0.65f, 0.5f).InRealTime();
        rays.Node.TurnBy(-360, 30).With(Ease.Linear).Loop().InRealTime();
        Pop(panel, 0.32f, 1.05f, from: 0.7f);
    }

    /// <summary>Stars come 180 ms apart, each with a turn.</summary>
    object ShowStar(string picture, Vector2 at, float size, float tilt)
    {
        var star = panel.AddImage(picture, at, new(size), name: "Star").Node;
        // Begins 30 degrees past its final tilt: the left star turns from 42 to 12.
        star.TurnTo(tilt, 0.3f).From(tilt + 30).InRealTime();
        Pop(star, 0.3f, 1.25f);
        AudioController.PlaySound("star");
        // Celebrate yields on this. It is shorter than the 0.3 s pop, so one star is still
        // settling when the next appears.
        return Wait.RealSeconds(0.18f);
    }

    /// <summary>Grows a little too far and settles.</summary>
    static Tween Pop(Node node, float seconds, float peak, float from = 0) =>
        new Sequence()
            .Append(node.ScaleTo(peak, seconds * 0.65f).From(new(from)))
            .Append(node.ScaleTo(1, seconds * 0.35f).With(Ease.InOutSine))
            .InRealTime();
}
