using Common.Kit.Lessons;
using Game.Reception.Customization.Choosing;
using Game.Reception.Hub.Challenge;
using Game.Reception.Lessons;
using Game.Reception.Salon;

namespace Walks;

/// <summary>Prepares the player's data: the saved game, and the lessons already learned.</summary>
public static class Player
{
    static readonly string[] lessons =
    [
        MainGameController.TutorialReceptionFinished, TutorialForFittingRoom.TutorialKey, TutorialForElevator.TutorialKey,
        TutorialForElevator.ElevatorFingerCompleteKey, TutorialForElevator.ElevatorUnlockedKey,
        Tutorial.TUTORIAL_PASSED_KEY,
    ];

    /// <summary>
    /// Makes every later run begin as on a new computer, with an empty data folder that belongs to this program. Call it before the game is
    /// prepared. A run that is given another folder keeps the data there.
    /// </summary>
    public static void BeginsAnewEachRun(string program)
    {
        var data = TemporaryFolder(program);
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", data);
        World.RunBegun += () =>
        {
            if (DataFolder.Root != data) return;
            Preferences.Reset();
            SafeFile.Finish();
            if (Directory.Exists(data)) Directory.Delete(data, recursive: true);
            Directory.CreateDirectory(data);
        };
    }

    /// <summary>An empty folder, which is deleted when this program ends.</summary>
    public static string TemporaryFolder(string name)
    {
        var folder = Directory.CreateTempSubdirectory(name + "-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            try
            {
                SafeFile.Finish();
                if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
            }
            catch (IOException)
            {
                // A worker has just written something there.
            }
        };
        return folder;
    }

    /// <summary>
    /// Sets the state after the loading screen: the calendar is loaded, with the feast of the day. Call it after a host was made and before
    /// its first scene.
    /// </summary>
    public static void FinishStartUp()
    {
        World.Persistent.Add("Configuration").Add<RemoteConfig>();
        foreach (var pack in ContentPack.All) pack.Open();
        RemoteAddressablesLoader.IsDownloaded = true;
        EventsDataProvider.Initialize();
    }

    /// <summary>Chooses a language, as in the settings. Call it before the first scene: a new player begins in English.</summary>
    public static void Speaks(HeadlessHost host, Languages.Language language)
    {
        host.Step();
        Languages.SetLanguage(language);
    }

    /// <summary>Marks all lessons as learned. Call it after a host was made and before its first scene.</summary>
    public static void FinishLessons()
    {
        Preferences.SetInt(NewFingerTutorial.TutorialKey, (int)TutorialSteps.Finish);
        foreach (var lesson in lessons) Preferences.SetInt(lesson, 1);
        ChallengeButton.SaveFirshShow(); // its popup opens by itself only once
    }

    /// <summary>Marks all lessons as new.</summary>
    public static void BeginsLessons()
    {
        foreach (var lesson in lessons) Preferences.DeleteKey(lesson);
        Preferences.DeleteKey(NewFingerTutorial.TutorialKey);
    }

    /// <summary>Gives all dolls random hair and clothes. Call it after the lessons are learned: before that, there are no dolls.</summary>
    public static void DressDolls(int seed)
    {
        if (Preferences.GetInt(MainGameController.TutorialReceptionFinished) == 0) return;
        FirstDolls.Welcome();
        var (random, data) = (new Random(seed), SkeletonData.Load("doll"));
        foreach (var doll in SaveManager.GetSkinsList().ToArray())
        {
            void Wear(ItemType type, int oneIn = 1)
            {
                if (random.Next(oneIn) != 0) return;
                var all = SkinNames.All(data, type);
                doll.Skins[(int)type.ToEntry()] = all[random.Next(all.Count)];
            }
            doll.Skins = [.. SkinVariant.Default.Skins];
            foreach (var type in (ItemType[])[ItemType.Hair, ItemType.Dress, ItemType.Shoes, ItemType.Skin, ItemType.Eyes]) Wear(type);
            doll.Skins[(int)LookEntry.Body] = SkinNames.BodyFor(doll[LookEntry.Head]);
            Wear(ItemType.Hat, oneIn: 3);
            Wear(ItemType.Glasses, oneIn: 3);
            Wear(ItemType.Beads, oneIn: 2);
            SaveManager.SetSkinVariant(doll);
        }
    }

    public static void OpenRooms()
    {
        foreach (var room in SalonLayout.Rooms) SaveManager.SetActiveCabinet((int)room.Cabinet);
    }
}
