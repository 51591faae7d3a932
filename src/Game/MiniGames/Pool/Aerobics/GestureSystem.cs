namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Creates the bubbles, and reports what becomes of each.</summary>
sealed class GestureSystem : Component
{
    const int InAir = 100;
    const float Width = 2;

    Pool<Gesture> pool = null!;

    public event Action<GestureInteractInfo>? OnInteraction;

    public required GameStagesSwitcher Stages { get; init; }

    public IEnumerable<Gesture> Gestures => pool.UsedElements;

    protected override void OnCreate() => pool = new(() =>
    {
        var gesture = Gesture.AddTo(Node, InAir);
        gesture.OnInteraction += info => OnInteraction?.Invoke(info);
        return gesture;
    });

    /// <summary>Adds a bubble. If another one still floats at the place, the new one stays below it.</summary>
    public void Produce(Vector2 place)
    {
        if (pool.UsedElements.Any(one => Vector2.Distance(one.Node.WorldPosition, place) < Width)) place.Y -= Width;
        pool.GetFreeElement()!.Activate(place, Stages.Current.KindFor(Chance.Range(0, 1f)));
    }

    public void DisableAllGestures()
    {
        foreach (var gesture in pool.UsedElements.ToArray()) gesture.Deactivate();
    }
}
