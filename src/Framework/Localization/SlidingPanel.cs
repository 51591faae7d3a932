using static Ovra.Languages;

namespace Ovra;

/// <summary>A list of languages that slides out of its hiding place, by its own size, and shows the current one.</summary>
public sealed class SlidingPanel : Component
{
    const float sliderDeuration = 0.5f;

    Tween? move;

    public required ScrollView scroller { get; init; }

    /// <summary>How far the list slides out, as a multiple of its own width and height.</summary>
    public Vector2 slide_direction { get; init; } = Vector2.UnitX;

    /// <summary>An arrow that turns round when the list opens or closes.</summary>
    public Node? Rotator { get; init; }

    public bool sliderShown { get; private set; }

    /// <summary>Opens or closes the list, from wherever it is.</summary>
    public void ShowMenu()
    {
        sliderShown = !sliderShown;
        if (sliderShown) ScrollToCurrent();
        move?.Kill();
        move = Node.Frame.MoveTo(sliderShown ? Node.Frame.FullSize * slide_direction : default, sliderDeuration)
            .With(Ease.InOutQuad).InRealTime();
        Rotator?.TurnTo(sliderShown ? 180 : 0, sliderDeuration).InRealTime();
    }

    void ScrollToCurrent()
    {
        var current = GetLanguage();
        if (scroller.Content.Node.AllBelow<LangToggle>().FirstOrDefault(toggle => toggle.lang == current) is { } chosen)
            scroller.ScrollTo(chosen.Node, 0);
    }
}
