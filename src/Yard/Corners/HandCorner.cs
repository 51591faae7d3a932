/*
 * Build pairs each gesture with a ring at the same index and lays the rings out in a grid. Nothing
 * moves until Starter's OnStart, which makes the gestures from their places, repeats them as
 * tutorials and starts Lead, a hand that is moved directly.
 */
namespace Yard.Corners;

/// <summary>Everything that the helping hand can show, side by side.</summary>
static class HandCorner
{
    public static void Build(Node corner)
    {
        // These are functions because the places do not exist yet, and the drag reads its place's
        // world position when it is called. The order decides the grid cell.
        Func<Node, HandGesture>[] gestures =
        [
            place => HandGesture.Tap(place),
            place => HandGesture.DoubleTap(place),
            place => HandGesture.TapNHold(place, 1),
            place => HandGesture.Circle(place),
            place => HandGesture.DragNDrop(1, place, place.WorldPosition + new Vector2(1.6f, 0)),
            place => HandGesture.Swipe(place, Directions.Right),
            place => HandGesture.Point(place),
            place => HandGesture.Twist(place, RotationType.ClockWise),
            place => HandGesture.Zoom(place, ZoomType.In),
            place => HandGesture.Shake(place),
            place => HandGesture.Clean(place),
            place => HandGesture.Swipe(place, Directions.Up) with { Angle = -30 },
        ];
        // Four to a row, with integer division giving the row: number 6 lies at x 2 * 2.9 = 5.8
        // and y -1 * 2.7.
        var places = gestures.Select((_, i) => corner.Add($"Place{i}", new(i % 4 * 2.9f, -i / 4 * 2.7f))).ToArray();
        foreach (var place in places) place.Add(new Sprite("effects/ring") { Tint = Color.Hex("#FF5299") });
        corner.Add(new Starter(() =>
        {
            for (var i = 0; i < places.Length; i++) FingerTutorial.Repeat(gestures[i](places[i]));
            // Places 8 and 11 are the two ends of the third row, so this depends on there being
            // twelve gestures in rows of four.
            corner.Scene!.Root.Add(new Player(() => Lead(places[8], places[11])));
        }));
    }

    /// <summary>Moves a hand without a tutorial: it cleans a little everywhere along the lower row.</summary>
    static async Task Lead(Node from, Node to)
    {
        var hand = Finger.Take(scale: 0.7f);
        hand.PutAt(from.WorldPosition - new Vector2(0, 1.4f));
        hand.SetAnimation(FingerAnimations.Clean, loop: true);
        // The ends are swapped after each arrival, so the hand goes back and forth for as long as
        // the task runs.
        for (; ; (from, to) = (to, from)) await hand.MoveTo(to.WorldPosition - new Vector2(0, 1.4f), 6);
    }

    sealed class Starter(Action start) : Component
    {
        protected override void OnStart() => start();
    }
}
