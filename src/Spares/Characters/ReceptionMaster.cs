namespace Spares.Characters;

/// <summary>A figure that belongs to the furniture and plays one small animation after the other.</summary>
public sealed class ReceptionMaster : Component
{
    public IReadOnlyList<string> idleAnimations { get; init; } = ["idle_0", "idle_1", "idle_2", "idle_3"];

    protected override void OnStart()
    {
        if (idleAnimations.Count > 0) Run(Live());
    }

    IEnumerator Live()
    {
        var doll = Node.Require<Skeleton>();
        while (true)
        {
            var next = Chance.Pick(idleAnimations);
            if (doll.Playing()?.Animation != next) doll.Play(next);
            yield return Wait.Seconds(doll.Data.Find(next, doll.View).Duration);
        }
    }
}
