/*
 * Draws the balloon of one day and changes its look between locked, claimable and opened. AddTo
 * builds the parts once, and SetDay fills them for a day. SetClaimable comes after SetDay, because
 * it compares Day with the last claimed day. A tap only raises OnClicked with the day; the claim
 * itself is left to the listener.
 */
namespace Game.MiniGames.Rewards.Daily;

/// <summary>The balloon of one day, with its gifts, and the day's name on its ribbon.</summary>
sealed class RewardPanel : Component
{
    const int Balloons = 4;
    const float BalloonScale = 1.12f;

    static readonly Color notActiveColor = Color.Hex("#E8E4FB");

    AlphaGroup look = null!;
    Image balloon = null!, medal = null!, ribbon = null!;
    Label dayText = null!, rewardText = null!, timerText = null!;
    Node gifts = null!, locked = null!, done = null!, timer = null!;
    Particles particles = null!;
    /// <summary>
    /// The value last given to SetClaimable. SetDay makes it null, so that the next call sets the
    /// whole look whatever its value is.
    /// </summary>
    bool? isClaimable;
    Tween? floating;

    public event Action<int>? OnClicked;

    public int Day { get; private set; }

    public float Alpha { set => look.Alpha = value; }

    public static RewardPanel AddTo(Node content, int number, Vector2 place)
    {
        var node = content.AddFrame($"Day{number}", place, at: At.Left).Node;
        // The four pictures take turns: number 3 gives balloon-4, and number 4 gives balloon-1.
        var balloon = node.AddImage($"roof/balloon-{number % Balloons + 1}", new(0, -40 * BalloonScale),
            new Vector2(260, 380) * BalloonScale, name: "Balloon");
        var button = balloon.Node.Add(new Button());
        var face = balloon.Node.AddFrame("Gift", new(0, 62)).Node;
        Image Add(Node to, string picture, Vector2 at, Vector2 size, string? name = null)
        {
            var image = to.AddImage(picture, at, size, name: name);
            // The parts on the balloon must not catch the taps that are meant for its button.
            image.TakesTouches = false;
            return image;
        }
        var glitter = Effects.Sparkles with { Area = new(2.6f), Source = ParticleSource.Rim, StartsFull = false };
        var sparkles = face.AddStage("Sparkles").Add(new Particles(glitter) { StartsByItself = false });
        var medal = Add(face, DailyRewardScene.Art["medal-wait"], default, new(206));
        var gifts = face.AddFrame("Gifts", new(0, 16)).Node;
        var ribbon = Add(balloon.Node, DailyRewardScene.Art["ribbon"], new(0, -226), new(240, 86));
        var timer = Add(balloon.Node, "ui/counters/pill", new(0, -112), new(206, 74), "Timer");
        var panel = node.Add(new RewardPanel
        {
            look = node.Add<AlphaGroup>(), balloon = balloon, medal = medal, gifts = gifts, ribbon = ribbon, timer = timer.Node,
            particles = sparkles,
            rewardText = face.AddLabel("", new(0, -44), 36, box: new(110, 42), name: "Reward"),
            dayText = ribbon.Node.AddLabel("", new(0, 4), 34, Color.White, new(160, 46), name: "Name"),
            timerText = timer.Node.AddLabel("", new(0, 5), 36, box: new(170, 50)),
            locked = Add(face, "signs/padlock", new(66, 62), new(50, 60))
                .Node, done = Add(face, "ui/progress/badge-done", new(66, 62), new(70)).Node,
        });
        // Day is read at the moment of the tap, so the handler stays right after SetDay gives the
        // panel another day.
        button.Clicked += () => panel.OnClicked?.Invoke(panel.Day);
        return panel;
    }

    public void SetDay(int day)
    {
        Day = day;
        isClaimable = null;
        // Only the name starts again at 1 after the last day of the calendar; Day keeps the full
        // count, which SetClaimable needs.
        dayText.Text = string.Format(LocalizationManager.GetString("day_number", "DAY {0}"), (day - 1) % RewardPanelsController.Days + 1);
        var rewards = RewardData.GetRewardsForDay(day);
        // ToList takes a copy first, because destroying a gift changes the children that the loop
        // would be walking through.
        foreach (var gift in gifts.Children.ToList()) gift.Destroy();
        for (var i = 0; i < rewards.Length; i++)
        {
            // The row is centred on the balloon: one gift lies at 0, two at -29 and 29, three at
            // -58, 0 and 58.
            var image = gifts.AddImage(rewards[i].Picture, new((i - (rewards.Length - 1) / 2f) * 58, 0), new(rewards.Length > 1 ? 74 : 96));
            (image.KeepsShape, image.TakesTouches) = (true, false);
        }
        rewardText.Text = string.Join(" + ",
            rewards.Select(reward => reward.Ball == Rarity.None ? $"{reward.Number}" : $"x{reward.Number}"));
        timer.Active = false;
    }

    public void SetClaimable(bool value)
    {
        // This comes before the early return, since the last claimed day can change while the
        // value stays the same. The padlock shows only on a day that is neither claimable nor
        // opened.
        var wasOpened = Day <= ClaimDataProvider.SubscribeClaimDataProvider.LastClaimedDay;
        (locked.Active, done.Active) = (!value && !wasOpened, wasOpened);
        // A repeated call with the same value must not start the sparkles and the floating anew.
        if (isClaimable == value) return;
        isClaimable = value;
        medal.Picture = Picture.Load(DailyRewardScene.Art[value ? "medal-ready" : "medal-wait"]);
        balloon.Tint = medal.Tint = ribbon.Tint = value ? Color.White : notActiveColor;
        if (value) particles.Play();
        else particles.Stop();
        // After SetDay, a second call with true would otherwise leave two loops moving the same
        // balloon.
        floating?.Kill();
        // One full turn of the sine takes 2.2 seconds. It is 0 at both ends, so the loop closes
        // without a jump, and reaches 14 and -14 at a quarter and three quarters.
        floating = value ? balloon.Node.SwayAlong(2.2f, share => new(new(0, 14 * MathF.Sin(share * MathF.Tau)), 0, default)).Loop() : null;
    }

    /// <summary>Shows the time that is left; an empty text hides it.</summary>
    public void UpdateTime(string time)
    {
        timer.Active = time != "";
        timerText.Text = time;
    }

    public void PlayClaimAnimation()
    {
        AudioController.PlaySound("sfx_open_the_ball");
        balloon.Node.PunchScale(0.12f, 0.6f, 4);
        medal.Node.AddStage("Stars").Add(new Particles(Effects.Stars));
    }
}
