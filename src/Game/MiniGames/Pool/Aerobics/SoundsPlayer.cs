/*
 * Switches between two tunes and answers taps with sounds. PlayDance pauses the exercise tune, and
 * PlayBackground resumes it if it still reports IsPlaying, or else starts it anew. The dance tune
 * is stopped and started afresh each time.
 */
namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Plays one tune for the exercises, which pauses while another one plays for the dance.</summary>
sealed class SoundsPlayer : Component
{
    PlayingSound? backgroundMusic, stageMusic;

    public void PlayBackground()
    {
        stageMusic?.Stop();
        if (backgroundMusic is { IsPlaying: true }) backgroundMusic.Pause(false);
        else backgroundMusic = AudioController.PlayMusic("Salon Music 1 Loop");
    }

    public void PlayDance()
    {
        backgroundMusic?.Pause(true);
        stageMusic = AudioController.PlayMusic("sfx_dance_in_water");
    }

    public void Answer(GestureInteractInfo info)
    {
        // A miss stays silent. Of the taps, notes and surprises share one sound.
        if (info.InteractionAction == InteractionAction.Miss) return;
        AudioController.PlaySound(info.InteractionType switch
        {
            InteractionType.Timer => "sfx_button_add_time",
            InteractionType.Wrong => "sfx_button_wrong",
            _ => "sfx_button_right",
        });
    }

    protected override void OnDestroy()
    {
        backgroundMusic?.Stop();
        stageMusic?.Stop();
    }
}
