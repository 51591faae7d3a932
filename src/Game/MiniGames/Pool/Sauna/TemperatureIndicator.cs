using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>The thermometer on the wall, whose marker glides to the new temperature.</summary>
sealed class TemperatureIndicator(ITemperatureNotifier temperature) : Component
{
    const float Seconds = 1;
    const string Scale = "thermometer";

    Node marker = null!;
    float left;

    Vector2 Place => Vector2.Lerp(Art.Point(Scale, "low"), Art.Point(Scale, "high"), temperature.Share);

    public static void AddTo(Node root, Vector2 place, ITemperatureNotifier temperature) =>
        Art.Put(root, Scale, place, Layers.Wall).Node.Add(new TemperatureIndicator(temperature));

    protected override void OnCreate() => marker = Art.Put(Node, "marker", Place, Layers.Wall + 1).Node;

    protected override void OnEnable() => temperature.OnTemperatureChanged += Move;

    protected override void OnDisable() => temperature.OnTemperatureChanged -= Move;

    void Move() => left = Seconds;

    /// <summary>
    /// Moves the marker, slower towards the end. There is no tween, because the fan sets another goal in every frame, and a new tween would
    /// never get going.
    /// </summary>
    protected override void OnUpdate()
    {
        if (left <= 0) return;
        marker.Position += (Place - marker.Position) * Math.Min(1, 2 * Time.Delta / left);
        left -= Time.Delta;
    }
}
