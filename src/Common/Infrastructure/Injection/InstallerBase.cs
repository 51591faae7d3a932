namespace Common.Infrastructure;

/// <summary>Makes the services of a scene and puts them into its container.</summary>
public abstract class InstallerBase : Component
{
    public abstract void Install(DIContainer container);
}
