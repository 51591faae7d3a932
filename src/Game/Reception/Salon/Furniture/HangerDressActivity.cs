using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>A dress on its rail: it slides along and stays where it is left.</summary>
public sealed class HangerDressActivity : MovableActivity
{
    const float Reach = 0.45f, Sway = 12;

    float home, grip;

    protected override void OnStart() => home = Node.X;

    protected override void OnEnable()
    {
        HitChecker.startDrag += PickUp;
        HitChecker.drag += Slide;
        HitChecker.endTap += Drop;
    }

    protected override void OnDisable()
    {
        HitChecker.startDrag -= PickUp;
        HitChecker.drag -= Slide;
        HitChecker.endTap -= Drop;
    }

    void PickUp()
    {
        if (ScriptsController.Instance?.hitChecker.targetToDrag != this) return;
        isThisObject = true;
        grip = Node.X - Finger;
        AudioController.PlaySound("cloth");
        ScriptsController.Instance.cameraMoving.Stop();
    }

    float Finger => Node.Parent!.FromWorld(HitChecker.Finger).X;

    void Slide()
    {
        if (!isThisObject) return;
        var x = Math.Clamp(Finger + grip, home - Reach, home + Reach);
        Node.Rotation = Math.Clamp(Node.Rotation * 0.85f + (Node.X - x) * Sway * 4, -Sway, Sway);
        Node.X = x;
    }

    void Drop()
    {
        if (!isThisObject) return;
        isThisObject = false;
        Node.TurnTo(0, 0.6f).With(Ease.OutBack);
        ScriptsController.Instance!.cameraMoving.Play();
    }
}
