/*
 * Raises balloons from below the skyline to the heights at which they were built, then drifts them
 * to the left until they are told to sink. Starting replaces the one shared sequence with a rise
 * whose last step turns the drift on; stopping turns the drift off and replaces the sequence with
 * a descent. While the drift is on, each late update hands the balloons to ParallaxService.Drift,
 * which wraps them from the left bound to the right.
 */
namespace Game.Reception.Roof.Skyline;

/// <param name="XSpeed">The speed to the left, in units a second.</param>
public sealed record AerostatMoveSettings(Sprite Self, float XSpeed);

/// <summary>Balloons that wait below the skyline, rise, and drift over the city until they sink again.</summary>
public sealed class AerostatMoveService(float undergroundY, float leftBound, float rightBound,
    params IReadOnlyList<AerostatMoveSettings> aerostats) : Component
{
    readonly Dictionary<AerostatMoveSettings, float> originAerostatYs = [];
    Sequence? aerostatTween;
    bool isDrifting;

    protected override void OnCreate()
    {
        // The heights are noted before hiding, or undergroundY would become the height to which
        // the balloons rise.
        foreach (var balloon in aerostats) originAerostatYs[balloon] = balloon.Self.Node.Y;
        HideAllAerostatsImmediately();
    }

    public void HideAllAerostatsImmediately()
    {
        foreach (var balloon in aerostats) balloon.Self.Node.Y = undergroundY;
    }

    /// <summary>Lets the balloons rise and drift; those that fly already just go on.</summary>
    public void StartMoveAerostats()
    {
        // The flag is set only at the end of the rise, so a second call during the rise begins it
        // anew from the heights reached so far.
        if (isDrifting) return;
        ReloadSequence().Append(MoveAerostatsToDefaultPositions()).Call(StartLoopMovingAerostats);
    }

    public void StopMoveAerostats()
    {
        StopLoopMovingAerostats();
        ReloadSequence().Append(MoveAerostatsUndergroundPosition());
    }

    public void StartLoopMovingAerostats() => isDrifting = true;

    public void StopLoopMovingAerostats() => isDrifting = false;

    public Tween MoveAerostatsToDefaultPositions() => MoveAll(balloon => originAerostatYs[balloon]);

    public Tween MoveAerostatsUndergroundPosition() => MoveAll(_ => undergroundY);

    public Sequence ReloadSequence()
    {
        aerostatTween?.Kill();
        return aerostatTween = new Sequence().BoundTo(Node);
    }

    /// <summary>
    /// Only y is animated, so a balloon that sank rises again at the x to which it had drifted.
    /// </summary>
    Tween MoveAll(Func<AerostatMoveSettings, float> height)
    {
        var all = new Sequence().With(Ease.InOutSine);
        foreach (var balloon in aerostats)
            all.Join(balloon.Self.Node.MoveYTo(height(balloon), FloorRoofGameplayIndents.GetAerostatShowHideTime));
        return all;
    }

    protected override void OnLateUpdate()
    {
        if (!isDrifting) return;
        foreach (var (balloon, speed) in aerostats) ParallaxService.Drift(balloon, speed, leftBound, rightBound);
    }
}
