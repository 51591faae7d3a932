using Game.Reception.Dolls;
using Game.Reception.Halls;

namespace Game.Reception.Activities.Places;

/// <summary>A place that shows, sounds and moves while a doll is on it.</summary>
public class Place : ActivityTaker
{
    const float SamePlace = 0.1f;

    PlayingSound? playing;
    Routine? arriving;
    bool isUsed;
    readonly List<Tween> moving = [];

    /// <summary>The game that is played here, if the room has several.</summary>
    public CabinetType Game { get; init; } = CabinetType.NONE;

    /// <summary>The sign that calls for a doll while the place is free.</summary>
    public Node? Hint { get; init; }

    /// <summary>The nodes that are shown only while the place is used, such as foam, or only while it isn't.</summary>
    public Node[] Shown { get; init; } = [];
    public Node[] Hidden { get; init; } = [];

    public Particles[] Effects { get; init; } = [];
    public Func<Tween>[] Motions { get; init; } = [];

    /// <summary>The sound that is repeated while the place is used, the louder the nearer it is.</summary>
    public string Sound { get; init; } = "";
    public float SoundVolume { get; init; } = 1;

    /// <summary>Whether shadow and ring would lie on what is before the doll: the rim of a tray, or the glass of a pool.</summary>
    public bool HidesShadow { get; init; }

    /// <summary>The part that gives when somebody sits down.</summary>
    public Node? Cushion { get; init; }

    protected override void OnStart() => Use(false);

    public override void Action(Activity target)
    {
        if (target.ActivityType != ActivityType.PERSONAGE) return;
        _ = Hint?.Active = false;
        arriving = Run(Welcome(target.Node));
    }

    /// <summary>Switches the place on when the guest has arrived, as some have yet to walk here.</summary>
    IEnumerator Welcome(Node guest)
    {
        while (InActivityPosition is { } seat && Vector2.Distance(guest.WorldPosition, seat.WorldPosition) > SamePlace) yield return null;
        Use(true);
        if (HidesShadow && guest.Get<PersonageController>() is { } doll)
        {
            doll.Shadow.Show(false);
            doll.ShowShine(false);
        }
        Cushion?.PunchScale(new Vector2(0.05f, -0.07f), 0.5f);
    }

    protected override void Left(Activity target)
    {
        if (target.ActivityType != ActivityType.PERSONAGE) return;
        arriving?.Stop();
        Use(false);
    }

    /// <summary>Switches the place on or off by hand, whoever is here.</summary>
    public void Toggle() => Use(!isUsed);

    protected void Use(bool on)
    {
        isUsed = on;
        _ = Hint?.Active = !on;
        foreach (var node in Shown) node.Active = on;
        foreach (var node in Hidden) node.Active = !on;
        foreach (var effect in Effects)
            if (on) effect.Play();
            else effect.Stop();
        foreach (var motion in moving) motion.Kill();
        moving.Clear();
        if (on) moving.AddRange(Motions.Select(start => start()));
        playing?.Stop(0.2f);
        playing = on && Sound != "" ? AudioController.PlaySound(Sound, volume_override: Volume, loop: true) : null;
    }

    float Volume => SoundVolume * HeardNear.ShareOf(Node);

    protected override void OnUpdate()
    {
        if (playing?.IsPlaying == true) playing.Volume(Volume);
    }
}
