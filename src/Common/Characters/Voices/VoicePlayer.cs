namespace Common.Characters.Voices;

/// <summary>
/// Plays the narrator's lines. Nobody interrupts the narrator: a line that comes too soon is left out, and 0 is returned instead of its
/// seconds.
/// </summary>
public static class VoicePlayer
{
    static readonly Dictionary<VoiceType, string[]> lines = new()
    {
        [VoiceType.ON_DRAG] = ["narrator-1", "narrator-2", "narrator-3"],
        [VoiceType.ELEVATOR] = ["narrator-4"],
        [VoiceType.ON_OPEN_BALL] = ["narrator-5"],
        [VoiceType.ON_MTSTERY_BALL_OPEN] = ["narrator-6"],
        [VoiceType.ON_CASE_OPEN] = ["narrator-7"],
        [VoiceType.ON_1ST_FLOOR_CABINET_ENTRY] = ["narrator-8", "narrator-9", "narrator-10", "narrator-11", "narrator-12", "narrator-13"],
        [VoiceType.ON_2ND_FLOOR_CABINET_ENTRY] = ["narrator-14", "narrator-15", "narrator-16"],
        [VoiceType.ON_3D_FLOOR_CABINET_ENTRY] = ["narrator-20", "narrator-18", "narrator-19"],
        [VoiceType.ON_START_MINIGAME] = ["narrator-21"],
        [VoiceType.ON_START_CHOOSE_SWIMSUIT] = ["narrator-17"],
    };

    public static float Play(VoiceType type) => Play(type, Chance.Range(0, lines[type].Length));

    /// <param name="index">The number of the line; a number beyond the last line plays nothing.</param>
    public static float Play(VoiceType type, int index) =>
        index >= lines[type].Length || AudioController.GetGroup(StreamGroup.VOICE).IsSoundPlayingAny()
            ? 0
            : AudioController.Play(lines[type][index]).Group(StreamGroup.VOICE).After(ExclamationPlayer.UntilQuiet).Start().TimeLeft;
}
