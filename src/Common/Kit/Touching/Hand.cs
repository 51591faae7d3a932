/*
 * Passes clicks on the node on to tapOn, through a trigger box that ActivateCollider switches on
 * and off once OnCreate has made it.
 */
namespace Common.Kit.Touching;

/// <summary>Raises an event when the doll is touched.</summary>
sealed class Hand : Component, IPointerClick, IToy
{
    BoxCollider coll = null!;

    public event Action? tapOn;

    /// <summary>
    /// The offset of 3.8 is half the height of 7.6, so the box stands on the node's origin.
    /// </summary>
    protected override void OnCreate() => coll = Node.Add(new BoxCollider(2.6f, 7.6f) { Offset = new(0, 3.8f), IsTrigger = true });

    public void ActivateCollider(bool enable) => coll.Enabled = enable;

    public void OnPointerClick(PointerEvent e) => tapOn?.Invoke();
}
