using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Lets a hand show how to bring the nearest doll to a figure that has been tapped.</summary>
static class BringingHint
{
    const string Explanation = "narrator-23";
    const float Above = 1.5f, FarAway = 16, Glide = 0.3f, SecondsPerUnit = 0.125f, Rim = 2;

    public static bool IsExplaining => AudioController.IsSoundPlaying(Explanation);

    public static IEnumerator Show(ActivityTaker entry)
    {
        var place = entry.Node.WorldPosition;
        if (FindNearestDoll(entry) is not { } doll) yield break;
        var camera = ScriptsController.Instance!.cameraFollow;
        // A lesson would bring the view back. One that shows both stays, so that a second tap means the same thing.
        if (CameraMoving.MayMove && !(IsInView(place) && IsInView(doll.WorldPosition)))
            camera.StartMove(place.X, place.Y, useTween: true, useClamp: true);
        yield return Wait.Seconds(Glide);
        AudioController.PlayVoice(Explanation);
        var view = camera.Node;
        for (var before = Vector2.Zero; before != view.WorldPosition;) // only a view that rests tells whether the doll is seen
        {
            before = view.WorldPosition;
            yield return null;
        }
        FingerPlace from = new(doll, new(0, Above)), to = place + new Vector2(0, Above);
        var distance = Vector2.Distance(doll.WorldPosition, place);
        var gesture = distance > FarAway || !from.IsReachable
            ? HandGesture.Point(to, Directions.Down) with { Loops = 2 } : HandGesture.DragNDrop(distance * SecondsPerUnit, from, to);
        var tutorial = new FingerTutorial(gesture) { IsAnswer = true };
        tutorial.Play();
        var end = Time.Now + gesture.Seconds * gesture.Loops;
        yield return Wait.Until(() => Pointer.IsDown || Time.Now >= end);
        tutorial.Stop();
    }

    static bool IsInView(Vector2 place) =>
        MathF.Abs(place.X - Camera.Main!.Node.WorldPosition.X) < Camera.Main.View.Width / 2 - Rim;

    /// <summary>The nearest doll that is free, or else the nearest one that sits, dances or plays.</summary>
    static Node? FindNearestDoll(ActivityTaker entry) => ScriptsController.Instance?.floorController.GetAllDolls()
        .Where(doll => doll.GetCurrentTaker() != entry)
        .MinBy(doll => (doll.IsOnTaker, Vector2.Distance(doll.Node.WorldPosition, entry.Node.WorldPosition)))?.Node;
}
