using Game.Reception.Activities;

namespace Game.Reception.Arcade.Games;

/// <summary>A game machine of the arcade. It calls with its lights, and runs while somebody plays or after a touch.</summary>
sealed class GameMachine : Component
{
    const float Calling = 1.1f, AfterTouch = 4;

    double end;

    /// <summary>Raised at each beat of a running game, to move its parts.</summary>
    public event Action? Beat;

    public required Sprite Lights { get; init; }

    /// <summary>Seconds between two beats.</summary>
    public float Pace { get; init; } = 0.35f;

    /// <summary>The places of those who play it.</summary>
    public List<ActivityTaker> Players { get; } = [];

    public bool IsRunning => Time.Now < end || Players.Exists(place => place.isOccuped);

    protected override void OnEnable() => Run(Shine());

    IEnumerator Shine()
    {
        yield return Wait.Seconds(Chance.Range(0, Calling));
        for (var isOn = true; ; isOn = !isOn)
        {
            Lights.Tint = Lights.Tint.WithAlpha(isOn ? 1 : 0.35f);
            if (IsRunning) Beat?.Invoke();
            yield return Wait.Seconds(IsRunning ? Pace : Calling);
        }
    }

    public void Touch() => end = Time.Now + AfterTouch;
}
