using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Roof.Foam;

/// <summary>Sprays foam as long as it is held, at a tap for a moment, and turns to where the finger is.</summary>
/// <param name="cannon">The part that turns; it points to the right at 0 degrees.</param>
public sealed class FoamCannon(Node cannon, params Particles[] foamStreams) : MovableActivity
{
    const float ShortestSpray = 0.6f;

    double takenAt;
    Routine? ending;

    public bool IsCannonTaken { get; private set; }

    protected override void OnDisable()
    {
        base.OnDisable();
        DropCannon();
    }

    protected override void PickUp()
    {
        ending?.Stop();
        takenAt = Time.Now;
        TakeCannon();
    }

    protected override void Follow()
    {
        if (Pointer.Moved != default) RotateCannonTo(HitChecker.Finger);
    }

    protected override void Drop() =>
        ending = Node.Invoke(DropCannon, (float)Math.Max(0, takenAt + ShortestSpray - Time.Now));

    public void TakeCannon()
    {
        if (IsCannonTaken) return;
        IsCannonTaken = true;
        RoofSoundService.Instance?.FoamCannonWorkSoundPlay(true);
        foreach (var stream in foamStreams) stream.Play();
    }

    public void DropCannon()
    {
        if (!IsCannonTaken) return;
        IsCannonTaken = false;
        RoofSoundService.Instance?.FoamCannonWorkSoundPlay(false);
        foreach (var stream in foamStreams) stream.Stop();
    }

    public void RotateCannonTo(Vector2 position)
    {
        var way = position - cannon.WorldPosition;
        if (way.LengthSquared() > 1e-10f) cannon.Rotation = ClampAngleBetweenBounds(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }

    /// <summary>Limits an angle to the cannon's bounds; one beyond them becomes the nearer bound.</summary>
    public static float ClampAngleBetweenBounds(float angle)
    {
        const float min = FloorRoofGameplayIndents.MinFoamCannonAngle, max = FloorRoofGameplayIndents.MaxFoamCannonAngle;
        const float middle = (min + max) / 2;
        return Math.Clamp(middle + MathF.IEEERemainder(angle - middle, 360), min, max);
    }
}
