/*
 * Moves a dress along its parent's x axis only: PickUp stores the grip, Follow applies it, and
 * Drop swings the dress upright, with cameraMoving stopped in between.
 */
using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>A dress on its rail: it slides along and stays where it is left.</summary>
public sealed class HangerDressActivity : MovableActivity
{
    const float Reach = 0.45f, Sway = 12;

    float home, grip;

    protected override void OnStart() => home = Node.X;

    protected override void PickUp()
    {
        // Keeping this distance stops the dress from jumping to the finger's middle.
        grip = Node.X - Finger;
        AudioController.PlaySound("cloth");
        ScriptsController.Instance!.cameraMoving.Stop();
    }

    float Finger => Node.Parent!.FromWorld(HitChecker.Finger).X;

    protected override void Follow()
    {
        var x = Math.Clamp(Finger + grip, home - Reach, home + Reach);
        // Needs the old X, so it comes before the move: a step of 0.1 to the left adds 4.8
        // degrees, and 0.85 lets the tilt fade.
        Node.Rotation = Math.Clamp(Node.Rotation * 0.85f + (Node.X - x) * Sway * 4, -Sway, Sway);
        Node.X = x;
    }

    protected override void Drop()
    {
        Node.TurnTo(0, 0.6f).With(Ease.OutBack);
        ScriptsController.Instance!.cameraMoving.Play();
    }
}
