/*
 * Builds a hand under the scene's root and loops one sequence on it: fade in, press, move along
 * the way, let go, fade out. Tap, Drag and Along only differ in the way and the times they hand to
 * Show. The caller owns the returned node and ends the hint by destroying it.
 */
namespace Game.Kit.Hints;

/// <summary>The hand that shows a gesture, over and over, until its node is destroyed.</summary>
static class HintHand
{
    /// <summary>From the middle of the picture to the finger's tip, in units.</summary>
    static readonly Vector2 tip = new(-0.36f, 0.98f);

    public static Node Tap(Vector2 at, float holdSeconds = 0.2f) => Show([at], 0, holdSeconds);

    public static Node Drag(Vector2 from, Vector2 to) => Along([from, to], CommonHintIndents.DragSeconds);

    public static Node Along(IReadOnlyList<Vector2> points, float seconds) => Show(points, seconds, 0.2f);

    static Node Show(IReadOnlyList<Vector2> way, float moveSeconds, float holdSeconds)
    {
        var from = way[0];
        var hand = World.Scene!.Root.Add("Hand", from);
        hand.Scale = new(2 * CommonHintIndents.DefaultFingerScale);
        // Shifted by the tip, so that the node's origin lies at the fingertip and moving the node
        // to a point puts the tip there.
        var picture = hand.Add("Picture", -tip).Add(new Sprite("ui/hand/hand", CommonHintIndents.DefaultFingerOrder));
        void Press(bool down) => picture.Picture = Picture.Load(down ? "ui/hand/hand-pressed" : "ui/hand/hand");
        // Each round ends at the last point, so the first call has to set the hand back: for a
        // start at (2, 1) it appears at (2.3, 0.7), unseen, and glides in.
        new Sequence()
            .Call(() => (hand.WorldPosition, picture.Tint) = (from + new Vector2(0.3f, -0.3f), Color.White.WithAlpha(0)))
            .Append(picture.FadeTo(1, 0.2f)).Join(hand.MoveTo(from, 0.3f))
            .Call(() => Press(true)).Pause(holdSeconds)
            .Append(hand.MoveAlong(way, moveSeconds).With(Ease.InOutSine))
            .Call(() => Press(false)).Pause(0.15f)
            .Append(picture.FadeTo(0, 0.25f)).Pause(0.5f)
            .Loop().InRealTime().BoundTo(hand);
        return hand;
    }
}
