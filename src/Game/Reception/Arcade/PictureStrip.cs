using Game.Reception.Customization;

namespace Game.Reception.Arcade;

/// <summary>Shows numbered pictures one after the other, over and over.</summary>
/// <param name="name">The pictures' name without the number at its end.</param>
/// <param name="seconds">The seconds for each picture.</param>
sealed class PictureStrip(string name, int count, float seconds) : Component
{
    readonly Picture[] pictures = [.. Enumerable.Range(1, count).Select(number => Picture.Load($"{name}-{number}"))];
    float time;
    int shown = -1;

    protected override void OnUpdate()
    {
        time = (time + Time.Delta / seconds) % pictures.Length;
        if ((int)time == shown) return;
        shown = (int)time;
        Sprite.Picture = CustomizedItem.Load(Node, pictures[shown].Name);
    }

    Sprite Sprite => field ??= Node.Require<Sprite>();
}
