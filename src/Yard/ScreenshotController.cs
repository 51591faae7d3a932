using Game.MiniGames.Fashion.Fitting;

namespace Yard;

/// <summary>Puts one thing after the other on a doll, and saves a photograph of each into the data folder.</summary>
public sealed class ScreenshotController(DollsSkinController doll, Camera cam) : Component
{
    const float Pause = 0.1f;
    const int Pixels = 256;

    /// <summary>The kind of things to photograph.</summary>
    public ItemType type { get; init; } = ItemType.Hat;

    /// <summary>The skin names of the things. Without a list, the hats that go with each hair are photographed.</summary>
    public IReadOnlyList<string>? CheckKeys { get; init; }

    int index;
    Routine? photographing;

    /// <summary>Takes the photographs, from the present hair to the last one.</summary>
    public void Editor()
    {
        photographing?.Stop();
        photographing = Run(Photograph());
    }

    IEnumerator Photograph()
    {
        for (; index < HatsForHair.All.Count; index++)
        {
            var (hair, items) = (HatsForHair.All[index].hairkey, CheckKeys ?? FittingSceneController.GetHatKeys(index));
            doll.Equip(hair, ItemType.Hair);
            for (var i = 0; i < items.Count; i++)
            {
                yield return Wait.Seconds(Pause);
                doll.Equip(items[i], type);
                yield return Wait.Seconds(Pause);
                var picture = cam.Capture(Pixels, Pixels, Color.Clear);
                File.WriteAllBytes(DataFolder.PathOf(FileName(hair, i)), picture.ToPng());
                picture.Dispose();
            }
        }
        index = 0;
    }

    /// <summary>The file name for a skin. Only harmless letters are used, because the skin's name may come from a file.</summary>
    public static string FileName(string skin, int number)
    {
        var name = skin.Split('/').ElementAtOrDefault(1) ?? "";
        return string.Concat(name.Where(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-')) + $"_{number}.png";
    }
}
