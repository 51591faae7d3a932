/*
 * Asks for cooling when the temperature is at least 0.35, and completes once a change leaves it at
 * 0.35 or below.
 */
namespace Game.MiniGames.Pool.Sauna.Wishes;

sealed class DecreaseTemperatureTask(ITemperatureNotifier temperature) : TemperatureTask(temperature, "wish-cooler")
{
    protected override bool CheckTemperature(float current) => current <= TemperatureThreshold;

    protected override bool CanCall(float current) => current >= TemperatureThreshold;
}
