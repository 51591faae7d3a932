using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>A button of the drinks machine.</summary>
public sealed class CoffeButton : Component, ITapIndexPrioryty.IPointerClickHandler
{
    public int HitIndexTap => 3;
}
