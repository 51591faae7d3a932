namespace Common.Infrastructure;

/// <summary>Builds the cover that hides the change from one scene to the next.</summary>
static class FadeScreen
{
    static readonly Color Dusk = Color.Hex("#321458");

    public static Node Make()
    {
        var screen = new Node("FadeScreen");
        screen.Add(Frame.Filling());
        screen.Add(new Image { Tint = Dusk });
        screen.Add<AlphaGroup>();
        screen.AddCurtain(Dusk, "Filling").Mode = ImageMode.Filled;
        screen.AddFilling("Loading").Node.Add<LoadingView>();
        screen.Add<ServiceFade>();
        return screen;
    }
}
