namespace Common.Infrastructure;

/// <summary>The services of one scene.</summary>
public sealed class SceneContext : ContextBase;
