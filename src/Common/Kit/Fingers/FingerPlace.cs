namespace Common.Kit.Fingers;

/// <summary>Where a hand points: a point of the world, or a thing in the world or in the interface, which it follows.</summary>
/// <param name="Offset">
/// The distance from the thing, in units of the world, or in pixels of the layout for a thing of the interface.
/// </param>
public readonly record struct FingerPlace(Node? Thing, Vector2 Offset)
{
    public Vector2 OnScreen
    {
        get
        {
            if (Thing is not { IsAlive: true }) return Camera.Main?.ToScreen(Offset) ?? default;
            return Offset == default && TouchedPart is { } middle ? Camera.Main!.ToScreen(middle) : Interface.PlaceOnScreen(Thing, Offset);
        }
    }

    /// <summary>
    /// The middle of the thing's visible part, because many things of the world stand on their foot, and some reach out of the view. A
    /// button is pointed at itself, also if a touch beside it counts. Null for a thing without a collider of its own.
    /// </summary>
    Vector2? TouchedPart
    {
        get
        {
            if (Camera.Main is not { } view || Thing!.Get<Collider>() is not { IsLive: true } body || Thing.GetInParents<Canvas>() != null)
                return null;
            var seen = body.Bounds.Intersect(view.View);
            if (Thing.Get<Sprite>() is { Picture: not null } picture) seen = seen.Intersect(picture.WorldBounds);
            return seen.Width > 0 && seen.Height > 0 ? seen.Center : null;
        }
    }

    /// <summary>
    /// Whether the place is on the screen and nothing covers it, so that a child who copies the hand touches the right thing.
    /// </summary>
    public bool IsReachable
    {
        get
        {
            if (Thing is { IsLive: false }) return false;
            var at = OnScreen;
            if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height) return false;
            var touched = Interface.Touched(at);
            if (Thing?.GetInParents<Canvas>() is null or { InWorld: true })
                return touched == null || touched.GetInParents<Canvas>() is { InWorld: true };
            return IsWithin(touched, Thing);
        }
    }

    /// <summary>Calls the thing's list back until the thing is in sight. Returns null if there is nothing to scroll, or not yet.</summary>
    internal Tween? ScrollIntoSight()
    {
        if (Thing is not { IsLive: true } || Thing.GetInParents<ScrollView>() is not { IsAlive: true } list) return null;
        var isInSight = list.Node.Frame.Area.Contains(list.Node.FromWorld(Thing.PointToWorld(Thing.Frame.Area.Center)));
        return isInSight ? null : list.CallBack(Thing);
    }

    static bool IsWithin(Node? node, Node other)
    {
        while (node != null && node != other) node = node.Parent;
        return node != null;
    }

    public static implicit operator FingerPlace(Vector2 world) => new(null, world);
    public static implicit operator FingerPlace(Node thing) => new(thing, default);
}
