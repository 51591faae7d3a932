namespace Game.Reception.Hub;

/// <summary>A place that may deserve the player's first look at a floor.</summary>
public interface ICameraFollowFocus
{
    /// <summary>The order of the places. The lowest one that needs the look gets it.</summary>
    int Index { get; }
    bool IsNeedFocus();
    Node GetFocusTarget();
}
