using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Salon.EggCatching;

/// <summary>The player drags it below falling eggs. Let go, it comes down below the arch, where it goes on catching.</summary>
sealed class Basket : MovableActivity, ITriggerEnter
{
    /// <summary>A doll that stands behind it is not picked up instead.</summary>
    const int BeforeDolls = 3;

    const float DownSeconds = 0.35f;

    /// <summary>The middle of the basket while it stands, around the arch's foot.</summary>
    const float Standing = -0.1f;

    SortingGroup group = null!;
    float minX, maxX;
    bool isKnown;

    static ScriptsController Floor => ScriptsController.Instance!;

    public static Basket AddTo(Node arch, StageArt art, float minX, float maxX)
    {
        var node = arch.Add("Basket", new(0, Standing));
        var group = node.Add(new SortingGroup { SortingOrder = FloorDepth.At(arch.WorldPosition.Y + Standing) + 5 });
        art.Put(node, "basket-back", order: -1);
        art.Put(node, "basket", order: 1);
        node.Add(new BoxCollider(2.2f, 1.7f) { Offset = new(0, 0.1f), IsTrigger = true });
        return node.Add(new Basket { IsForAvatarUsed = false, HitIndexDrag = BeforeDolls, group = group, minX = minX, maxX = maxX });
    }

    protected override void PickUp()
    {
        isKnown = true;
        Floor.cameraMoving.Stop();
        Node.KillTweens();
        group.SortingOrder = FloorDepth.Carried;
        AudioController.PlaySound("egg-basket-taken");
    }

    protected override void Follow()
    {
        var view = Floor.floorController.Hall.World;
        Node.WorldPosition = Vector2.Clamp(HitChecker.Finger, view.Min, view.Max);
    }

    protected override void Drop()
    {
        Floor.cameraMoving.Play();
        Node.MoveLocalTo(new(Math.Clamp(Node.X, minX, maxX), Standing), DownSeconds).With(Ease.InQuad)
            .OnDone(() => group.SortingOrder = FloorDepth.At(Node.WorldPosition.Y) + 5);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<Egg>() is not { IsFalling: true } egg) return;
        egg.Catch(Node);
        if (!isThisObject) return; // nobody plays: it catches silently
        AudioController.PlaySound("egg-caught");
        Particles.Show(Effects.Stars with { Burst = 8, Size = (0.3f, 0.6f) }, Node.WorldPosition + new Vector2(0, 0.4f),
            order: group.SortingOrder + 1);
    }

    /// <summary>Shows that it wants to be taken.</summary>
    public void Invite()
    {
        if (!isKnown) Node.PunchPosition(new(0, 0.25f), 0.7f, 3);
    }
}
