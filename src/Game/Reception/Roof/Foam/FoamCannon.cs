namespace Game.Reception.Roof.Foam;

/// <summary>Sprays foam as long as it is held, and turns to where the finger is.</summary>
public sealed class FoamCannon(Node cannon, params IReadOnlyList<Particles> foamStreams) : Component, IPointerDown, IPointerUp, IDragStart, IDrag
{
    public bool IsCannonTaken { get; private set; }

    public void OnPointerDown(PointerEvent e)
    {
        if (!IsCannonTaken) TakeCannon();
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (IsCannonTaken) DropCannon();
    }

    public void OnDragStart(PointerEvent e) { }

    public void OnDrag(PointerEvent e) => RotateCannonTo(e.PlaceFor(Node));

    public void TakeCannon()
    {
        IsCannonTaken = true;
        RoofSoundService.Instance?.FoamCannonWorkSoundPlay(true);
        foreach (var stream in foamStreams) stream.Play();
    }

    public void DropCannon()
    {
        IsCannonTaken = false;
        RoofSoundService.Instance?.FoamCannonWorkSoundPlay(false);
        foreach (var stream in foamStreams) stream.Stop();
    }

    public void RotateCannonTo(Vector2 position)
    {
        var way = position - cannon.WorldPosition;
        if (way.LengthSquared() > 1e-6f) cannon.Rotation = ClampAngleBetweenBounds(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    /// <summary>Beyond its bounds it stays at the one that is nearer.</summary>
    public static float ClampAngleBetweenBounds(float angle)
    {
        const float min = FloorRoofGameplayIndents.MinFoamCannonAngle, max = FloorRoofGameplayIndents.MaxFoamCannonAngle;
        var fromMiddle = MathF.IEEERemainder(angle - (min + max) / 2, 360);
        return Math.Clamp(fromMiddle + (min + max) / 2, min, max);
    }
}
