namespace Game.Reception.Visits;

/// <summary>Makes the visitors. Who comes next is settled when the visit is, and stays so, whatever happens until then.</summary>
public sealed class VisitorsFabric : Component
{
    const string VISITORS_RESOURCES_PATH = "data/visitors.json", LAST_VISITOR_ID_KEY = "LastVisitorID";

    /// <summary>
    /// The number under which the look of a visitor is saved whom games can serve. Dolls of the player have none below 0.
    /// </summary>
    const int dollVisitorID = -2;

    const int MostDraws = 50;

    static readonly Lazy<IReadOnlyList<string[]>> templates = new(() => ReadyDolls.Read(VISITORS_RESOURCES_PATH));

    Visitor? visitor;

    public required Node spawnPoint { get; init; }
    public required DollDataAsset dollSkinData { get; init; }

    /// <summary>What a tap on a visitor does.</summary>
    public required Action Tapped { get; init; }

    public static int maxVisitorID => templates.Value.Count - 1;

    static bool IsRemoteVariant => FBRemoteConfig.IsOn(ConfigKey.AB_Client);

    /// <summary>Somebody else than the last time.</summary>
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

    /// <summary>Whose visit was settled last.</summary>
    public Visitor GetLastVisitor()
    {
        var id = IsRemoteVariant ? dollVisitorID : Math.Clamp(Preferences.GetInt(LAST_VISITOR_ID_KEY), 0, maxVisitorID);
        if (id == dollVisitorID && !SaveManager.SaveHaveDollbyIndex(id)) ChangeVisitorDollSkin();
        return CreateVisitorInstance(id,
            id == dollVisitorID ? new(id, SaveManager.GetSkinVariant(id).Skins) : new(-1, templates.Value[id]));
    }

    Visitor CreateVisitorInstance(int id, SkinVariant look) => visitor = Visitor.AddTo(Node, spawnPoint.WorldPosition, id, look, Tapped);

    /// <summary>A look that reminds of none of the player's dolls.</summary>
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

    /// <summary>By these children know a doll.</summary>
    static string[] Known(SkinVariant look) => [look[LookEntry.Hair], look[LookEntry.Dress]];

    public void DestroyLastVisitor()
    {
        visitor?.Node.Destroy();
        visitor = null;
    }

    public int GetDollVisitorID() => dollVisitorID;
}
