namespace Ovra;

/// <summary>How the text tables are written.</summary>
public enum TextFormat : byte { none, JsonSingleRoot, XmlSingleRoot, Obsolete, JsonSeveralRoot, XmlSeveralRoot }
