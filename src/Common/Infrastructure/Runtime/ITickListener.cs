namespace Common.Infrastructure;

public interface ITickListener
{
    /// <summary>Called once a frame, with the seconds of game time since the last one.</summary>
    void Tick(float deltaTime);
}
