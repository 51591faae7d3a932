namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// Large scissors. The child drags them from their tray to the line, or touches the cloth, and they come. From then on they follow the
/// finger along the line, wherever on the screen it is, until the piece is cut out.
/// </summary>
sealed class ScissorsController : Component, IPointerDown
{
    const float ReturnSeconds = 0.2f, Size = 0.8f;

    /// <summary>How quickly the scissors glide after their goal: quickly enough to stay on the line.</summary>
    const float GlideSeconds = 0.09f;

    /// <summary>How far the scissors may lag behind before the line waits for them, so that they don't cut corners.</summary>
    const float FarthestBehind = 0.8f;

    /// <summary>The distance from their goal at which lifted scissors cut again.</summary>
    const float Nearly = 0.15f;

    const string CutSound = "sfx_scissors_cut";

    static readonly ParticleEffect fluff = Effects.Crumbs with { Rate = 16, Loops = true, Burst = 0 };

    /// <summary>The seconds without a movement after which sparks run along the rest of the line, and those between two sparks.</summary>
    const float Hesitates = 1, BetweenSparks = 0.1f;

    static readonly ParticleEffect spark = Effects.Stars with
    {
        Burst = 2,
        Area = new(0.1f),
        Speed = (0.2f, 0.7f),
        Size = (0.4f, 0.7f),
    };

    CutPartController? part;
    Sprite cloth = null!;
    ScissorsAnimation scissorsAnim = null!;
    Vector2 startPosition, grip, target;
    float startRotation;
    bool dragStarted, cutStarted, isLifted;
    float still;
    int shown;

    public required LessonHints Lesson { get; init; }

    /// <summary>Whether the scissors lie on their tray and can be taken.</summary>
    public bool IsReady => part != null && !PartReached && !dragStarted;

    /// <summary>Whether the scissors are on the line and cut.</summary>
    public bool PartReached { get; private set; }

    /// <summary>Puts the scissors on their tray, pointing upwards.</summary>
    public static ScissorsController AddTo(Node tray, LessonHints lesson)
    {
        var node = tray.Add("Scissors", new(-0.1f, 0.9f));
        (node.Scale, node.Rotation) = (new(Size), 98);
        node.Add(new SortingGroup { SortingOrder = Atelier.Tool });
        node.Add(new BoxCollider(5.6f, 3) { Offset = new(-0.9f, 0) });
        return node.Add(new ScissorsController { Lesson = lesson });
    }

    protected override void OnCreate()
    {
        (startPosition, startRotation) = (Node.Position, Node.Rotation);
        scissorsAnim = Node.Add(new ScissorsAnimation(Node.Add("Fluff").Add(new Particles(fluff, -1) { StartsByItself = false })));
    }

    /// <summary>Lets the scissors be taken for the next piece.</summary>
    /// <param name="cloth">The whole cloth: wherever scissors or finger touch it, the cut begins.</param>
    public void EnableFor(CutPartController next, Sprite cloth)
    {
        (part, this.cloth, PartReached) = (next, cloth, false);
        next.Path.pointChanged += Follow;
        next.Path.endChanged += Lift;
        next.Path.finished += Finish;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (part == null || PartReached || Pointer.HasSecond) return;
        dragStarted = Pointer.IsHolding = true;
        Node.KillTweens();
        grip = Node.WorldPosition - e.PlaceFor(Node);
        AudioController.PlaySound("sfx_start_drag_doll");
    }

    protected override void OnUpdate()
    {
        if (part == null || Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        var isFree = Pointer.IsDown && !Pointer.HasSecond;
        if (PartReached) Cut(finger, isFree && !Pointer.IsOnInterface);
        else if (dragStarted && !Pointer.IsDown) PutBack();
        else if (dragStarted && isFree) Carry(finger + grip);
        else if (isFree && Pointer.WentDown && !Pointer.IsOnInterface && IsOverCloth(finger))
        {
            part.Path.BeginNear(finger);
            Reach();
        }
    }

    void Carry(Vector2 place)
    {
        Node.WorldPosition = place;
        if (IsOverCloth(place)) Reach();
    }

    /// <summary>Whether a place is over the cloth, or passes it above, below or at its far side.</summary>
    bool IsOverCloth(Vector2 place) => place.X < cloth.WorldBounds.Max.X;

    void Reach()
    {
        Node.KillTweens();
        (dragStarted, PartReached, isLifted) = (false, true, true);
        target = part!.Path.StartPoint;
    }

    /// <summary>Lets the scissors glide after the finger, and opens the cloth where they are.</summary>
    void Cut(Vector2 finger, bool isCutting)
    {
        var before = Node.WorldPosition;
        Node.WorldPosition = Vector2.Lerp(target, before, MathF.Exp(-Time.Delta / GlideSeconds));
        isLifted &= Vector2.Distance(Node.WorldPosition, target) > Nearly;
        if (!isLifted) part!.CutAt(Node.WorldPosition);
        if (!isCutting)
        {
            Pause();
            ShowRest();
            return;
        }
        (still, shown) = (0, 0);
        if (!isLifted && Vector2.Distance(Node.WorldPosition, target) < FarthestBehind) part!.Path.Drag(finger);
    }

    void ShowRest()
    {
        if ((still += Time.Delta) < Hesitates) return;
        still -= BetweenSparks;
        var rest = part!.Path.WayAhead(int.MaxValue);
        Particles.Show(spark, rest[shown++ % rest.Count], order: Atelier.Tool + 1);
    }

    void Follow(Vector2 point)
    {
        var way = point - Node.WorldPosition;
        target = point;
        if (way.Length() < 0.02f) return;
        var angle = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        Node.WorldRotation += MathF.IEEERemainder(angle - Node.WorldRotation, 360) * (1 - MathF.Exp(-Time.Delta / GlideSeconds));
        if (cutStarted || isLifted) return;
        cutStarted = true;
        DefaultHintService.SeeWork();
        Lesson.OnlyRemind();
        AudioController.PlayUnlessPlaying(CutSound, loop: true);
        scissorsAnim.Cut(true);
    }

    /// <summary>Lets the scissors go over to the other end of the line without cutting across the cloth.</summary>
    void Lift()
    {
        Pause();
        isLifted = true;
    }

    void Pause()
    {
        if (!cutStarted) return;
        cutStarted = false;
        AudioController.StopSound(CutSound, StreamGroup.FX);
        scissorsAnim.Cut(false);
    }

    void Finish()
    {
        Pause();
        (part, PartReached) = (null, false);
        PutBack();
    }

    void PutBack()
    {
        dragStarted = false;
        Node.MoveLocalTo(startPosition, ReturnSeconds);
        Node.TurnTo(startRotation, ReturnSeconds);
    }

    protected override void OnDisable() => Pause();
}
