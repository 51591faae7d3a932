namespace Game.MiniGames.Fashion.Show;

/// <summary>Plays the sounds of the audience.</summary>
sealed class FashionShowViewers : Component
{
    const string reactionWinner = "show-ovation";

    static readonly string[] reactions = ["show-applause", "show-cheer", "show-whistle", "show-wow"];

    PlayingSound? ovation;

    public void ReactOnParticipant() => PlaySoundReaction(Chance.Pick(reactions));

    public void ReactOnParticipantCompletePerformance()
    {
        ReactOnParticipant();
        ReactOnParticipant();
    }

    /// <summary>Plays the ovation until the scene is left.</summary>
    public void ReactOnWinner() => ovation = AudioController.PlaySound(reactionWinner, loop: true);

    public void ReactOnJudges(int count, float time) => Run(ReactOnJudgesCoroutine(count, time));

    /// <summary>Plays this many sounds, evenly spread over the time; the first one at once.</summary>
    public IEnumerator ReactOnJudgesCoroutine(int count, float time)
    {
        for (var i = 0; i < count; i++)
        {
            if (i > 0) yield return Wait.Seconds(time / count);
            ReactOnParticipant();
        }
    }

    public void PlaySoundReaction(string clip) => AudioController.PlaySound(clip);

    protected override void OnDisable() => ovation?.Stop();
}
