using Game.Reception.Indicators;

namespace Game.Reception.Visits;

/// <summary>Visitors come only when no cabinet of the floor is closed any more.</summary>
public sealed class VisitorSpawnCondition : Component
{
    public bool IsCanSpawn => MasterBallIndicationHelper.ActiveInstances.Count == 0;
}
