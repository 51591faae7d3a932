using Game.Reception.Visitors;

namespace Game.Reception.Hub;

/// <summary>A tap on empty floor sends the served doll there.</summary>
public sealed class SetFloorPositionController : Component;
