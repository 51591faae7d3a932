namespace Common.Kit.Panels;

public sealed partial class PullPanel
{
    /// <summary>The time in which the child can pull things out, until one of them has come to one of the places.</summary>
    sealed class Turn(PullPanel panel, IReadOnlyList<DragZoneObject> places, bool whenLetGo, float reach)
    {
        /// <summary>The thing that has arrived; null until then.</summary>
        public PulledThing? Arrived { get; private set; }

        /// <summary>The point in the world where that thing comes to rest.</summary>
        public Vector2 Rest { get; private set; }

        /// <summary>Gives a thing that was pulled out its places. It arrives at a touch, unless it has to be let go there.</summary>
        public void Begin(int id, Node node)
        {
            var (thing, targets) = (node.Require<DragNDrop2D>(), node.Require<DragNDrop2DByTargets>());
            targets.SetTargets(places.Select(place => place.DragZone));
            if (!whenLetGo && reach == 0) targets.OnCompleteDragToTarget += Touch;

            void Touch(DragNDrop2DTarget target)
            {
                targets.OnCompleteDragToTarget -= Touch;
                if (Arrived == null && thing.IsDragged && PlaceOf(target) is { } place) Arrive(thing, place, place.Node.WorldPosition);
            }
        }

        /// <summary>Lets a thing arrive that was let go at a place. Returns false for one that has missed.</summary>
        public bool Drop(DragNDrop2D thing)
        {
            if (Arrived != null) return true;
            var place = reach > 0
                ? places.Where(place => Distance(place) <= reach || place.DragZone.Has(thing.Goal)).MinBy(Distance)
                : TargetOf(thing.Node.Require<DragNDrop2DByTargets>()) is { } target ? PlaceOf(target) : null;
            if (place == null) return false;
            Arrive(thing, place, whenLetGo ? thing.Goal : place.Node.WorldPosition);
            return true;

            float Distance(DragZoneObject place) => Vector2.Distance(place.Node.WorldPosition, thing.Goal);

            // What stays exactly where it is let go has to lie in the place itself.
            DragNDrop2DTarget? TargetOf(DragNDrop2DByTargets targets) => whenLetGo ? targets.ReachedTarget : targets.DropTarget;
        }

        /// <summary>Lets a thing that was only tapped fly to the first place.</summary>
        public void Fly(DragNDropButton button)
        {
            panel.Listen(false);
            panel.IsFlying = true;
            var (thing, place) = (panel.handler.TakeOut(button), places[0]);
            thing.FlyTo(place.Node.WorldPosition).OnDone(() => Arrive(thing, place, place.Node.WorldPosition));
        }

        void Arrive(DragNDrop2D thing, DragZoneObject place, Vector2 rest)
        {
            thing.EnableDrag(false);
            (Arrived, Rest) = (new(panel.IdOf(panel.handler.LastButton!), thing.Node, place), rest);
        }

        DragZoneObject? PlaceOf(DragNDrop2DTarget target) => places.FirstOrDefault(place => place.DragZone == target);
    }
}
