using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Infrastructure;

/// <summary>
/// Stores the player's progress. It is read once, and written whole on a worker thread after every change. Lists and looks are handed out
/// as they are stored: whoever changes them changes the record, which is saved with the next write.
/// </summary>
public static class SaveManager
{
    const string Name = "Save.json";

    static readonly JsonSerializerOptions format = new()
    {
        WriteIndented = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString
    };
    static Save? loaded;
    static string file = "";

    /// <summary>The latest state that waits to be written. Of many changes in a row, only the last state is written.</summary>
    static byte[]? newest;

    static Save Data => loaded ??= Load();

    static Save Load()
    {
        file = DataFolder.PathOf(Name);
        loaded = SafeFile.Read(file, Parse, save => save.IsWhole).Value ?? new();
        if (!loaded.IsWhole) Write(); // or each start would keep one more copy of the damaged file
        return loaded;
    }

    static Save? Parse(byte[] content)
    {
        if (JsonText.Read(content) is not { } root || root.Deserialize<Save>(format) is not { } save) return null;
        save.IsWhole = Save.HasAll(root, format);
        return save;
    }

    static void Write()
    {
        var isWaiting = Interlocked.Exchange(ref newest, JsonSerializer.SerializeToUtf8Bytes(Data, format)) != null;
        if (!isWaiting) WriteNewest();
    }

    /// <summary>Writes the latest state. If the disk can't take it now, it is tried again until there is room.</summary>
    static async Task WriteNewest()
    {
        try
        {
            await SafeFile.WriteAsync(file, () => Interlocked.Exchange(ref newest, null)!).ConfigureAwait(false);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error(exception, "saving the game");
        }
    }

    public static List<int> GetActiveCabinets() => Data.activeCabinets;

    public static bool ActiveCabinet(int index) => Data.activeCabinets.Contains(index);

    public static void SetActiveCabinet(int index)
    {
        if (ActiveCabinet(index)) return;
        Data.activeCabinets.Add(index);
        Write();
    }

    /// <summary>Returns -1 for a doll without a record.</summary>
    public static float GetLifeTime(int index) => Data.characters.Find(record => record.index == index)?.lifeTime ?? -1;

    /// <summary>Returns -1 for a doll without a record.</summary>
    public static int GetPriority(int index) => Data.characters.Find(record => record.index == index)?.priority ?? -1;

    public static void SetLifeTime(ISavedDoll personage, float lifetime) => Change(personage, record => record.lifeTime = lifetime);

    public static void SetPriority(ISavedDoll personage, int priority) => Change(personage, record => record.priority = priority);

    static void Change(ISavedDoll personage, Action<CharacterReceptionInfo> change)
    {
        change(FindOrAdd(Data.characters, record => record.index == personage.GetSkinIndex(),
            () => new() { index = personage.GetSkinIndex() }));
        Write();
    }

    public static void DeleteCharacterData(int index) => Remove(Data.characters, record => record.index == index);

    /// <summary>Saves a look. A doll that was saved before keeps its place in the list.</summary>
    public static void SetSkinVariant(SkinVariant skinVariant)
    {
        var at = Data.allUserSkins.FindIndex(look => look.ID == skinVariant.ID);
        if (at < 0) Data.allUserSkins.Add(skinVariant);
        else
        {
            (skinVariant.SiblingIndex, skinVariant.Others) = (Data.allUserSkins[at].SiblingIndex,
                skinVariant.Others ?? Data.allUserSkins[at].Others);
            Data.allUserSkins[at] = skinVariant;
        }
        Write();
    }

    public static void SetSiblingIndex(int id, int siblingId, DollTypeBuy dollTypeBuy)
    {
        OvraDebug.Game.Log($"Doll ID - {id}, siblingIndex - {siblingId}, typeBuy - {dollTypeBuy}");
        if (Find(id) is not { } look)
        {
            OvraDebug.Game.Warning($"Skin with ID {id} not found");
            return;
        }
        look.SiblingIndex = siblingId;
        Write();
    }

    public static void DeleteSkinVariant(int index) => Remove(Data.allUserSkins, look => look.ID == index);

    /// <summary>Returns a doll's saved look, or the default one, whose ID is -1.</summary>
    public static SkinVariant GetSkinVariant(int index) => Find(index) ?? SkinVariant.Default;

