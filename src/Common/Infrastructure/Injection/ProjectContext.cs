namespace Common.Infrastructure;

/// <summary>The services that every scene may use.</summary>
public sealed class ProjectContext : ContextBase;
