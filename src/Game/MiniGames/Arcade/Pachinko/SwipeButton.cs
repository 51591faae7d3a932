namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>
/// The lever. Turned round by its knob, it shoots one ball after the other; the more it is turned, the farther they fly. The arrow keys
/// turn it and the space bar holds it, too.
/// </summary>
sealed class SwipeButton : Component, IPointerDown, IPointerUp, IDragStart, IDrag
{
    const float ZMin = -60, ZMax = 60, IntervalTime = 0.6f, MostForce = 1000;

    /// <summary>
    /// How quickly the lever follows the finger, the seconds in which it falls back, and the share that the gauge shows at rest.
    /// </summary>
    const float TurnTime = 0.04f, ReturnTime = 1, RestFill = 0.1f;

    /// <summary>The speed of the arrow keys in degrees a second, and the angle at which the space bar holds the lever.</summary>
    const float KeySpeed = 70, KeyAngle = 42;

    public static readonly Vector2 Place = new(5.17f, -3.2f);

    readonly Queue<Ball> balls = [];
    Image powerSlider = null!;
    PachinkoBoard board = null!;
    PachinkoAudioController sounds = null!;
    PachinkoTutorial tutorial = null!;
    Tween? emptying;
    Vector2 startPoint;
    float time, angle, keyAngle;
    bool isByKey;

    /// <summary>The last ball was shot, and all balls have come down.</summary>
    public event Action? OnFinish;

    public event Action? OnShot;

    /// <summary>Whether the lever is held.</summary>
    public bool CanPush { get; private set; }

    /// <summary>Whether the lever works.</summary>
    public bool ActivateButton { get; private set; } = true;

    /// <summary>The number of balls that are left to shoot.</summary>
    public int Count => balls.Count;

    public float Power => powerSlider.Fill;

    /// <summary>The way of the hand that shows how to turn the lever: round to the right.</summary>
    public Vector2[] HintPath => [.. Enumerable.Range(0, 5).Select(i => Place + Vector2.UnitY.Turned(-12 * i) * 1.22f)];

    public static SwipeButton AddTo(Node root, PachinkoBoard board, PachinkoAudioController sounds, PachinkoTutorial tutorial)
    {
        PachinkoScene.Art.Put(root, "plate", Place, 10);
        var gauge = PachinkoScene.Art.Put(root, "gauge", Place + new Vector2(0, 4), 10).Node;
        var canvas = gauge.AddWorldCanvas("Power", PachinkoScene.Art.Point("gauge", "fill"), new(52, 280), order: 11).Node;
        var power = canvas.AddImage(PachinkoScene.Art["gauge-fill"]);
        (power.Mode, power.FillFrom, power.Fill, power.TakesTouches) = (ImageMode.Filled, FillFrom.Bottom, RestFill, false);
        var lever = PachinkoScene.Art.Put(root, "lever", Place, 14).Node;
        lever.Name = "Lever";
        lever.Add(new CircleCollider(1.1f) { Offset = new(0, 0.9f), IsTrigger = true });
        return lever.Add(new SwipeButton { board = board, powerSlider = power, sounds = sounds, tutorial = tutorial });
    }

    public void Load(IEnumerable<Ball> all)
    {
        foreach (var ball in all) balls.Enqueue(ball);
        time = IntervalTime;
    }

    public void Finish()
    {
        Pause();
        OnFinish?.Invoke();
    }

    public void Pause()
    {
        ActivateButton = false;
        LetGo();
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        startPoint = PlaceOf(e) - Node.WorldPosition;
        Node.PunchScale(0.06f, 0.2f, 2);
    }

    void IDragStart.OnDragStart(PointerEvent e) { }

    void IDrag.OnDrag(PointerEvent e)
    {
        var now = PlaceOf(e) - Node.WorldPosition;
        var turned = MathF.Atan2(startPoint.X * now.Y - startPoint.Y * now.X, Vector2.Dot(startPoint, now));
        if (ActivateButton) Turn(float.RadiansToDegrees(turned));
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => LetGo();

    static Vector2 PlaceOf(PointerEvent e) => Camera.Main!.ToWorld(e.Position);

    void Turn(float degrees)
    {
        angle = Math.Clamp(degrees, ZMin, ZMax);
        emptying?.Kill();
        powerSlider.Fill = MathF.Abs(angle) / 100;
        sounds.GateSound();
        CanPush = true;
        tutorial.NextStep();
        DefaultHintService.Of(Node).CancelHint();
    }

    void LetGo()
    {
        if (!CanPush) return;
        CanPush = isByKey = false;
        Node.TurnTo(0, ReturnTime);
        emptying = powerSlider.FillTo(RestFill, ReturnTime);
        if (ActivateButton && Count > 0) DefaultHintService.Of(Node).StartPathHint(HintPath, 1.2f);
    }

    protected override void OnUpdate()
    {
        if (!ActivateButton) return;
        ReadKeys();
        if (!CanPush) return;
        Node.KillTweens();
        Node.Rotation += (angle - Node.Rotation) * (1 - MathF.Exp(-Time.Delta / TurnTime));
        if ((time -= Time.Delta) < 0)
        {
            time = IntervalTime;
            if (Count > 0 && Power > 0) Run(SetBall);
        }
    }

    void ReadKeys()
    {
        var way = Keys.Tilt.X + Keys.Tilt.Y;
        var isHeld = way != 0 || Keys.IsDown(Key.Space);
        if (PauseManager.IsPaused() || Pointer.IsDown || (!isHeld && !isByKey)) return;
        if (!isHeld)
        {
            LetGo();
            return;
        }
        if (!isByKey) (isByKey, keyAngle) = (true, way == 0 ? KeyAngle : 0);
        keyAngle = Math.Clamp(keyAngle + way * KeySpeed * Time.Delta, 0, ZMax);
        Turn(-keyAngle);
    }

    /// <summary>Shoots a ball with the power that the gauge shows at this moment.</summary>
    async Task SetBall()
    {
        await Delay.Seconds(IntervalTime);
        if (!ActivateButton || !balls.TryDequeue(out var ball)) return;
        board.Shoot(ball, Power * MostForce * Chance.Range(0.96f, 1.04f)); // no two balls fly alike
        sounds.Shooting();
        OnShot?.Invoke();
    }
}