    public static bool SaveHaveDollbyIndex(int index) => Find(index) != null;

    /// <summary>Counts the player's own dolls. Looks of visitors, and of the doll that isn't bought yet, have numbers below 0.</summary>
    public static int GetSkinCount() => Data.allUserSkins.Count(look => look.ID >= 0);

    public static List<int> GetAllUserSkinsIndexes() => [.. Data.allUserSkins.Select(look => look.ID).Where(id => id >= 0)];

    public static int GetSkinCountInInterval(int fromIndex, int toIndex) => GetSkinVariantsInInterval(fromIndex, toIndex).Count;

    public static List<SkinVariant> GetSkinVariantsInInterval(int fromIndex, int toIndex) =>
        Data.allUserSkins.FindAll(look => look.ID >= fromIndex && look.ID <= toIndex);

    public static List<SkinVariant> GetSkinsList() => Data.allUserSkins;

    /// <summary>Returns the lowest number that no doll has.</summary>
    public static int GetFreeId()
    {
        var id = 0;
        while (SaveHaveDollbyIndex(id)) id++;
        return id;
    }

    static SkinVariant? Find(int id) => Data.allUserSkins.Find(look => look.ID == id);

    public static List<int> GetSkinsForReception() => Data.receptonSkins;

    public static void AddSkinsForReception(List<int> indexes)
    {
        foreach (var index in indexes)
            if (!Data.receptonSkins.Contains(index)) Data.receptonSkins.Add(index);
        Write();
    }

    public static void RemoveSkinForReception(int index)
    {
        Data.receptonSkins.Remove(index);
        Write();
    }

    public static int GetCustomizationSettings(Item type, int defaultValue) =>
        Data.customizationSettings.Find(choice => choice.customizationType == type.ToString())?.index ?? defaultValue;

    public static void SetCustomizationSettings(Item type, int index)
    {
        var name = type.ToString();
        FindOrAdd(Data.customizationSettings, choice => choice.customizationType == name, () => new() { customizationType = name })
            .index = index;
        Write();
    }

    public static void DeleteCustomizationSettings(Item type) =>
        Remove(Data.customizationSettings, choice => choice.customizationType == type.ToString());

    public static DollTypeBuy GetDollTypeBuy(int index) =>
        Data.dollTypeBuySettings.Find(record => record.index == index)?.dollTypeBuy ?? DollTypeBuy.Common;

    public static void SetDollTypeBuy(int index, DollTypeBuy typeBuy)
    {
        FindOrAdd(Data.dollTypeBuySettings, record => record.index == index, () => new() { index = index }).dollTypeBuy = typeBuy;
        Write();
    }

    /// <summary>Deletes the dolls and rooms; decorations and the rarities of dolls stay. The file changes with the next write.</summary>
    public static void ResetSaves()
    {
        (Data.characters, Data.allUserSkins, Data.receptonSkins) = ([], [], []);
        Data.activeCabinets = Save.FirstCabinets;
    }

    /// <summary>
    /// Starts over, except that the dolls stay, also one that isn't bought yet. If more rooms are given up than the one that the first
    /// lesson opens, a copy of the old file is kept.
    /// </summary>
    public static void BeginAnew()
    {
        var dolls = Data.allUserSkins;
        var losesRooms = Data.activeCabinets.Except([.. Save.FirstCabinets, (int)CabinetType.NAILS]).Any();
        if (losesRooms) SafeFile.Keep(Name);
        ResetSaves();
        Data.allUserSkins = dolls;
        if (losesRooms) Write(); // or the next start would find the same rooms, and keep them once more
    }

    /// <summary>Deletes the progress and its file, so that the next player starts as a new one.</summary>
    public static void DeleteAll()
    {
        SafeFile.Delete(Name);
        loaded = null;
    }

    static T FindOrAdd<T>(List<T> records, Predicate<T> isIt, Func<T> make)
    {
        if (records.Find(isIt) is { } known) return known;
        records.Add(make());
        return records[^1];
    }

    static void Remove<T>(List<T> records, Predicate<T> isIt)
    {
        if (records.FindIndex(isIt) is not (>= 0 and var at)) return;
        records.RemoveAt(at);
        Write();
    }
}
