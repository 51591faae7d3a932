namespace Common.Kit.Lessons;

/// <summary>The first lessons of a new player, in their order. The number of the next one is saved.</summary>
public enum TutorialSteps : byte
{
    ShowBottomPanel = 0,
    ClickToCreateFirstDoll = 1,
    ClickToCreateCommonDoll = 2,
    ClickToRandomSkin = 3,
    TapToSkin = 4,
    CompleteSkin = 5,
    SwipeAvatarToWorld = 6,
    SwipeToWishPosition = 7,
    ShowFirstOpenZone = 8,
    TapToIndicatorFirstZone = 9,
    SwipeAvatarToPositionInFirstZone = 10,
    ABTest_QuickEntryGame_PlayButton_InFirstZone = 11,
    ABTest_QuickEntryGame_AvatarButton_InFirstZone = 12,
    Finish = 13,
}
