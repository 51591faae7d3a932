using Game.Reception.Activities.Items;
using Game.Reception.Customization;
using Game.Reception.Halls;

namespace Game.Reception.Activities.Fixtures;

/// <summary>A fixed thing that is on or off. A tap switches it, and it always answers with a little bounce.</summary>
public sealed class Fixture : StationaryActivity, IQuickTaps
{
    readonly List<Tween> moving = [];
    HeardNear? loop;
    PlayingSound? playing;
    Routine? turning, ending;

    public event Action<bool>? Switched;

    /// <summary>The thing's pictures while it is on, and while it is off; null for no change.</summary>
    public string? On { get; init; }
    public string? Off { get; init; }

    /// <summary>The nodes that are shown only while the thing is on, or only while it is off. They change one after the other.</summary>
    public Node[] Shown { get; init; } = [];
    public Node[] Hidden { get; init; } = [];
    public float Interval { get; init; }

    public Particles[] Effects { get; init; } = [];
    public Func<Tween>[] Motions { get; init; } = [];

    /// <summary>The sound when the thing goes on; a loop ends when it goes off, and is the louder the nearer the thing is.</summary>
    public string Sound { get; init; } = "";
    public bool IsSoundLoop { get; init; }

    /// <summary>The seconds after which the thing goes off by itself; null if it stays on.</summary>
    public float? Seconds { get; init; }

    /// <summary>The things behind a door, which can be taken only while the door is open.</summary>
    public ItemActivity[] Contents { get; init; } = [];

    public bool StartsOn { get; init; }

    /// <summary>Whether each of quick taps counts, for a thing that only bounces and sounds. Others would go on and off again.</summary>
    public bool CountsEachTap { get; set; }

    bool IQuickTaps.TakesQuickTaps(Vector2 screen) => CountsEachTap;

    protected override void OnStart()
    {
        isActive = StartsOn;
        if (IsSoundLoop) loop = Node.Add(new HeardNear(Sound, 1) { Enabled = false });
        Show(StartsOn, 0);
    }

    public override void Action(ActivityTaker? taker) => Turn(true);

    public override void BreakAction(ActivityTaker? taker) => Turn(false);

    void Turn(bool on)
    {
        Node.PunchScale(new Vector2(0.06f), 0.35f);
        playing?.Stop(0.15f);
        playing = IsSoundLoop ? null : AudioController.PlaySound(Sound == "" ? "tap" : Sound);
        _ = loop?.Enabled = on;
        ending?.Stop();
        ending = on && Seconds is { } seconds ? Run(TurnOff(seconds)) : null;
        Show(on, Interval);
        Switched?.Invoke(on);
    }

    IEnumerator TurnOff(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ending = null;
        if (isActive) Toggle();
    }

    void Show(bool on, float interval)
    {
        if ((on ? On : Off) is { } picture)
            (MainSprite!.Picture, MainSprite.Pivot) = (CustomizedItem.Load(Node, picture), ArtPoints.Anchor(picture));
        foreach (var thing in Contents) thing.IsTakable = on;
        foreach (var effect in Effects)
            if (on) effect.Play();
            else effect.Stop();
        foreach (var motion in moving) motion.Kill();
        moving.Clear();
        if (on) moving.AddRange(Motions.Select(start => start()));
        turning?.Stop();
        turning = Run(ShowParts(on, interval));
    }

    IEnumerator ShowParts(bool on, float interval)
    {
        foreach (var node in Hidden) node.Active = !on;
        foreach (var node in Shown)
        {
            node.Active = on;
            if (interval > 0) yield return Wait.Seconds(interval);
        }
    }
}
