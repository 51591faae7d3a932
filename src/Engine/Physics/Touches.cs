/*
 * Turns the contacts seen in each physics step into enter, stay and exit callbacks. During a step
 * See records each pair under one key, and then Report compares the step in which it was last seen
 * with the current one. EndAll ends touches between reports when a collider is removed. Each
 * ending goes through End, which keeps the table and the colliders' TouchCount in agreement.
 */
namespace Engine.Physics;

/// <summary>Remembers which colliders touch each other, and reports changes to their components.</summary>
static class Touches
{
    enum Change { Enter, Stay, Exit }

    sealed class Touch(Collider one, Collider other, bool isTrigger)
    {
        public readonly Collider One = one, Other = other;
        public readonly bool IsTrigger = isTrigger;
        /// <summary>
        /// The step of the last sighting. A pair seen in steps 7 and 8 but not in 9 gets Enter,
        /// Stay and then Exit.
        /// </summary>
        public int SeenAt;
        /// <summary>
        /// IsReported means that Enter was sent, so an Exit is due; IsOver means that the touch has
        /// left the table.
        /// </summary>
        public bool IsReported, IsOver;
    }

    static readonly Dictionary<(Collider, Collider), Touch> touches = [];
    static readonly List<Touch> inStep = [];
    static int step;

    /// <summary>Notes that two colliders touch in this physics step.</summary>
    public static void See(Collider a, Collider b)
    {
        var isTrigger = a.IsTrigger || b.IsTrigger;
        // Ordered by Id, so that (a, b) and (b, a) are the same touch.
        var key = a.Id < b.Id ? (a, b) : (b, a);
        if (touches.TryGetValue(key, out var touch) && touch.IsTrigger == isTrigger)
        {
            touch.SeenAt = step;
            return;
        }
        // The pair changed between trigger and collision, so the old kind ends first. Storing the
        // new touch before this would let End remove it.
        if (touch != null) End(touch);
        touches[key] = new(key.Item1, key.Item2, isTrigger) { SeenAt = step };
        a.TouchCount++;
        b.TouchCount++;
    }

    /// <summary>Reports which touches have begun, lasted or ended. Callbacks may switch off or destroy anything.</summary>
    public static void Report()
    {
        if (touches.Count == 0) return;
        // Works on a copy, because End and the callbacks change the table.
        inStep.AddRange(touches.Values);
        // All endings are told before any beginning.
        foreach (var touch in inStep)
            if (touch.SeenAt != step) End(touch);
        foreach (var touch in inStep)
        {
            // A callback earlier in this loop may have ended it.
            if (touch.IsOver) continue;
            var change = touch.IsReported ? Change.Stay : Change.Enter;
            // Set before telling, so that a touch ended by its own Enter callback still sends
            // Exit.
            touch.IsReported = true;
            Tell(touch, change);
        }
        inStep.Clear();
        step++;
    }

    /// <summary>Ends all touches of a collider that was switched off.</summary>
    public static void EndAll(Collider collider)
    {
        if (collider.TouchCount == 0) return;
        // Copied to an array, since End removes from the table being searched.
        foreach (var touch in touches.Values.Where(touch => touch.One == collider || touch.Other == collider).ToArray()) End(touch);
    }

    static void End(Touch touch)
    {
        if (touch.IsOver) return;
        // Set before the callbacks run: if one switches a collider off, End comes back here and
        // must not count down twice.
        touch.IsOver = true;
        touches.Remove((touch.One, touch.Other));
        touch.One.TouchCount--;
        touch.Other.TouchCount--;
        if (touch.IsReported) Tell(touch, Change.Exit);
    }

    static void Tell(Touch touch, Change change)
    {
        Tell(touch.One, touch.Other, touch, change);
        // If the first side's callback ended the touch, the second has already been sent Exit, and
        // an Enter or Stay must not follow. For Exit itself IsOver is already set, so it is let
        // through.
        if (change == Change.Exit || !touch.IsOver) Tell(touch.Other, touch.One, touch, change);
    }

    static void Tell(Collider collider, Collider other, Touch touch, Change change)
    {
        // Read before any callback, which might change the collider's body.
        var bodyNode = collider.Body?.Node;
        TellNode(collider.Node, other, touch, change);
        if (bodyNode != null && bodyNode != collider.Node) TellNode(bodyNode, other, touch, change);
    }

    static void TellNode(Node node, Collider other, Touch touch, Change change)
    {
        // Both conditions are checked again on every pass, because a callback may destroy the node
        // or change its components.
        for (var i = 0; node.IsLive && i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            // An exception is reported for its component alone, and the remaining ones still get
            // their call.
            try
            {
                // Collisions have no callback for Stay, so it falls through both branches.
                if (touch.IsTrigger) TellTrigger(component, other, change);
                else if (change == Change.Enter) (component as ICollisionEnter)?.OnCollisionEnter(other);
                else if (change == Change.Exit) (component as ICollisionExit)?.OnCollisionExit(other);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, $"{component}, {change} of {other}");
            }
        }
    }

    static void TellTrigger(Component component, Collider other, Change change)
    {
        if (change == Change.Enter) (component as ITriggerEnter)?.OnTriggerEnter(other);
        else if (change == Change.Stay) (component as ITriggerStay)?.OnTriggerStay(other);
        else (component as ITriggerExit)?.OnTriggerExit(other);
    }
}
