namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>Reports when a tool begins to touch a place. Only a tool in the child's hand counts.</summary>
sealed class InteractiveZoneChecker(DragNDrop2D item, IReadOnlyList<InteractiveZone> zones) : Component
{
    InteractiveZone? touched;

    public event Action<InteractiveType>? OnInteractiveZoneEnter;

    protected override void OnUpdate()
    {
        if (!item.IsDragged) touched = null;
        if (!item.IsDragged || !item.IsInteractable) return;
        var before = touched;
        touched = zones.FirstOrDefault(zone => zone.IsTouched(item.Goal));
        if (touched != null && touched != before) OnInteractiveZoneEnter?.Invoke(touched.InteractiveType);
    }
}
