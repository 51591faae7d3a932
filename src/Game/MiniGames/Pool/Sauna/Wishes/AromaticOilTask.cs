namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>A bottle that can be wished for.</summary>
interface IOilDropTaskNotifier
{
    event Action? OnTaskCompleted;

    void NotifyAboutStart();
}

sealed record AromaticOilTaskData(IOilDropTaskNotifier OilDropTaskNotifier, EmojiReactionData EmojiReactionData);

/// <summary>A wish for one scent, another each time. No other bottle will do.</summary>
sealed class AromaticOilTask(IReadOnlyList<AromaticOilTaskData> aromaticOilTaskData) : Task
{
    AromaticOilTaskData currentTaskData = aromaticOilTaskData[0];

    public override EmojiReactionData EmojiReaction => currentTaskData.EmojiReactionData;

    protected override void OnActivatedTask()
    {
        currentTaskData = Chance.Pick(aromaticOilTaskData);
        currentTaskData.OilDropTaskNotifier.NotifyAboutStart();
        currentTaskData.OilDropTaskNotifier.OnTaskCompleted += Complete;
    }

    protected override void OnCompletedTask() => currentTaskData.OilDropTaskNotifier.OnTaskCompleted -= Complete;
}
