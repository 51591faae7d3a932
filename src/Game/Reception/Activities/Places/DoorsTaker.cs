/*
 * Slides the leaves open while dolls are near and shut once the last has gone. Trigger events keep
 * the set of dolls in reach, an activity put on the doors opens them directly, and both paths end
 * in Set, which alone moves the leaves.
 */
using Game.Reception.Visitors;

namespace Game.Reception.Activities.Places;

/// <summary>Doors that slide open for every doll that comes near, and close behind it.</summary>
public sealed class DoorsTaker : ActivityTaker, ITriggerEnter, ITriggerExit
{
    const float Seconds = 0.45f;

    readonly HashSet<PersonageController> near = [];

    /// <summary>The leaves, and how far each slides.</summary>
    public required (Node Node, float Slide)[] Leaves { get; init; }

    public bool isOpened { get; private set; }

    public override void Action(Activity target) => Set(true);

    protected override void Left(Activity target) => Set(near.Count > 0);

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        near.Add(doll);
        Set(true);
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        near.Remove(doll);
        // A doll still on the doors holds them open; Left then decides by the set.
        if (near.Count == 0 && CurrentActivity == null) Set(false);
    }

    public void Toggle() => Set(!isOpened);

    void Set(bool open)
    {
        // Each slide is relative to the leaf's present X, so opening twice would push the leaves
        // one slide too far.
        if (isOpened == open) return;
        isOpened = open;
        AudioController.PlaySound("door", volume_override: 0.5f);
        foreach (var (leaf, slide) in Leaves) leaf.MoveXTo(leaf.X + (open ? slide : -slide), Seconds).With(Ease.InOutSine);
    }
}
