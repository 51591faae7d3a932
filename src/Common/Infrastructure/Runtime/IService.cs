namespace Common.Infrastructure;

/// <summary>Marks a service of which each scene has one.</summary>
public interface IService;
