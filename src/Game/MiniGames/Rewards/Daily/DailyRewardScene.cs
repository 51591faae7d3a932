/*
 * Puts the scene together in one pass: sky, calendar and terrace, then the buttons, the free
 * present and the parts that give out gifts. Canvases with rising orders keep the cards over the
 * buttons, and those over the terrace. The counter is made before the present and DiamondsAccrual,
 * since both show their diamonds on it. SubscriptionDailyReward comes last because it is given the
 * calendar, the way, the present, the button and both accruals.
 */
namespace Game.MiniGames.Rewards.Daily;

/// <summary>The daily presents on the roof in the morning: a free one once a day, and a balloon with another gift for each day.</summary>
public sealed class DailyRewardScene : Scene
{
    internal static readonly StageArt Art = new("minigames/rewards/daily");

    const int FrontOrder = 2, ButtonsOrder = 5, CardsOrder = 8;

    /// <summary>The heights of the terrace and of the way, from the middle of the screen, in pixels of the layout.</summary>
    const float Terrace = -372, WayHeight = -290;

    /// <summary>The city's layers with their heights; they are repeated sideways.</summary>
    static readonly (string Picture, float Height)[] city = [("city-far-day", -170), ("city-middle-day", -235), ("city-near-day", -290)];

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#BCE6FB") });
        Root.Add(new RandomMusicPlayer("gallery"));
        var canvas = Root.AddCanvas("Sky").Node;
        AddSky(canvas);
        var calendar = RewardPanelsController.AddTo(canvas, WayHeight, out var way);
        var front = Root.AddCanvas("Front", FrontOrder).Node;
        AddTerrace(front);

        var buttons = Root.AddCanvas("Buttons", ButtonsOrder).Node;
        var counter = buttons.AddCounter();
        var wayOn = ButtonBack.AddTo(buttons).Node;
        var prices = new PriceListGetter();
        // The price list is made with new and not added to a node, so Awake is called by hand,
        // before the price is read.
        prices.Awake();
        var present = DefaultReward.AddTo(front, new(240, Terrace), counter, prices.GetDeilyRewardPrice());

        var balls = BallsAccrual.AddTo(Root.AddCanvas("Cards", CardsOrder).Node);
        Root.Add(new SubscriptionDailyReward
        {
            Panels = calendar, Way = way, Present = present, WayOn = wayOn,
            Accruals = [Root.Add(new DiamondsAccrual { Counter = counter }), balls],
        });
    }

    static void AddSky(Node canvas)
    {
        canvas.AddImage(Art["sky"]).GoOnAtBothSides();
        for (var i = 0; i < 3; i++)
        {
            var cloud = canvas.AddImage($"roof/cloud-{i + 1}", new(-700 + i * 620, 300 - i % 2 * 130), name: "Cloud");
            cloud.TakesTouches = false;
            // The moves last 30, 37 and 44 seconds, so the clouds don't drift in step.
            cloud.Node.MoveBy(new(120, 0), 30 + 7 * i).BackAndForth();
        }
        // In the inner loop i is -3, -1, 1 and 3, which puts each layer's picture at -2880, -960,
        // 960 and 2880.
        foreach (var (picture, height) in city)
            for (var i = -3; i <= 3; i += 2)
                canvas.AddImage("roof/" + picture, new(i * 960, height)).TakesTouches = false;
    }

    static void AddTerrace(Node canvas)
    {
        canvas.AddImage(Art["terrace"], new(0, Terrace - 220)).GoOnAtBothSides();
        foreach (var x in (float[])[-330, 420, 1010])
        {
            canvas.AddImage("roof/flower-box", new(x, Terrace - 116)).TakesTouches = false;
            var crown = canvas.AddImage("roof/flower-box-crown", new(x + 10, Terrace - 20));
            crown.TakesTouches = false;
            // The crown has to turn around its foot, so the pivot goes to the bottom and the
            // position is then set anew for that point.
            crown.Node.Frame.Pivot = At.Bottom;
            crown.Node.Frame.Position = new(x + 10, Terrace - 92);
            crown.Node.Rotation = -1.5f;
            // The place changes the length of a swing: 2.235 seconds at x = -330, 2.905 at 1010.
            // The crowns thus sway out of step.
            crown.Node.TurnTo(1.5f, 2.4f + x / 2000).BackAndForth();
        }
    }
}
