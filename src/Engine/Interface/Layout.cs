namespace Engine.Interface;

/// <summary>
/// Arranges the frames of the active children, and again whenever one joins, leaves or changes its size. Nodes without a frame stay where
/// they are.
/// </summary>
public abstract class Layout : Component
{
    readonly List<Frame> members = [];
    int arranged;

    public float Spacing { get; set; }

    /// <summary>The room kept free at the left, top, right and bottom.</summary>
    public Vector4 Rims { get; set; }

    /// <summary>Where all children together lie in the frame if that is larger.</summary>
    public Vector2 Align { get; set; } = At.Center;

    /// <summary>Whether the frame takes the size of its content, in the directions of <see cref="Growth"/>.</summary>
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

    /// <summary>Arranges the children now; otherwise it happens before the next frame is drawn.</summary>
    public void Arrange()
    {
        Collect();
        if (members.Count > 0) Place();
        else if (FitsContent) Fit(Vector2.Zero);
        arranged = State();
    }

    protected abstract void Place();

    /// <summary>The directions in which the layout grows with its children: (1, 0), (0, 1) or both.</summary>
    protected abstract Vector2 Growth { get; }

    /// <summary>Makes room for content of this size, and returns the place of its upper left corner.</summary>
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
