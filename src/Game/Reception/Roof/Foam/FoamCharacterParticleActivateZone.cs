/*
 * Counts for each doll how many of its colliders are inside the trigger, because a doll may enter
 * with several. Foam starts with the first collider and stops with the last. OnStart subscribes
 * the two handlers, and OnDestroy removes them and clears the counts.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Roof.Foam;

/// <summary>Covers a doll with foam as long as any part of it is inside the zone.</summary>
public sealed class FoamCharacterParticleActivateZone(TriggerObserver trigger) : Component
{
    readonly Dictionary<PersonageController, int> countOfPersonageCollisions = [];

    protected override void OnStart()
    {
        trigger.OnTriggerEnter += HandleTriggerEnter;
        trigger.OnTriggerExit += HandleTriggerExit;
    }

    protected override void OnDestroy()
    {
        trigger.OnTriggerEnter -= HandleTriggerEnter;
        trigger.OnTriggerExit -= HandleTriggerExit;
        countOfPersonageCollisions.Clear();
    }

    public void HandleTriggerEnter(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        var count = countOfPersonageCollisions.GetValueOrDefault(doll);
        // With two colliders the count goes from 0 to 1 to 2, and only the first step starts the
        // foam.
        if (count == 0) doll.ParticleController.PlayFoamParticle(true);
        countOfPersonageCollisions[doll] = count + 1;
    }

    public void HandleTriggerExit(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        // An exit must follow an enter of the same doll; otherwise this throws.
        if (!countOfPersonageCollisions.TryGetValue(doll, out var count)) throw new ArgumentException("PersonageController not found");
        countOfPersonageCollisions[doll] = count - 1;
        if (count > 1) return;
        // Removing the doll at zero keeps only dolls inside the zone in the dictionary.
        countOfPersonageCollisions.Remove(doll);
        doll.ParticleController.PlayFoamParticle(false);
    }
}
