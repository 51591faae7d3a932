namespace Engine.Hosts;

public sealed class WindowHost(string title)
{
    public int Run(string scene) => throw new NotImplementedException(title + scene);
}
