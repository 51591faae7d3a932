namespace Game.Reception.Halls;

/// <summary>A pattern that runs upwards without end.</summary>
/// <param name="repeat">Units after which it looks the same.</param>
/// <param name="speed">Units a second.</param>
public sealed class Rolls(float repeat, float speed) : Component
{
    float start;

    protected override void OnStart() => start = Node.Y;

    protected override void OnUpdate() => Node.Y = start + (float)(Time.Now * speed % repeat);
}
