namespace Engine.Interface;

/// <summary>
/// Arranges the frames of the active children, again whenever one joins, leaves or changes its size. Nodes without a frame stay where they
/// are.
/// </summary>
public abstract class Layout : Component
{
    readonly List<Frame> members = [];
    int arranged;

    public float Spacing { get; set; }

    /// <summary>Left, top, right and bottom, kept free.</summary>
    public Vector4 Rims { get; set; }

    /// <summary>Where the whole lies in the frame, if that is larger.</summary>
    public Vector2 Align { get; set; } = At.Center;

    /// <summary>The frame takes the size of its content along the way in which it grows.</summary>
    public bool FitsContent { get; set; }

    protected Frame Frame { get; private set; } = null!;
    protected IReadOnlyList<Frame> Members => members;

    protected internal override void OnPlaced() => Frame = Node.Require<Frame>();

    protected internal override void OnEnable() => Arrange();

    protected internal override void OnLateUpdate()
    {
        Collect();
        if (State() != arranged) Arrange();
    }

    /// <summary>At once; otherwise it happens by itself before the next picture.</summary>
    public void Arrange()
    {
        Collect();
        if (members.Count > 0) Place();
        else if (FitsContent) Fit(Vector2.Zero);
        arranged = State();
    }

    protected abstract void Place();

    /// <summary>The way in which it grows: (1, 0), (0, 1) or both.</summary>
    protected abstract Vector2 Growth { get; }

    /// <summary>Makes room for content of this size, and says where its upper left corner lies.</summary>
    protected Vector2 Fit(Vector2 content)
    {
        Vector2 rims = new(Rims.X + Rims.Z, Rims.Y + Rims.W);
        if (FitsContent) Frame.Size += (content + rims - Frame.FullSize) * Growth;
        var room = new Box(Frame.Area.Min + new Vector2(Rims.X, Rims.W), Frame.Area.Max - new Vector2(Rims.Z, Rims.Y));
        return new(room.Min.X + (room.Width - content.X) * Align.X, room.Max.Y - (room.Height - content.Y) * (1 - Align.Y));
    }

    protected static void Put(Frame member, Vector2 middle) => member.Node.Position = middle - member.Area.Center;

    void Collect()
    {
        members.Clear();
        for (var i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i] is { Active: true } child && child.Get<Frame>() is { } frame) members.Add(frame);
    }

    int State()
    {
        var state = new HashCode();
        state.Add((Frame.FullSize, Spacing, Rims, Align));
        for (var i = 0; i < members.Count; i++)
        {
            state.Add(members[i].GetHashCode());
            state.Add(members[i].FullSize);
        }
        return state.ToHashCode();
    }
}
