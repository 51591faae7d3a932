/*
 * Asks for warmth when the temperature is at most 0.35, and completes once a change leaves it at
 * 0.35 or above.
 */
namespace Game.MiniGames.Pool.Sauna.Wishes;

sealed class IncreaseTemperatureTask(ITemperatureNotifier temperature) : TemperatureTask(temperature, "wish-warmer")
{
    protected override bool CheckTemperature(float current) => current >= TemperatureThreshold;

    protected override bool CanCall(float current) => current <= TemperatureThreshold;
}
