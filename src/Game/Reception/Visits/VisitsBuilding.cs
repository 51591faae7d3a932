using Game.Reception.Hub;
using Game.Reception.Indicators;
using Game.Reception.Salon;
using Game.Reception.Salon.Furniture;
using Game.Reception.Visits.Tasks;

namespace Game.Reception.Visits;

/// <summary>Everything that visitors of the first floor need: a way to the desk, a gift, their task, and what points at them.</summary>
static class VisitsBuilding
{
    /// <summary>The shortest and the longest time until the next visitor comes, in seconds.</summary>
    const float Soonest = 10, Latest = 25;

    /// <summary>The offset from the visitor's feet to the point over its head.</summary>
    static readonly Vector2 overHead = new(0, 3.5f);

    /// <summary>The gift's place on the desk, from the desk's foot.</summary>
    static readonly Vector2 onDesk = new(0.75f, 1.55f);

    /// <param name="hall">The hall with the desk and the doors.</param>
    public static void AddVisits(this Node root, ScriptsController floor, Node hall)
    {
        var visits = root.Add("Visits");
        var doors = hall.GetBelow<DoorsTaker>()!;
        var desk = hall.Find("reception-desk")!;
        Node[] way = [.. SalonLayout.WayToDesk.Select(place => visits.Add("Way", place))];
        var target = visits.Add("Waiting visitor", way[^1].Position + overHead);
        var tasks = visits.Add(new TaskController());
        var panel = TaskPanel.AddTo(root, VisitorTasks.All);
        var order = desk.Require<Sprite>().SortingOrder;
        VisitorsController visitors = null!;

        var indication = visits.Add(new VisitorIndication
        {
            _visitorTarget = target, Template = IndicatorBuilding.MakeVisitor,
            RemoteTemplate = parent => IndicatorBuilding.MakeRemoteVisitor(parent,
                look: () => visitors.CurrentVisitor?.SkinController.GetSkinVariant() ?? SkinVariant.Default,
                wish: () => TaskView.IconOf(tasks.Task.ID)),
        });
        var balls = visits.Add(new BallsIndication
        {
            Template = IndicatorBuilding.MakeBall,
            _activeMasterBallsContainer = visits.Add(
                new ActiveMasterBallsContainer { _demarcationPoint = visits.Add("Middle", new(0, SalonLayout.Hall.CameraY)) }),
        });
        visits.Add(new MasterBallAndVisitorMediator { _ballsIndication = balls, _visitorIndication = indication });
        floor.cameraFollow.Node.Add(new LookAtIndicator { _visitorIndication = indication, _ballsIndication = balls });
        root.AddIndicators(floor, _ => [indication, balls]);
        visitors = visits.Add(new VisitorsController
        {
            visitorSpawnCondition = visits.Add(new VisitorSpawnCondition()),
            visitorsFabric = visits.Add(
                new VisitorsFabric { spawnPoint = way[0], dollSkinData = DollDataAsset.Uncommon, Tapped = indication.Press }),
            pathContainer = visits.Add(new PathContainer { path = way }),
            taskController = tasks, taskPanel = panel, visitorIndication = indication,
            door = doors.Node.Add(new Door { Leaves = doors }),
            delayedCallComponent = visits.Add(new DelayedCallComponent { MinDelay = Soonest, MaxDelay = Latest, Enabled = false }),
            box = Box.AddTo(desk, onDesk, order + 12),
        });
        floor.Node.Require<StartupCameraFollowAction>()
            ._cameraFollowFocusElements.Add(visits.Add(new TaskCameraFollow { Index = -1, _target = target }));
    }
}
