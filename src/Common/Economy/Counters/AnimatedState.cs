namespace Common.Economy.Counters;

/// <summary>
/// Lets pieces of a currency fly between the counter and any point of the screen: they burst out, then gather speed in an arc. Each one
/// carries its share of the amount.
/// </summary>
public abstract class AnimatedState : Component
{
    const int MaxItemsNumber = 10;
    const float DelayBetweenItems = 0.1f, DropDuration = 0.3f, PathDuration = 1;

    /// <summary>The radius of the burst and the height of the arc, in pixels of the layout.</summary>
    const float DropRadius = 100, Arc = 260;

    public event Action? OnAnimationStart, OnAnimationComplete;

    /// <summary>A piece has set off, or has arrived.</summary>
    public event Action? OnResourceSpawn, OnResourceCollected;

    /// <summary>The counter's icon, where pieces start or end.</summary>
    public required Node Icon { get; init; }

    public required ResourceItemFactory Factory { get; init; }

    protected ResourceView View => field ??= Node.Require<ResourceView>();

    protected Vector2 IconPlace => Interface.PlaceOnScreen(Icon);

    protected virtual void Leave(int share) { }

    protected virtual void Arrive(int share) { }

    /// <param name="from">The start of the flight, in pixels of the screen.</param>
    /// <param name="to">Returns the goal, in pixels of the screen. Called in every frame, because the view may move.</param>
    protected void Fly(int count, Vector2 from, Func<Vector2> to)
    {
        var flight = new Sequence().BoundTo(Node).Call(0, () => OnAnimationStart?.Invoke());
        var items = Math.Min(MaxItemsNumber, count);
        for (var i = 0; i < items; i++) AddItem(flight, i * DelayBetweenItems, ShareOf(i, items, count), from, to);
        flight.Call(() => OnAnimationComplete?.Invoke());
    }

    /// <summary>Splits the total into whole shares that differ by at most one.</summary>
    static int ShareOf(int item, int items, int total) => (int)((item + 1L) * total / items - (long)item * total / items);

    void AddItem(Sequence flight, float start, int share, Vector2 from, Func<Vector2> to)
    {
        var item = Factory.GetItem(View.Type);
        item.WorldPosition = Interface.PlaceFor(item, from);
        var drop = item.WorldPosition + Within(DropRadius);
        var arc = Chance.Range(-Arc, Arc);
        var way = start + DropDuration;
        flight.Call(start, () =>
        {
            Leave(share);
            OnResourceSpawn?.Invoke();
        });
        flight.Insert(start, item.MoveTo(drop, DropDuration));
        flight.Insert(way, Tween.To(() => 0, Follow, 1, PathDuration).With(Ease.InSine));
        flight.Insert(way + PathDuration * 0.7f, item.ScaleTo(0.75f, PathDuration * 0.3f).With(Ease.InSine));
        flight.Call(way + PathDuration, () =>
        {
            Arrive(share);
            OnResourceCollected?.Invoke();
            item.Active = false;
        });

        void Follow(float share)
        {
            var goal = Interface.PlaceFor(item, to());
            var turn = drop + (goal - drop) * 0.4f + Sideways(goal - drop) * arc;
            item.WorldPosition = Vector2.Lerp(Vector2.Lerp(drop, turn, share), Vector2.Lerp(turn, goal, share), share);
        }
    }

    static Vector2 Within(float radius)
    {
        var (angle, distance) = (Chance.Range(0, MathF.Tau), radius * MathF.Sqrt(Chance.Value));
        return distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }

    static Vector2 Sideways(Vector2 way) => way == default ? default : Vector2.Normalize(new(-way.Y, way.X));
}
