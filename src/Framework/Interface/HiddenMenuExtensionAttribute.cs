namespace Ovra;

/// <summary>What the hidden menu passes to a marked method, and what the method returns.</summary>
public enum HiddenMenuExtension
{
    /// <summary>The method gets a <see cref="System.Text.StringBuilder"/>, to which it adds lines of information.</summary>
    BuildInfo = 0,

    /// <summary>The method gets a row, to which it adds one control.</summary>
    Utility = 1,

    /// <summary>The method gets the column of all rows, to which it adds one line.</summary>
    GUILine = 2,

    /// <summary>The method gets the whole content and its height so far. It adds something below and returns the new height.</summary>
    GUIBlock = 3,

    /// <summary>The method gets nothing, and is called when the menu closes.</summary>
    OnClosed = 4,
}

/// <summary>Marks a public static method that adds something to the hidden menu.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HiddenMenuExtensionAttribute(HiddenMenuExtension type) : Attribute
{
    public HiddenMenuExtension type { get; } = type;

    /// <summary>Methods with a higher priority are called first.</summary>
    public int priority { get; init; }
}
