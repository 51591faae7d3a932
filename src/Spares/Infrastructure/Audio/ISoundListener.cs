namespace Spares.Infrastructure;

/// <summary>Marks a component whose node makes a <see cref="TriggerSound"/> play.</summary>
public interface ISoundListener;
