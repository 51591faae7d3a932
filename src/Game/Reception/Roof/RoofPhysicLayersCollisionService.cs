using Game.Kit.Extensions;

namespace Game.Reception.Roof;

/// <summary>On the roof, foam touches dolls and nothing else, and dolls pass each other and what stands about.</summary>
sealed class RoofPhysicLayersCollisionService : Component
{
    public const int FoamZone = 2, SpecialInteractiveObjects = 10, Player = 11, Obstacles = 12, FoamLine1 = 13, FoamLine2 = 14, FoamLine3 = 15;

    protected override void OnStart() => Ignore(true);

    protected override void OnDestroy() => Ignore(false);

    static void Ignore(bool ignore)
    {
        Physics.IgnoreLayers(Obstacles, Obstacles, ignore);
        Physics.IgnoreLayers(SpecialInteractiveObjects, Obstacles, ignore);
        Physics.IgnoreLayers(SpecialInteractiveObjects, Player, ignore);
        PhysicsExtensions.IgnoreAllCollision2DExcept(ignore, FoamZone, Player);
        foreach (var foam in (ReadOnlySpan<int>)[FoamLine1, FoamLine2, FoamLine3]) PhysicsExtensions.IgnoreAllCollision2DExcept(ignore, foam);
    }
}
