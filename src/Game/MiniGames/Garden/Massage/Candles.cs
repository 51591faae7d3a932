/*
 * Puts a candle picture in place and adds a flame with its own Candles component at each of the
 * picture's flame points.
 */
using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage;

/// <summary>Candles whose flames flicker, each in its own time.</summary>
sealed class Candles(float phase) : Component
{
    /// <summary>
    /// The start value comes from the flame's position, so neighbours flicker out of step.
    /// </summary>
    float time = phase;

    public static void AddTo(Node root, string picture, Vector2 place, int order, float size = 1)
    {
        var node = Art.Put(root, picture, place, order).Node;
        node.Scale = new(size);
        foreach (var flame in Art.Points(picture, "flames"))
            Art.Put(node, "flame", flame, order + 1).Node.Add(new Candles(flame.X * 7 + place.X));
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        var breath = MathF.Sin(time * 2.3f) * 0.06f + MathF.Sin(time * 5.1f) * 0.03f;
        // The flame narrows as it stretches: at a breath of 0.09 it is 1.09 high and about 0.95
        // wide.
        Node.Scale = new(1 - breath * 0.6f, 1 + breath);
        Node.Rotation = MathF.Sin(time * 1.7f) * 4;
    }
}
