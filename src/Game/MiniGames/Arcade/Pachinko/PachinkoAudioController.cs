namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>What the machine sounds like.</summary>
sealed class PachinkoAudioController : Component
{
    const string gateSound = "pachinko-gate";
    const float HeapDelay = 0.5f;

    protected override void OnStart() => AudioController.PlayMusic("pachinko");

    /// <summary>The balls are being poured.</summary>
    public void Init() => Run(async () =>
    {
        await Delay.Seconds(HeapDelay);
        Play("pachinko-heap");
    });

    /// <summary>Never over itself.</summary>
    public void GateSound()
    {
        if (!AudioController.IsSoundPlaying(gateSound)) Play(gateSound);
    }

    public void Win() => Play("pachinko-win");

    public void Lose() => Play("pachinko-lose");

    public void Shooting() => Play("pachinko-shot");

    public void HoleSound() => Play("pachinko-hole");

    public void Play(string clip) => AudioController.PlaySound(clip);
}
