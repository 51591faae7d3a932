namespace Ovra;

/// <summary>What a marked method gets from the hidden menu, and gives back.</summary>
public enum HiddenMenuExtension
{
    /// <summary>A <see cref="System.Text.StringBuilder"/>, to which it adds lines of information.</summary>
    BuildInfo = 0,

    /// <summary>A row, to which it adds one control.</summary>
    Utility = 1,

    /// <summary>The column of all rows, to which it adds one line.</summary>
    GUILine = 2,

    /// <summary>The whole content and its height so far. It adds something below and returns the new height.</summary>
    GUIBlock = 3,

    /// <summary>Nothing: the menu closes.</summary>
    OnClosed = 4,
}

/// <summary>A public static method marked so adds something of its own to the hidden menu.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HiddenMenuExtensionAttribute(HiddenMenuExtension type) : Attribute
{
    public HiddenMenuExtension type { get; } = type;

    /// <summary>Higher ones stand first.</summary>
    public int priority { get; init; }
}
