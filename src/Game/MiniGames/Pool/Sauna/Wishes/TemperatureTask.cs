namespace Game.MiniGames.Pool.Sauna.Wishes;

/// <summary>
/// A wish for more or less warmth. It is checked only when the temperature changes, so a wish that is fulfilled already waits for the next
/// change.
/// </summary>
abstract class TemperatureTask(ITemperatureNotifier temperature, string emoji) : Task
{
    protected const float TemperatureThreshold = 0.35f;

    public override EmojiReactionData EmojiReaction { get; } = new(Reaction.None, Picture.Load(SaunaScene.Art[emoji]));

    public override bool IsCanCallTask => CanCall(temperature.CurrentTemperature);

    protected abstract bool CheckTemperature(float current);

    protected abstract bool CanCall(float current);

    protected override void OnActivatedTask() => temperature.OnTemperatureChanged += Check;

    protected override void OnCompletedTask() => temperature.OnTemperatureChanged -= Check;

    void Check()
    {
        if (CheckTemperature(temperature.CurrentTemperature)) Complete();
    }
}
