/*
 * Lets the player tap or toss a ball about the hall. PickUp and Follow keep it at the finger; Drop
 * bounces it after a tap or else starts the fall, which OnUpdate watches until DownChecker reports
 * the floor. Taps and landings both end in Bounce, which aims at rest.
 */
using Game.Reception.Dolls;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Activities.Items;

/// <summary>A ball, which hops at a tap, and flies on and lands when it is thrown.</summary>
public sealed class BallActivity : MovableActivity
{
    Vector2 grip;
    bool isFlying;
    /// <summary>
    /// In world units; null until the first PickUp, and Bounce does nothing till then.
    /// </summary>
    Vector2? rest;

    DownChecker Fall => field ??= Node.Require<DownChecker>();

    static ReceptionController Floor => ScriptsController.Instance!.floorController;

    protected override void PickUp()
    {
        RaiseStartDrag();
        Node.KillTweens();
        Fall.Catch();
        isFlying = false;
        // Set only while null: a tap in mid-hop would otherwise make a point in the air the
        // resting place.
        rest ??= Node.WorldPosition;
        grip = Node.WorldPosition - HitChecker.Finger;
    }

    protected override void Follow()
    {
        if (ScriptsController.Instance!.hitChecker.IsTap) return;
        MainSprite!.SortingOrder = FloorDepth.Carried;
        Node.WorldPosition = Inside(HitChecker.Finger + grip);
    }

    protected override void Drop()
    {
        RaiseEndDrag();
        if (ScriptsController.Instance!.hitChecker.IsTap) Bounce();
        else
        {
            Fall.StartCheck();
            isFlying = true;
        }
    }

    static Vector2 Inside(Vector2 place) =>
        Vector2.Clamp(place, new(Floor.GetMinPersXPosition(), Floor.Hall.WalkBottom), new(Floor.GetMaxPersXPosition(), Floor.Hall.Top));

    protected override void OnUpdate()
    {
        if (!isFlying) return;
        Node.WorldPosition = Inside(Node.WorldPosition);
        if (!Fall.isDown) return;
        isFlying = false;
        rest = Floor.Hall.OnFloor(Node.WorldPosition);
        MainSprite!.SortingOrder = FloorDepth.At(rest.Value.Y);
        Bounce();
    }

    void Bounce()
    {
        if (rest is not { } place) return;
        AudioController.PlaySound("boing");
        Node.KillTweens();
        // The killed turn may have left the ball askew.
        Node.Rotation = 0;
        Node.JumpTo(Node.Parent!.FromWorld(place), 1.6f, 2, 1);
        Node.TurnBy(360, 1);
    }
}
