using System.Runtime.CompilerServices;
using Common.Kit.Lessons;
using Game.Reception.Hub;
using Game.Reception.Lessons;
using Tests.Engine.Storage;

namespace Tests.Game;

/// <summary>
/// The folder <c>SavedData</c> is what the game had written when a child had learned the lessons and played some games; only its photos
/// were made smaller. All players have such files, in the same words: what fails here after a name was changed, they would lose.
/// </summary>
public class SavedDataTests
{
    [Fact]
    public void Everything_that_a_player_has_is_still_there()
    {
        using var data = new FreshData();
        foreach (var file in Directory.GetFiles(Path.Join(Path.GetDirectoryName(Here()), "SavedData")))
            File.Copy(file, Path.Join(data.Folder, Path.GetFileName(file)));
        (string Thing, object Now, object Before)[] table =
        [
            ("diamonds", ResourceSystem.GetResource(ResourceType.Diamonds).Count, 495),
            ("lessons", (NewFingerTutorial.Saved, TutorialForFittingRoom.IsFinished, TutorialForElevator.IsFinished),
                (TutorialSteps.Finish, true, true)),
            ("open rooms", Line(SaveManager.GetActiveCabinets()), "0 8 9 10 11 12 13 2 4 5 3 6 1"),
            ("dolls", Line(SaveManager.GetAllUserSkinsIndexes()), "0 1 2 3 4 5 6 7 8"),
            ("dolls on the floors", Line(SaveManager.GetSkinsForReception()), "0 1 2 3"),
            ("a doll's turn", SaveManager.GetPriority(1), 6),
            ("how a doll was bought", SaveManager.GetDollTypeBuy(8), DollTypeBuy.Common),
            ("hair", Look(0, LookEntry.Hair), "front_hair/front_hair_9"),
            ("dyed hair", HairDye.Split(Look(2, LookEntry.Hair)).Dye != null, true),
            ("clothes", Look(0, LookEntry.Dress), "outfit/outfit_9"),
            ("make-up", Line(EyeMakeUp.Split(Look(1, LookEntry.Iris)).Looks), "shadow_1 mascara_2"),
            ("parts that dolls have no more", Line(SaveManager.GetSkinsList().SelectMany(look => look.Skins).Where(IsUnknown)), ""),
            ("nails", NailPolish.Of(1).ElementAtOrDefault(1)!, Color.Hex("#74A3A7")),
            ("purchases", ContentItem.IsItemBought("fitting-hat_4") && ContentItem.IsItemBought("fitting-outfit_10"), true),
            ("cards", Line(SidekickSystem.GetAllItems().Where(SidekickSystem.IsUnlocked).Order()), "1 2 4 10 15"),
            ("photos", SpritesRepository.GetFromRepository(CollectionType.PhotoRoom).Count(photo => photo.Size.X > 0.1f), 2),
            ("dresses", SpritesRepository.GetTextureCount(CollectionType.Dresses), 1),
            ("furniture", SaveManager.GetCustomizationSettings(Item.ArmChair_2, 0), 2),
            ("walls", SaveManager.GetCustomizationSettings(Item.CreateAccessory_Background, 0), 2),
            ("files taken for damaged", Directory.GetFiles(data.Folder).Count(file => Path.GetExtension(file) is ".damaged" or ".kept"), 0),
        ];
        Assert.Equal(table.Select(row => $"{row.Thing}: {row.Before}"), table.Select(row => $"{row.Thing}: {row.Now}"));
    }

    static string Line<T>(IEnumerable<T> things) => string.Join(' ', things);

    static string Look(int doll, LookEntry entry) => SaveManager.GetSkinVariant(doll)[entry];

    static bool IsUnknown(string skin)
    {
        if (skin == SkinVariant.Nothing) return false;
        var (part, name) = SkinNames.Read(skin);
        return !SkeletonData.Load("doll").Names(part).Contains(name);
    }

    static string Here([CallerFilePath] string path = "") => path;
}
