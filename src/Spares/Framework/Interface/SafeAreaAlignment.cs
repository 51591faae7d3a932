namespace Spares.Framework;

/// <summary>An <see cref="Alignment"/> that also keeps its node away from notches and round corners.</summary>
public sealed class SafeAreaAlignment : Alignment
{
    /// <summary>Whether the node is aligned to the safe area; otherwise to the whole screen.</summary>
    public bool relativeSafeArea { get; set; } = true;

    protected override Box Area => relativeSafeArea ? SafeAreaContainer.World : base.Area;
}
