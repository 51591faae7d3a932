namespace Game.Kit.Fingers;

/// <summary>The helping hand, in front of everything. Touches go through it.</summary>
sealed class Finger : Component
{
    /// <summary>From the fingertip to the middle of the picture.</summary>
    static readonly Vector2 middle = new(36, -98);

    static readonly Picture open = Picture.Load("ui/hand/hand"), pressed = Picture.Load("ui/hand/hand-pressed");

    Image picture = null!;

    /// <summary>Whoever has borrowed it moves it each frame.</summary>
    public Action? Mover { get; private set; }

    public bool IsAvaliable => Mover == null;

    /// <summary>Where it points, in pixels of the screen.</summary>
    public Vector2 Tip => Interface.PlaceOnScreen(Node);

    public bool IsPressed => Node.IsLive && picture.Picture == pressed && picture.Tint.A > 0.5f;

    protected override void OnPlaced()
    {
        picture = Node.AddImage(open, middle, name: "Picture");
        picture.TakesTouches = false;
    }

    public void Occupy(Action mover, float scale)
    {
        Mover = mover;
        Node.Scale = new(scale);
        Hide();
        Node.Active = true;
    }

    public void Release()
    {
        Mover = null;
        if (Node.IsAlive) Node.Active = false;
    }

    public void Hide() => picture.Tint = Color.White.WithAlpha(0);

    public void Show(Vector2 screen, HandPose pose)
    {
        Node.WorldPosition = Interface.PlaceFor(Node, screen) + pose.Offset;
        Node.Rotation = pose.Turn;
        picture.Picture = pose.IsPressed ? pressed : open;
        picture.Tint = Color.White.WithAlpha(pose.Alpha);
    }

    protected override void OnLateUpdate() => Mover?.Invoke();
}
