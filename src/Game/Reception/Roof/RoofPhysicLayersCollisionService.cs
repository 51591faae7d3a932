using Game.Reception.Hub;

namespace Game.Reception.Roof;

/// <summary>On the roof, foam meets dolls and nothing else, and clouds of wishes meet nothing.</summary>
sealed class RoofPhysicLayersCollisionService : Component
{
    protected override void OnStart() => Ignore(true);

    protected override void OnDestroy() => Ignore(false);

    static void Ignore(bool ignore)
    {
        PhysicsExtensions.IgnoreAllCollision2DExcept(ignore, FloorLayers.FoamZone, FloorLayers.Soles);
        PhysicsExtensions.IgnoreAllCollision2DExcept(ignore, FloorLayers.Clouds);
    }
}
