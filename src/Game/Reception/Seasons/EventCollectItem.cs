/*
 * Hides the thing on creation, shows it on start and then turns it a little now and then in a
 * coroutine. Taps arrive through one event to which each enabled thing subscribes, so the handler
 * first checks whether this one was hit. A hit stops the wobble, fades the picture, saves the id
 * for today and pays the currency.
 */
using Game.Reception.Hub;

namespace Game.Reception.Seasons;

/// <summary>A small thing of a feast that lies on the floor. It wobbles now and then; a tap takes it, once a day.</summary>
public sealed class EventCollectItem : Component, ITapIndexPrioryty.IPointerClickHandler, IDragHitPriority
{
    const float FirstWobble = 3, NextWobble = 10, WobbleSeconds = 0.3f, FadeSeconds = 0.1f;
    const int MostDegrees = 15, Wobbles = 4;

    Sprite spriteRenderer = null!;
    Collider collider = null!;
    Tween? animation;
    Routine? wobbling;

    public int HitIndexTap => 50;

    /// <summary>Blocks dragging, so that a doll behind the thing is not picked up instead.</summary>
    public int HitIndexDrag => HitChecker.Blocker;

    public required ResourceType type { get; init; }
    public required string uniqueID { get; init; }
    public required Sprite Shadow { get; init; }
    public int countToAdd { get; init; } = 1;

    public bool IsActive { get; private set; }

    protected override void OnCreate()
    {
        // The sprite and the collider must be on the node before this component; EventItemSetter
        // adds them first.
        spriteRenderer = Node.Require<Sprite>();
        collider = Node.Require<Collider>();
        (spriteRenderer.Enabled, collider.Enabled, Shadow.Enabled) = (false, false, false);
    }

    protected override void OnEnable() => HitChecker.startTap += Action;

    protected override void OnDisable() => HitChecker.startTap -= Action;

    protected override void OnStart() => Activate();

    public void Activate()
    {
        if (IsActive) return;
        Show(true);
        wobbling = Run(Wobble());
    }

    public void Deactivate()
    {
        if (IsActive) Show(false);
    }

    void Show(bool visible) =>
        (IsActive, spriteRenderer.Enabled, collider.Enabled, Shadow.Enabled) = (visible, visible, visible, visible);

    IEnumerator Wobble()
    {
        yield return Wait.Seconds(FirstWobble);
        for (; ; )
        {
            Animation();
            yield return Wait.Seconds(NextWobble);
        }
    }

    public void Animation() =>
        animation = Node.TurnTo(Chance.Range(-MostDegrees, MostDegrees), WobbleSeconds).Loop(Wobbles, LoopMode.BackAndForth);

    void Action()
    {
        // Without a controller or hit checker the comparison is with null, so the tap is ignored.
        if (!IsActive || ScriptsController.Instance?.hitChecker?.eventObject != this) return;
        wobbling?.Stop();
        animation?.Kill();
        AudioController.PlaySound("star");
        Particles.Show(Effects.Stars, Node.WorldPosition, order: spriteRenderer.SortingOrder + 5);
        // These go off before the fade starts, so that a second tap within its 0.1 seconds can't
        // pay again; the sprite alone stays enabled until the fade is done.
        collider.Enabled = IsActive = Shadow.Enabled = false;
        spriteRenderer.FadeTo(0, FadeSeconds).OnDone(() => spriteRenderer.Enabled = false);
        // From now on ItemSave.Check is false for this id, so EventItemSetter leaves the thing out
        // until the day changes.
        ItemSave.Save(uniqueID);
        ResourceSystem.GetResource(type).Count += countToAdd;
        ResourceViewInteractive.Accrue(countToAdd, type, Node.WorldPosition);
    }
}
