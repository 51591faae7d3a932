namespace Common.Kit.Fingers;

/// <summary>
/// The helping hand. Touches go through it. Mostly a <see cref="FingerTutorial"/> moves it; a game that leads it itself takes one by
/// <see cref="Take"/>, and gives it back by <see cref="Release"/>.
/// </summary>
public sealed class Finger : Component
{
    /// <summary>The scale of the hand's picture, which is drawn for whole screens.</summary>
    const float UsualScale = 0.65f;

    /// <summary>The way from the fingertip to the middle of the hand's picture.</summary>
    static readonly Vector2 middle = new(36, -98);

    static readonly Picture open = Picture.Load("ui/hand/hand"), pressed = Picture.Load("ui/hand/hand-pressed");
    static readonly ParticleEffect glitter = Effects.Sparkles with { Rate = 14, Loops = true, Size = (0.3f, 0.55f), Burst = 0 };

    Image picture = null!, other = null!;
    Particles sparks = null!;
    Action? mover;
    Tween? move;
    HandGesture? clip;
    FingerAnimations next;
    bool loops;
    float time;
    Vector2 screen;
    FingerPlace place;

    public bool IsAvaliable => mover == null;

    /// <summary>The place of the fingertip, in pixels of the screen.</summary>
    public Vector2 Tip => Interface.PlaceOnScreen(Node);

    public bool IsPressed => Node.IsLive && picture.Picture == pressed && picture.Tint.A > 0.5f;

    /// <summary>The sorting order of the hand's canvas. By default the hand is in front of everything.</summary>
    public int SortingOrder { get => Canvas.SortingOrder; set => Canvas.SortingOrder = value; }

    /// <summary>Whether particles show at the fingertip while it is pressed.</summary>
    public bool HasParticles { get; set; } = true;

    Canvas Canvas => Node.GetInParents<Canvas>()!;

    /// <summary>Lends a hand that nobody uses. It is still hidden.</summary>
    public static Finger Take(float scale = 1)
    {
        var finger = FingerManager.GetAvaliableFinger();
        finger.Occupy(finger.Lead, scale);
        finger.clip = null;
        return finger;
    }

    protected override void OnPlaced()
    {
        picture = Node.AddImage(open, middle, name: "Picture");
        other = Node.AddImage(open, middle, name: "Other");
        sparks = Node.AddStage("Sparks").Add(new Particles(glitter) { StartsByItself = false });
        picture.TakesTouches = other.TakesTouches = other.Node.Active = false;
    }

    internal void Occupy(Action mover, float scale)
    {
        this.mover = mover;
        (SortingOrder, HasParticles) = (FingerManager.InFrontOfAll, true);
        SetScale(scale);
        Hide();
        Node.Active = true;
    }

    public void SetScale(float scale) => Node.Scale = new(scale * UsualScale);

    /// <summary>Gives the hand back, so that others can use it.</summary>
    public void Release()
    {
        move?.Kill();
        mover = null;
        if (Node.IsAlive) Node.Active = false;
    }

    /// <summary>Hides the hand until its next animation or gesture.</summary>
    public void Hide()
    {
        picture.Tint = other.Tint = Color.White.WithAlpha(0);
        if (sparks.IsRunning) sparks.Stop();
    }

    /// <summary>Puts the fingertip at a place at once. If the place is a thing that moves, the hand follows it.</summary>
    public void PutAt(FingerPlace at)
    {
        move?.Kill();
        (move, place) = (null, at);
    }

    public Tween MoveTo(FingerPlace to, float seconds, Ease ease = Ease.InOutSine)
    {
        var from = move is { IsOver: false } ? screen : place.OnScreen;
        PutAt(to);
        return move = Tween.Value(0, 1, seconds, share => screen = Vector2.Lerp(from, to.OnScreen, share)).With(ease).BoundTo(Node);
    }

    /// <summary>Plays an animation once and then loops the second one. Without a second one, the first one loops.</summary>
    public void SetAnimation(FingerAnimations animation, FingerAnimations then = FingerAnimations.None, bool loop = false) =>
        (clip, next, loops, time) = (FingerClips.Of(animation), then, loop, 0);

    void Lead()
    {
        if (PauseManager.IsPaused() || clip == null) return;
        time += Time.Delta;
        if (time >= clip.Seconds && next != FingerAnimations.None) SetAnimation(next, loop: loops);
        else if (time >= clip.Seconds && loops) time %= clip.Seconds;
        Show(move is { IsOver: false } ? screen : place.OnScreen, clip.PoseAt(Math.Min(time, clip.Seconds - 0.001f)));
    }

    internal void Show(Vector2 screen, HandPose pose)
    {
        Node.WorldPosition = Interface.PlaceFor(Node, screen) + pose.Offset;
        Node.Rotation = pose.Turn;
        picture.Picture = pose.IsPressed ? pressed : open;
        picture.Tint = Color.White.WithAlpha(pose.Alpha);
        picture.Node.Scale = new(pose.Size);
        ShowOther(pose);
        if (pose.IsPressed && HasParticles && !sparks.IsRunning) sparks.Play();
        else if ((!pose.IsPressed || !HasParticles) && sparks.IsRunning) sparks.Stop();
    }

    /// <summary>Shows the second hand of a pinch: a mirror image at the same distance on the other side.</summary>
    void ShowOther(HandPose pose)
    {
        other.Node.Active = pose.IsPair;
        if (!pose.IsPair) return;
        (other.Picture, other.Tint, other.Node.Scale) = (picture.Picture, picture.Tint, new(-1, 1));
        other.Frame.Position = middle * new Vector2(-1, 1) - 2 * pose.Offset / Node.Scale.X;
    }

    protected override void OnLateUpdate() => mover?.Invoke();
}
