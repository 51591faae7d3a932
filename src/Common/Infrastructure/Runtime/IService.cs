namespace Common.Infrastructure;

/// <summary>Marks a kind of service, of which a scene has one.</summary>
public interface IService;
