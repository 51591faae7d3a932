namespace Common.Kit.Values;

/// <summary>Values that all mini-games share. Times are in seconds.</summary>
public static class CommonIndents
{
    public const string FunTouchSound = "SFX_fun_movement";
    public const float ShowApplyButtonDelay = 1, HintAppearDelay = 2, HintDuration = 1.5f, ItemsReturnTime = 0.5f;
    public const int DefaultMinigameReward = 30, EventReward = 20;
}
