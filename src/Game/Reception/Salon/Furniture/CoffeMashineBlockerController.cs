using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon.Furniture;

/// <summary>The body of the drinks machine: who misses a button by a little moves nothing that stands behind.</summary>
public sealed class CoffeMashineBlockerController : StationaryActivity, IDragHitPriority
{
    public int HitIndexDrag { get; init; }

    static FloorIController? Floor => ScriptsController.Instance?.floorController as FloorIController;

    public override void Action(ActivityTaker? taker) => Floor?.CoffeGameFocusOn();

    public override void BreakAction(ActivityTaker? taker) => Floor?.CoffeGameFocusOff();
}
