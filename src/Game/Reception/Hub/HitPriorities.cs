namespace Game.Reception.Hub;

/// <summary>What can be tapped. Of several things under the finger the one with the highest number is meant; 2 blocks taps.</summary>
public interface ITapIndexPrioryty
{
    interface IPointerClickHandler { int HitIndexTap { get; } }
}

/// <summary>What can be picked up. The highest number is meant; 2 blocks dragging.</summary>
public interface IDragHitPriority { int HitIndexDrag { get; } }

/// <summary>Where something can be dropped. The highest number is meant; 2 refuses the drop.</summary>
public interface IDropHitPriority { int HitIndexDrop { get; } }
