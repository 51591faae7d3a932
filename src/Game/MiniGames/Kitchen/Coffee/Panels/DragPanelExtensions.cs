namespace Game.MiniGames.Kitchen.Coffee.Panels;

static class DragPanelExtensions
{
    /// <summary>Adds a slot out of which something can be pulled.</summary>
    /// <param name="make">Creates the thing that is pulled out.</param>
    public static DragNDropButton AddDragButton(this SidePanel panel, ChoiceItem item, int number, int count, Func<Node> make)
    {
        var slot = panel.AddSlot(item, number, count);
        return slot.Add(new DragNDropButton { ObjectPrefab = make, Icon = slot.GetBelow<LockView>()!.Icon });
    }
}
