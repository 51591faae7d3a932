namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Plays the clinking of all capsules together, one sound at a time.</summary>
sealed class HittingSoundCaller
{
    public static readonly string[] Sounds = ["glass1", "glass2", "glass3", "glass4", "glass5"];

    const double DelayBetweenCalls = 0.05;

    /// <summary>The speeds of the softest and the loudest sound. A capsule that only rolls over another isn't heard.</summary>
    const float Softest = 1.2f, Loudest = 12;

    double next;

    /// <param name="speed">The speed with which two capsules have met.</param>
    public void Call(float speed)
    {
        if (speed < Softest || Time.RealNow < next) return;
        next = Time.RealNow + DelayBetweenCalls;
        AudioController.PlaySound(Chance.Pick(Sounds), volume_override: Math.Clamp(speed / Loudest, 0.15f, 0.8f));
    }
}
