namespace Ovra;

/// <summary>The same, but never behind a notch or a round corner.</summary>
public sealed class SafeAreaAlignment : Alignment
{
    /// <summary>Off, it keeps to the whole screen.</summary>
    public bool relativeSafeArea { get; set; } = true;

    protected override Box Area => relativeSafeArea ? SafeAreaContainer.World : base.Area;
}
