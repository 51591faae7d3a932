/*
 * Slides the leaves between their closed and open places. Three things keep them open: a held tap,
 * a doll in the trigger, or a current activity. Whatever may change one of these calls Renew,
 * which weighs all three afresh, and Set acts only when the answer differs.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Salon.Furniture;

/// <summary>Doors that slide open for every doll that comes near, and close behind it.</summary>
public sealed class DoorsTaker : ActivityTaker, ITriggerEnter, ITriggerExit
{
    const float Seconds = 0.45f;

    /// <summary>
    /// Being a set, it counts a doll once however often it enters.
    /// </summary>
    readonly HashSet<PersonageController> near = [];
    float[] closed = [];

    /// <summary>The leaves, and how far each slides.</summary>
    public required (Node Node, float Slide)[] Leaves { get; init; }

    public bool isOpened { get; private set; }

    /// <summary>True while a tap keeps the doors open, without a doll.</summary>
    public bool IsHeld { get; set { field = value; Renew(); } }

    /// <summary>
    /// Set indexes this array, so it must be filled before the doors first move. Targets are
    /// reckoned from it: a leaf closed at 2 with a slide of 1.3 opens to 3.3.
    /// </summary>
    protected override void OnStart() => closed = [.. Leaves.Select(leaf => leaf.Node.X)];

    public override void Action(Activity target) => Renew();

    protected override void Left(Activity target) => Renew();

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        near.Add(doll);
        Renew();
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Node.GetInParents<PersonageController>() is not { } doll) return;
        near.Remove(doll);
        Renew();
    }

    void Renew() => Set(IsHeld || near.Count > 0 || CurrentActivity != null);

    void Set(bool open)
    {
        if (isOpened == open) return;
        isOpened = open;
        AudioController.PlaySound("door", volume_override: 0.5f);
        for (var i = 0; i < Leaves.Length; i++)
        {
            var (leaf, slide) = Leaves[i];
            // The doors may turn back halfway; the old tween would pull against the new one.
            leaf.KillTweens();
            leaf.MoveXTo(closed[i] + (open ? slide : 0), Seconds).With(Ease.InOutSine);
        }
    }
}
