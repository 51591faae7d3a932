using Game.Reception.Activities.Places;

namespace Game.Reception.Dolls;

/// <summary>Lets a thing fly on when the player lets go of it in the air, and land with its foot on the floor below.</summary>
public sealed class DownChecker : Component
{
    const float ThrowSpeed = 5, Weight = 2, Near = 1;

    Vector2 lastMousePos;
    float ground;
    bool startCheck, started;

    /// <summary>The thing's foot, which lands on the ground.</summary>
    public required Node DownPos { get; init; }

    public int groundLayers { get; init; } = -1;
    public float lengthGroundRay { get; init; } = 20;

    /// <summary>How far beside the foot the search for the ground starts and ends.</summary>
    public float x_RayPosStart { get; init; }

    public float x_RayPosEnd { get; init; }

    public bool isDown { get; private set; }

    Body Rb => field ??= Node.Require<Body>();

    /// <summary>Throws the thing, if there is a floor below.</summary>
    public void StartCheck()
    {
        Node.KillTweens();
        ToGroundRaycast();
    }

    /// <summary>Throws a thing that moves by itself, and goes on with that while it falls.</summary>
    public void ToGroundRaycast() => DownCheck(GroungRayCHeck());

    /// <summary>Throws the thing onto the ground that was found last; false keeps it where it is.</summary>
    public void DownCheck(bool isGround) => (startCheck, isDown) = (isGround, false);

    bool GroungRayCHeck()
    {
        var way = new Vector2(x_RayPosEnd - x_RayPosStart, -lengthGroundRay);
        foreach (var hit in Physics.Ray(DownPos.WorldPosition + new Vector2(x_RayPosStart, 0), way, way.Length(), groundLayers))
        {
            if (hit.Collider.Node.Get<FloorTaker>() is not { } floor) continue;
            ground = MathF.Min(floor.yUpper, DownPos.WorldPosition.Y); // or the thing lies there already
            return true;
        }
        return false;
    }

    protected override void OnUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var finger = camera.ToWorld(Pointer.Position);
        if (startCheck && !started) Throw(finger - lastMousePos);
        if (Pointer.IsDown) lastMousePos = finger;
        if (startCheck && !isDown && DownPos.WorldPosition.Y - ground <= Near) Land();
    }

    void Throw(Vector2 way)
    {
        started = true;
        Rb.GravityScale = Weight;
        Rb.Velocity = way.Length() <= 1e-5f ? default : Vector2.Normalize(way) * ThrowSpeed;
    }

    /// <summary>Ends the flight, wherever the thing is.</summary>
    public void Catch()
    {
        Rb.Velocity = default;
        Rb.GravityScale = 0;
        startCheck = started = false;
    }

    void Land()
    {
        Catch();
        isDown = true;
        Node.WorldPosition += new Vector2(0, ground - DownPos.WorldPosition.Y);
    }
}
