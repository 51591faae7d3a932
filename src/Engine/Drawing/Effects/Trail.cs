namespace Engine.Drawing.Effects;

/// <summary>
/// A line that its node draws behind it, like a brush. The points stay where they are in the world; the line's start is at the node.
/// </summary>
public sealed class Trail : Line
{
    readonly List<double> times = [];

    /// <summary>How long each point stays; null: for good.</summary>
    public float? Seconds { get; set; }

    /// <summary>How far the node moves between two points, in units.</summary>
    public float Step { get; set; } = 0.04f;

    protected internal override Matrix3x2 ToWorld => Matrix3x2.Identity;

    public void Clear()
    {
        points.Clear();
        times.Clear();
        Renew();
    }

    protected internal override void OnLateUpdate()
    {
        var place = Node.WorldPosition;
        if (points.Count == 0 || Vector2.Distance(points[0], place) >= Step)
        {
            points.Insert(0, place);
            times.Insert(0, Time.Now);
            Renew();
        }
        var old = Seconds is { } seconds ? times.FindIndex(time => Time.Now - time > seconds) : -1;
        if (old < 0) return;
        points.RemoveRange(old, points.Count - old);
        times.RemoveRange(old, times.Count - old);
        Renew();
    }
}
