namespace Common.Infrastructure;

/// <summary>The groups of sounds, as the settings list them. Exclamations are what dolls call out.</summary>
public enum StreamGroup { FX, VOICE, MUSIC, EXCLAMATIONS }
