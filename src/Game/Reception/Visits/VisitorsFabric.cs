namespace Game.Reception.Visits;

/// <summary>
/// Makes the visitors. The next visitor is chosen and saved as soon as the one before has left, so that a restart doesn't change it.
/// </summary>
public sealed class VisitorsFabric : Component
{
    const string VISITORS_RESOURCES_PATH = "data/visitors.json", LAST_VISITOR_ID_KEY = "LastVisitorID";

    /// <summary>
    /// The number under which the look of a visitor is saved that games can serve. The player's own dolls have no numbers below 0.
    /// </summary>
    const int dollVisitorID = -2;

    const int MostDraws = 50;

    static readonly Lazy<IReadOnlyList<string[]>> templates = new(() => ReadyDolls.Read(VISITORS_RESOURCES_PATH));

    Visitor? visitor;

    public required Node spawnPoint { get; init; }
    public required DollDataAsset dollSkinData { get; init; }

    /// <summary>Called when a visitor is tapped.</summary>
    public required Action Tapped { get; init; }

    public static int maxVisitorID => templates.Value.Count - 1;

    static bool IsRemoteVariant => FBRemoteConfig.IsOn(ConfigKey.AB_Client);

    /// <summary>Chooses another visitor than the last one.</summary>
    public int GetNewVisitorID()
    {
        if (IsRemoteVariant)
        {
            ChangeVisitorDollSkin();
            return dollVisitorID;
        }
        var last = Preferences.GetInt(LAST_VISITOR_ID_KEY, -1);
        int[] others = [.. Enumerable.Range(0, maxVisitorID + 1).Where(id => id != last)];
        return others.Length == 0 ? 0 : Chance.Pick(others);
    }

    public void GenerateNewVisitorID() => Preferences.SetInt(LAST_VISITOR_ID_KEY, GetNewVisitorID());

    /// <summary>Makes the visitor that was settled last.</summary>
    public Visitor GetLastVisitor()
    {
        var id = IsRemoteVariant ? dollVisitorID : Math.Clamp(Preferences.GetInt(LAST_VISITOR_ID_KEY), 0, maxVisitorID);
        if (id == dollVisitorID && !SaveManager.SaveHaveDollbyIndex(id)) ChangeVisitorDollSkin();
        return CreateVisitorInstance(id,
            id == dollVisitorID ? new(id, SaveManager.GetSkinVariant(id).Skins) : new(-1, templates.Value[id]));
    }

    Visitor CreateVisitorInstance(int id, SkinVariant look) => visitor = Visitor.AddTo(Node, spawnPoint.WorldPosition, id, look, Tapped);

    /// <summary>Saves a new look for the visitor, which reminds of none of the player's dolls.</summary>
    public void ChangeVisitorDollSkin()
    {
        var own = SaveManager.GetSkinsList().Where(doll => doll.ID >= 0).SelectMany(Known).ToHashSet();
        SkinVariant look;
        var draws = 0;
        do look = Draw();
        while (Known(look).Any(own.Contains) && ++draws < MostDraws);
        NailPolish.Forget(dollVisitorID);
        SaveManager.SetSkinVariant(look);

        SkinVariant Draw()
        {
            var skins = SkinVariant.Default.Skins;
            foreach (var skin in dollSkinData.GetRandomSkin([(DollPartType.hats, false)], isFront: false))
                if (skin != SkinVariant.Nothing) skins[(int)SkinNames.EntryOf(SkinNames.Read(skin).Part)] = skin;
            return new(dollVisitorID, skins);
        }
    }

    /// <summary>The parts of a look by which children know a doll.</summary>
    static string[] Known(SkinVariant look) => [look[LookEntry.Hair], look[LookEntry.Dress]];

    public void DestroyLastVisitor()
    {
        visitor?.Node.Destroy();
        visitor = null;
    }

    public int GetDollVisitorID() => dollVisitorID;
}
