namespace Game.Reception.Visits.Tasks;

/// <summary>The tasks that visitors may bring. Their numbers are saved, so they never change.</summary>
public static class VisitorTasks
{
    static readonly MiniGameTaskData
        nails = new(1, Scenes.Prepare), makeUp = new(2, Scenes.Makeup), hair = new(3, Scenes.Barber), clothes = new(4, Scenes.FittingScene),
        dress = new(5, Scenes.CreateCloth), anyAccessory = new(6, Scenes.AccessorySelectType);

    static readonly AccessoryTaskData bag = new(7, AccessoryType.Bags), tiara = new(8, AccessoryType.Tiaras),
        hat = new(9, AccessoryType.Hats);

    public static readonly IReadOnlyList<TaskData> All = [nails, makeUp, hair, clothes, dress, anyAccessory, bag, tiara, hat];

    /// <summary>The tasks of visitors whom games can serve. What is done to the visitor comes before what it takes home.</summary>
    public static readonly IReadOnlyList<TaskData> Remote = [makeUp, hair, nails, clothes, dress, bag, tiara, hat, anyAccessory];
}
