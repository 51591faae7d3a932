namespace Game.Reception.Hub;

/// <summary>
/// A thing that can be tapped. Of several things under the finger the one with the highest number is meant; 2 blocks taps.
/// </summary>
public interface ITapIndexPrioryty
{
    interface IPointerClickHandler { int HitIndexTap { get; } }
}

/// <summary>A thing that can be picked up. Of several, the one with the highest number is meant; 2 blocks dragging.</summary>
public interface IDragHitPriority { int HitIndexDrag { get; } }

/// <summary>A place where something can be dropped. Of several, the one with the highest number is meant; 2 refuses the drop.</summary>
public interface IDropHitPriority { int HitIndexDrop { get; } }
