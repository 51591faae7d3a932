namespace Common.Infrastructure;

public static class ProjectContextLoader
{
    public const string TemplateName = "Project Context";

    /// <summary>Registers the services of the whole game. Called before the first scene.</summary>
    public static void Initialize() =>
        World.Persistent.Add(Templates.Make(TemplateName)
            ?? throw new InvalidOperationException($"There is no template \"{TemplateName}\"."));
}
