namespace Common.Characters;

/// <summary>
/// Shows the way after a tap on a doll's wish: the camera glides to the thing or place that the doll wants, and a hand taps there twice.
/// </summary>
public sealed class AvatarFinger : Component
{
    const float Pause = 0.2f, UnitsPerSecond = 30, TwoTaps = 2.8f;

    Routine? hint;
    Tween? glide;
    FingerTutorial? hand;

    /// <summary>The area in which the middle of the floor's camera may move.</summary>
    public required Box CameraBounds { get; init; }

    /// <summary>Shows the way to the latest wish; a hint that still runs is stopped.</summary>
    public void PointAt(Node wished)
    {
        Stop();
        hint = Run(Show(wished));
    }

    void Stop()
    {
        hint?.Stop();
        glide?.Kill();
        hand?.Stop();
    }

    protected override void OnDestroy() => Stop();

    IEnumerator Show(Node wished)
    {
        yield return Wait.Seconds(Pause);
        var camera = Camera.Main!.Node;
        var x = Math.Clamp(wished.WorldPosition.X, CameraBounds.Min.X, CameraBounds.Max.X);
        // The camera moves only sideways, because its height belongs to the row of dolls.
        yield return glide = camera.MoveXTo(x, MathF.Abs(camera.X - x) / UnitsPerSecond);
        hand = new(HandGesture.Tap(wished)) { Loops = -1, GivesWay = true, IsAnswer = true };
        hand.Play();
        var end = Time.Now + TwoTaps;
        yield return Wait.Until(() => Pointer.IsDown || Time.Now >= end);
        hand.Stop();
    }
}
