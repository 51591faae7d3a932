namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>A bottle of oil that the doll can wish for. It reports when some oil was poured.</summary>
interface IOilDropTaskNotifier
{
    event Action? OnTaskCompleted;

    void NotifyAboutStart();
}

sealed record AromaticOilTaskData(IOilDropTaskNotifier OilDropTaskNotifier, EmojiReactionData EmojiReactionData);

/// <summary>A wish for one scent, another one each time. Other scents don't fulfil it.</summary>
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
