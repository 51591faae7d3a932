namespace Yard.Corners;

/// <summary>
/// One fruit for each easing, in the order of their names: three of a kind begin, end, or begin and end gently. A tap spins one.
/// </summary>
static class TweenCorner
{
    const int PerRow = 16;
    const float Seconds = 1.5f;
    static readonly Vector2 Step = new(0.31f, -1.4f), Way = new(0, 0.8f);

    static readonly string[] fruits =
        ["lemon", "cherries", "blueberries", "strawberry", "grapes", "kiwi-fruit", "banana", "coconut", "lime", "pineapple", "watermelon"];

    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Tweens", at);
        foreach (var ease in Enum.GetValues<Ease>())
        {
            var number = (int)ease;
            var fruit = corner.Add(ease.ToString(), new Vector2(number % PerRow, number / PerRow) * Step);
            fruit.Add(new Sprite($"icons/{fruits[(number + 2) / 3]}", number));
            fruit.Add(new CircleCollider { IsTrigger = true });
            fruit.Add(new Fruit());
            fruit.MoveBy(Way, Seconds).With(ease).Loop(-1, LoopMode.BackAndForth);
        }
    }

    sealed class Fruit : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent e)
        {
            Node.PunchScale(1.5f, 0.6f, vibrato: 0);
            Node.TurnBy(360, 0.6f);
        }
    }
}
