namespace Spares.Kit.Dragging;

/// <summary>
/// Balloons on strings: a moment after the scene has begun, the strings show and each balloon gets a soft push to one side.
/// </summary>
public sealed class DecorBaloonLine(IReadOnlyList<Line> strings, IReadOnlyList<Body> balloons) : Component
{
    const float Delay = 0.25f, MinThrust = 0.55f, MaxThrust = 1.2f;

    protected override void OnCreate() => ShowStrings(false);

    protected override void OnStart() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Seconds(Delay);
        ShowStrings(true);
        AddForce(Chance.Range(MinThrust, MaxThrust));
    }

    public void AddForce(float thrust)
    {
        foreach (var balloon in balloons) balloon.AddImpulse(new(Chance.Coin ? thrust : -thrust, 0));
    }

    void ShowStrings(bool show)
    {
        foreach (var line in strings) line.Enabled = show;
    }
}
