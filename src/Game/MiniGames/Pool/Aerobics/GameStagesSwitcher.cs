/*
 * Counts the completed stages from 0 and raises one event per switch: with three stages, the third
 * call reports the end instead of a change.
 */
namespace Game.MiniGames.Pool.Aerobics;

sealed class GameStagesSwitcher(GameStageDataProvider provider)
{
    public event Action? OnStageChanged, OnAllStagesCompleted;

    public int StagesCompleted { get; private set; }

    public GameStageData Current => provider.GetStageData(StagesCompleted);

    public void SwitchStage()
    {
        if (++StagesCompleted == provider.StagesCount) OnAllStagesCompleted?.Invoke();
        else OnStageChanged?.Invoke();
    }
}
