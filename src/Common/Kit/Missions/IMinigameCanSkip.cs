namespace Common.Kit.Missions;

/// <summary>A mini-game that a developer can end at once, as if it had been finished.</summary>
public interface IMinigameCanSkip
{
    void SkipMiniGame();
}
