namespace Game.MiniGames.Fashion.Accessories;

/// <summary>All accessories of one kind, one of which is being made.</summary>
sealed class AccessoryCustomization : Component
{
    readonly List<Accessory> accessories = [];

    /// <summary>The accessory that is shown.</summary>
    public Accessory? Accessory { get; private set; }

    /// <summary>Adds an accessory, hidden until it is chosen.</summary>
    public void AddAccessory(Accessory accessory)
    {
        accessory.Node.Active = false;
        accessories.Add(accessory);
    }

    /// <summary>Shows a look, without the stones of the one before.</summary>
    public void SelectAccessory(AccessoryInfo info)
    {
        Accessory?.ClearDecoration();
        if (accessories.Find(accessory => accessory.Contains(info)) is not { } chosen) return;
        foreach (var accessory in accessories) accessory.Node.Active = accessory == chosen;
        Accessory = chosen;
        chosen.SetView(info);
    }
}
