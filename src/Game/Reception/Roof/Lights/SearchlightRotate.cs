/*
 * Swings its node between two angles and, independently of that, fades the lit sprites in and out.
 * On start it hides the sprites, picks a random angle and direction, and begins to turn after a
 * random delay. The end of each turn flips the direction and starts the next, so the sweep feeds
 * itself.
 */
namespace Game.Reception.Roof.Lights;

/// <summary>The head of a searchlight, which sweeps the sky without end, lit or not.</summary>
/// <param name="lit">The sprites that show only while the searchlight is lit, such as its beam.</param>
public sealed class SearchlightRotate(params IReadOnlyList<Sprite> lit) : Component
{
    bool isRotatingRight;

    public bool IsOn { get; private set; }

    public float MinAngle { get; init; } = -45;
    public float MaxAngle { get; init; } = 45;

    protected override void OnStart()
    {
        TurnOffImmediately();
        SetStartRandomAngle();
        Run(Delayed());

        IEnumerator Delayed()
        {
            yield return Wait.Seconds(FloorRoofGameplayIndents.GetRandomSearchlightRotationStartDelay);
            StartRotating();
        }
    }

    public void SetStartRandomAngle()
    {
        isRotatingRight = Chance.Coin;
        Node.Rotation = Chance.Range(MinAngle, MaxAngle);
    }

    /// <summary>
    /// Each turn asks for a time of its own. The first covers only the way from the random angle to
    /// one end: from 10 to 45 it is 35 degrees, later ones go the full 90.
    /// </summary>
    public void StartRotating() =>
        Node.TurnTo(isRotatingRight ? MaxAngle : MinAngle, FloorRoofGameplayIndents.GetRandomSearchlightRotationTime).With(Ease.InOutSine)
            .OnDone(RotateToOtherDirection);

    public void RotateToOtherDirection()
    {
        isRotatingRight = !isRotatingRight;
        StartRotating();
    }

    public void TurnOn() => Fade(IsOn = true, Ease.InQuad);

    public void TurnOff() => Fade(IsOn = false, Ease.OutQuad);

    public void TurnOffImmediately()
    {
        foreach (var part in lit) part.Tint = part.Tint.WithAlpha(0);
    }

    void Fade(bool on, Ease ease)
    {
        foreach (var part in lit) part.FadeTo(on ? 1 : 0, FloorRoofGameplayIndents.LightOffOnTime).With(ease);
    }
}
