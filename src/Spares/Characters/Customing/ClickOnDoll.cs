/*
 * Raises one event, shared by all dolls, with the tapped doll's index.
 */
namespace Spares.Characters.Customing;

/// <summary>Reports which doll was tapped.</summary>
public sealed class ClickOnDoll : Component, IPointerClick
{
    /// <summary>
    /// Being static, it keeps its listeners alive until they unsubscribe.
    /// </summary>
    public static event Action<int>? dollClick;

    public int dollindex { get; set; }

    protected override void OnPlaced()
    {
        if (Node.Get<Collider>() == null) Node.Add(new BoxCollider(7, 18) { Offset = new(0, 8), IsTrigger = true });
    }

    public void OnPointerClick(PointerEvent e) => dollClick?.Invoke(dollindex);
}
