using Game.Kit.Painting;
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Ground;

/// <summary>The pattern that is raked into the sand. Its coloured lines show the way; furrows come out under the rake.</summary>
sealed class SandPattern : Component
{
    public const int Count = 10;

    /// <summary>Of the rake, in pixels of the art.</summary>
    const float Radius = 96;

    const float Faint = 0.4f, Full = 0.55f;

    PaintingTexture line = null!;

    /// <summary>How much is raked, from 0 to 1.</summary>
    public event Action<float>? OnProgress;

    public required Sprite SpritePatternLine { get; init; }
    public required Sprite SpritePatternColored { get; init; }

    /// <summary>The number of the pattern; -1 before the first choice.</summary>
    public int PatternType { get; private set; } = -1;

    public float Progress => PatternType < 0 ? 0 : line.Progress;

    public static SandPattern AddTo(Node sand)
    {
        var coloured = Art.Put(sand, "pattern-0-colour", Sand.Middle, -80);
        var furrows = Art.Put(sand, "pattern-0-line", Sand.Middle, -79);
        coloured.Node.Active = furrows.Node.Active = false;
        return sand.Add("Pattern").Add(new SandPattern { SpritePatternLine = furrows, SpritePatternColored = coloured });
    }

    protected override void OnCreate() => line = SpritePatternLine.Node.Add(new PaintingTexture { Density = 0.75f, FinishShare = 1, Radius = Radius });

    /// <summary>Nothing of it is raked yet.</summary>
    public void SetPatternType(int type)
    {
        PatternType = type;
        SpritePatternColored.Node.Active = SpritePatternLine.Node.Active = true;
        SpritePatternColored.Picture = Picture.Load(Art[$"pattern-{type}-colour"]);
        SpritePatternColored.Tint = SpritePatternColored.Tint.WithAlpha(Faint);
        line.SetColorMas(Picture.Load(Art[$"pattern-{type}-line"]));
    }

    public void SetColorPattern(Color color) => SpritePatternColored.Tint = color.WithAlpha(Faint);

    public void Draw(Vector2 tip)
    {
        var before = line.Progress;
        line.ChangeTextureForPainting(tip);
        if (line.Progress > before) OnProgress?.Invoke(line.Progress);
    }

    public void EndStroke() => line.EndStroke();

    /// <summary>The whole pattern at once.</summary>
    public void FastDraw()
    {
        if (PatternType < 0) SetPatternType(0);
        line.ColoredAllTexture();
        SpritePatternColored.FadeTo(Full, 0.6f);
    }
}
