namespace Game.MainMenu;

/// <summary>The game's sign, with its name on the ribbon.</summary>
public static class Emblem
{
    static readonly Vector2 Size = new(760, 620), Ribbon = new(520, 84);

    /// <param name="share">The sign's size as a share of its full size.</param>
    public static Node AddEmblem(this Node parent, Vector2 position, float share, Vector2? at = null)
    {
        var emblem = parent.AddImage("ui/menu/emblem", position, Size * share, at, "Title").Node;
        var name = emblem.AddLabel("Sparkle Tower", new(0, -168 * share), 82 * share, Color.White, Ribbon * share, name: "Name");
        (name.Shadow, name.ShadowOffset) = (Color.Hex("#4A3FBE"), new(0, -5));
        name.Node.Add(new LanguageTextKey { text_key = "game_name" });
        return emblem;
    }

    /// <summary>The confetti flies up from both ends of the ribbon.</summary>
    public static void AddConfetti(this Node emblem)
    {
        foreach (var side in new[] { -1, 1 })
            emblem.AddStage("Confetti", new(side * 260, -60))
                .Add(new Particles(Effects.Confetti with { Direction = 90 - side * 18, Fan = 40 }));
    }
}
