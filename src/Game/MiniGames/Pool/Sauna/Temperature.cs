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

/// <summary>The cabin's temperature, which only the child's actions change.</summary>
sealed class Temperature(float start, float min = 0, float max = 1) : ITemperatureNotifier, ITemperatureHandler
{
    /// <summary>
    /// The temperature was changed. Also raised when it was at its limit already, because a thrown stone counts all the same.
    /// </summary>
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
        /// <summary>The temperature as a share, from 0 for the coldest to 1.</summary>
        public float Share => temperature.Max <= temperature.Min
            ? 0
            : Math.Clamp((temperature.CurrentTemperature - temperature.Min) / (temperature.Max - temperature.Min), 0, 1);
    }
}
