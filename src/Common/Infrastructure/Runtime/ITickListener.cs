namespace Common.Infrastructure;

public interface ITickListener
{
    /// <summary>Once a frame, with the seconds of game time since the last one.</summary>
    void Tick(float deltaTime);
}
