namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Creates the bubbles, and reports what becomes of each.</summary>
sealed class GestureSystem : Component
{
    const int InAir = 100;
    const float Width = 2.35f;

    /// <summary>The heights above its place at which a bubble may begin, the usual one first.</summary>
    static readonly float[] heights = [0, 0.4f, 0.8f, -1.2f, -1.6f, -2, 1.2f, 1.6f, 2, 2.4f, 2.8f];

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

    /// <summary>Adds a bubble. If others still float at the place, the new one comes below or above them.</summary>
    public void Produce(Vector2 place) => pool.GetFreeElement()!.Activate(
        heights.Select(height => place + new Vector2(0, height)).MaxBy(Room), Stages.Current.KindFor(Chance.Range(0, 1f)));

    /// <summary>The distance to the nearest bubble that can still be tapped, as far as it matters.</summary>
    float Room(Vector2 place) => pool.UsedElements.Where(one => one.IsOpen)
        .Select(one => Vector2.Distance(one.Node.WorldPosition, place)).Append(Width).Min();

    public void DisableAllGestures()
    {
        foreach (var gesture in pool.UsedElements.ToArray()) gesture.Deactivate();
    }
}
