namespace Engine.Interface;

/// <summary>Measures how fast a finger drags, at any frame rate. A finger that rests before it leaves has no speed.</summary>
struct DragSpeed()
{
    /// <summary>How far back movements count, and how soon a resting finger is forgotten, in seconds.</summary>
    const float Memory = 0.024f, Rest = 0.1f;

    Vector2 speed;
    double last = Time.RealNow - Time.RealDelta;

    /// <summary>The speed per second. The frame in which the finger leaves doesn't count as rest.</summary>
    public readonly Vector2 Now => speed * MathF.Exp(Math.Min(0, (float)(last + Time.RealDelta - Time.RealNow)) / Rest);

    public void Move(Vector2 way)
    {
        var seconds = (float)(Time.RealNow - last);
        if (seconds <= 0) return;
        speed = Vector2.Lerp(speed, way / seconds, 1 - MathF.Exp(-seconds / Memory));
        last = Time.RealNow;
    }
}
