namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Plays the sounds of the machine.</summary>
sealed class PachinkoAudioController : Component
{
    const string gateSound = "pachinko-gate";
    const float HeapDelay = 0.5f;

    protected override void OnStart() => AudioController.PlayMusic("pachinko");

    /// <summary>Plays the sound of the balls that are poured in.</summary>
    public void Init() => Run(async () =>
    {
        await Delay.Seconds(HeapDelay);
        Play("pachinko-heap");
    });

    /// <summary>Plays the gate's sound, unless it is still playing.</summary>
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
