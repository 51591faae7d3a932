using Game.Reception.Activities;
using Game.Reception.Hub;
using Game.Reception.Salon.Furniture;

namespace Game.Reception.Salon;

/// <summary>The first floor, where the drinks machine can have the player's whole attention.</summary>
public sealed class FloorIController : ReceptionController
{
    const float AboveMachine = 3;

    /// <summary>The machine's body; a tap on it begins and ends the nearer look.</summary>
    public CoffeMashineBlockerController? Machine { get; set; }

    protected override void OnEnable()
    {
        base.OnEnable();
        MovableActivity.startDrag += OnStartMoveActivity;
        HitChecker.endTap += LookElsewhere;
    }

    protected override void OnDisable()
    {
        MovableActivity.startDrag -= OnStartMoveActivity;
        HitChecker.endTap -= LookElsewhere;
        base.OnDisable();
    }

    /// <summary>Centres the view on the machine, hides the interface, and keeps the floor from being dragged.</summary>
    public void CoffeGameFocusOn()
    {
        var floor = ScriptsController.Instance!;
        floor.dollListController?.Panel.Hide();
        floor.cameraFollow.Stop();
        var place = Machine!.Node.WorldPosition;
        floor.cameraFollow.StartMove(place.X, place.Y + AboveMachine, useTween: false, useClamp: true); // the view stops at the world's end
        floor.cameraMoving.Stop();
        floor.UIController.ShowUIElements(false);
    }

    public void CoffeGameFocusOff()
    {
        var floor = ScriptsController.Instance!;
        floor.UIController.ShowUIElements(true);
        floor.cameraMoving.Play();
    }

    /// <summary>Ends the nearer look as soon as a thing is dragged, such as the drink.</summary>
    void OnStartMoveActivity(Activity thing)
    {
        if (Machine is { isActive: true }) Machine.Toggle();
    }

    void LookElsewhere()
    {
        var touch = ScriptsController.Instance!.hitChecker;
        if (Machine is { isActive: true } && touch.IsTap && touch.targetToTap != Machine && touch.targetCoffeButton == null)
            Machine.Toggle();
    }
}
