namespace Game.Reception.Halls;

/// <summary>Moves a pattern upwards without end; a push lets it run faster for a while.</summary>
/// <param name="repeat">The height in units after which the pattern repeats itself.</param>
/// <param name="speed">The usual speed, in units a second.</param>
public sealed class Rolls(float repeat, float speed) : Component
{
    const float Pushed = 8, Calm = 0.8f;

    float start, way, haste = 1;

    public void Push() => haste = Pushed;

    protected override void OnStart() => start = Node.Y;

    protected override void OnUpdate()
    {
        haste += (1 - haste) * Math.Min(1, Calm * Time.Delta);
        way = (way + speed * haste * Time.Delta) % repeat;
        Node.Y = start + way;
    }
}
