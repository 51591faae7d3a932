namespace Ovra;

/// <summary>The file formats of text tables.</summary>
public enum TextFormat : byte { none, JsonSingleRoot, XmlSingleRoot, Obsolete, JsonSeveralRoot, XmlSeveralRoot }
