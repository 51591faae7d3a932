namespace Game.MiniGames.Pool.Sauna;

interface ITemperatureNotifier
{
    float CurrentTemperature { get; }
    float Min { get; }
    float Max { get; }

    event Action? OnTemperatureChanged;
}

interface ITemperatureHandler
{
    float CurrentTemperature { get; set; }
}

/// <summary>How warm the cabin is. Only what the child does changes it.</summary>
sealed class Temperature(float start, float min = 0, float max = 1) : ITemperatureNotifier, ITemperatureHandler
{
    /// <summary>Also called when the temperature was at its limit already: a stone was thrown all the same.</summary>
    public event Action? OnTemperatureChanged;

    public float Min => min;
    public float Max => max;

    public float CurrentTemperature
    {
        get;
        set
        {
            field = Math.Clamp(value, min, max);
            OnTemperatureChanged?.Invoke();
        }
    } = start;
}

static class TemperatureShare
{
    extension(ITemperatureNotifier temperature)
    {
        /// <summary>From 0, the coldest, to 1.</summary>
        public float Share => temperature.Max <= temperature.Min
            ? 0
            : Math.Clamp((temperature.CurrentTemperature - temperature.Min) / (temperature.Max - temperature.Min), 0, 1);
    }
}
