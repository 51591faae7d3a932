using Common.Kit.Lessons;

namespace Game.Reception.Hub.Cabinets;

/// <summary>
/// The way into a cabinet: a big breathing button in a ring that fills up while the master talks. When the ring is full, the cabinet opens
/// by itself. It stays beside the doll, wherever the view goes.
/// </summary>
public sealed class CabinetPlayButton : Component
{
    const float AppearSeconds = 0.2f, RingRadius = 1.5f;

    Tween? filling;

    /// <summary>Raised when the button was pressed, or the ring is full.</summary>
    public event Action<CabinetType, DollsSkinController>? Pressed;

    public required Image FilledImage { get; init; }
    public required Button Button { get; init; }

    /// <summary>The particles that run along the end of the ring.</summary>
    public required Particles Particle { get; init; }

    public CabinetType nextCabinetType { get; private set; }
    public DollsSkinController? targetDoll { get; private set; }
    public float delay { get; private set; }

    /// <summary>The place in the world where the button stands, as far as the screen shows it.</summary>
    public Node? Place { get; set; }

    public static bool IsEnable_AB_QuickEntryGames() => FBRemoteConfig.IsOn(ConfigKey.AB_QuickEntryGames);

    protected override void OnCreate()
    {
        Button.Clicked += OnButtonPlayClick;
        Button.Node.Add<Breathing>();
        Node.Active = false;
    }

    public void Init(CabinetType cabinet, DollsSkinController doll, float delay) =>
        (nextCabinetType, targetDoll, this.delay) = (cabinet, doll, delay);

    public void Show()
    {
        Node.Active = true;
        TutorialAction.NextState(TutorialSteps.SwipeAvatarToPositionInFirstZone);
        Follow();
        if (IsEnable_AB_QuickEntryGames())
        {
            OnButtonPlayClick();
            return;
        }
        AudioController.PlaySound("magic");
        FilledImage.Fill = 0;
        Node.Scale = new(0.01f);
        Node.ScaleTo(1, AppearSeconds).With(Ease.OutBack).OnDone(Play);
    }

    void Play()
    {
        Particle.Play();
        filling = Tween.Value(0f, 1f, delay, Fill).With(Ease.Linear).BoundTo(Node).OnDone(OnButtonPlayClick);
    }

    void Fill(float share)
    {
        FilledImage.Fill = share;
        var angle = share * MathF.Tau;
        Particle.Node.Position = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * RingRadius;
    }

    public void OnButtonPlayClick()
    {
        if (!Node.Active) return;
        Stop();
        if (MainGameController.Instance is { } game) game.setDollDataLocked = false;
        Pressed?.Invoke(nextCabinetType, targetDoll!);
    }

    public void Stop()
    {
        filling?.Kill();
        Particle.Stop();
    }

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (Place is not { IsAlive: true } place || Camera.Main is not { } camera) return;
        var rim = new Vector2(Node.Frame.Size.Y / 2 * Screen.Height / 1080);
        Node.WorldPosition = Interface.PlaceFor(Node,
            Vector2.Clamp(camera.ToScreen(place.WorldPosition), rim, new Vector2(Screen.Width, Screen.Height) - rim));
    }
}
