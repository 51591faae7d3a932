using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Ground;

public enum SandPatternType { Type_1, Type_2, Type_3, Type_4, Type_5, Type_6, Type_7, Type_8, Type_9, Type_10 }

/// <summary>The pictures of a pattern: its furrows, and its lines in the colour of the sand.</summary>
sealed record PatternLineByType(SandPatternType PatternType)
{
    public Picture PatternSpriteLine => Picture.Load(Art[$"pattern-{(int)PatternType}-line"]);
    public Picture PatternSpriteColoredLine => Picture.Load(Art[$"pattern-{(int)PatternType}-colour"]);
}

/// <summary>The pattern that is raked into the sand. Coloured lines show the way, and furrows come out under the rake.</summary>
sealed class SandPattern : Component
{
    /// <summary>The radius of the rake, in pixels of the art.</summary>
    const float Radius = 96;

    const float Faint = 0.4f, Full = 0.55f;

    PaintingTexture line = null!;

    /// <summary>The new pattern, until its pictures are ready.</summary>
    PatternLineByType? next;

    public required Sprite SpritePatternLine { get; init; }
    public required Sprite SpritePatternColored { get; init; }

    /// <summary>The chosen pattern; null before the first choice.</summary>
    public SandPatternType? PatternType { get; private set; }

    public float Progress => PatternType == null || next != null ? 0 : line.Progress;

    public static SandPattern AddTo(Node sand)
    {
        var coloured = Art.Put(sand, "pattern-0-colour", Sand.Middle, -80);
        var furrows = Art.Put(sand, "pattern-0-line", Sand.Middle, -79);
        coloured.Node.Active = furrows.Node.Active = false;
        return sand.Add("Pattern").Add(new SandPattern { SpritePatternLine = furrows, SpritePatternColored = coloured });
    }

    protected override void OnCreate() =>
        line = SpritePatternLine.Node.Add(new PaintingTexture { Density = 0.75f, FinishShare = 1, Radius = Radius });

    /// <summary>Chooses a pattern, of which nothing is raked yet.</summary>
    public void SetPatternType(SandPatternType type)
    {
        PatternType = type;
        next = new(type);
        SetColorPattern(SpritePatternColored.Tint);
    }

    protected override void OnUpdate()
    {
        if (next is { PatternSpriteLine.IsReady: true, PatternSpriteColoredLine.IsReady: true }) TakeNext();
    }

    void TakeNext()
    {
        if (next is not { } lines) return;
        next = null;
        SpritePatternColored.Node.Active = SpritePatternLine.Node.Active = true;
        SetPatternColoredLine(lines);
        line.SetColorMas(lines.PatternSpriteLine);
    }

    public void SetPatternColoredLine(PatternLineByType lines) => SpritePatternColored.Picture = lines.PatternSpriteColoredLine;

    public void SetColorPattern(Color color) => SpritePatternColored.Tint = color.WithAlpha(Faint);

    public void Draw(Vector2 tip)
    {
        TakeNext();
        line.ChangeTextureForPainting(tip);
    }

    public void EndStroke() => line.EndStroke();

    /// <summary>Shows the whole pattern at once.</summary>
    public void FastDraw()
    {
        if (PatternType == null) SetPatternType(SandPatternType.Type_1);
        TakeNext();
        line.ColoredAllTexture();
        SpritePatternColored.FadeTo(Full, 0.6f);
    }
}
