namespace Common.Characters.Voices;

/// <summary>The moments to which the narrator has something to say.</summary>
public enum VoiceType
{
    ON_DRAG = 0, ELEVATOR = 1, ON_OPEN_BALL = 2, ON_MTSTERY_BALL_OPEN = 3, ON_CASE_OPEN = 4,
    ON_1ST_FLOOR_CABINET_ENTRY = 5, ON_2ND_FLOOR_CABINET_ENTRY = 6, ON_3D_FLOOR_CABINET_ENTRY = 7,
    ON_START_MINIGAME = 8, ON_START_CHOOSE_SWIMSUIT = 9,
}
