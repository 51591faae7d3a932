namespace Spares.Infrastructure;

/// <summary>Marks what a <see cref="TriggerSound"/> sounds for.</summary>
public interface ISoundListener;
