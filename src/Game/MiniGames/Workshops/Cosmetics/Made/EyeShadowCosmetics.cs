namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>
/// A palette with six pans. The mixture fills the first one. Then each can be painted over with the finger, in any number of colours.
/// </summary>
sealed class EyeShadowCosmetics() : CosmeticStuff("palette", ("lid", 1), ("back", 2), ("front", 8))
{
    /// <summary>The number of colours to paint with.</summary>
    public const int Shades = 8;

    const float Density = 2, FingerRadius = 30, FinishShare = 1 - CosmeticsCreationCoreIndents.AutoFillShadowsPercent;

    static readonly Vector2[] places = art.Points("palette-back-0", "cells");

    /// <summary>The colours that the other pans have at first.</summary>
    static readonly Color[] ownColors =
        [default, Color.Hex("#FFD7E3"), Color.Hex("#E6DBFF"), Color.Hex("#FFE9B8"), Color.Hex("#CDEFE8"), Color.Hex("#FBD0B5")];

    readonly List<Sprite> colors = [];
    readonly List<PaintingTexture> cells = [];
    OverlaySpriteBlender glitterOnFirst = null!;

    /// <summary>The process of painting with the finger. It goes on as long as it is enabled, even when every pan is full.</summary>
    public RubProcessModel Drawing { get; private set; } = null!;

    public IReadOnlyList<PaintingTexture> CellCards => cells;

    /// <summary>The number of the colour that is painted with; null before the first choice.</summary>
    public int? Shade { get; private set; }

    protected override Vector2 Opening => places[0];
    protected override float StreamLength => 1.5f;

    protected override void AddContent()
    {
        for (var i = 0; i < places.Length; i++)
        {
            var pan = Node.Add($"Pan{i}", places[i]);
            var color = art.Put(pan, $"cell-{i}", order: CosmeticsDepth.Cosmetic + 4);
            (color.Tint, color.Node.Scale) = (ownColors[i], new(1, 0));
            colors.Add(color);
            var painted = pan.Add("Painted");
            painted.Add(new Sprite { SortingOrder = CosmeticsDepth.Cosmetic + 5 });
            cells.Add(painted.Add(new PaintingTexture { Density = Density, FinishShare = FinishShare }));
            art.Put(pan, $"cell-light-{i}", order: CosmeticsDepth.Cosmetic + 6).Node.Active = false;
        }
        var first = colors[0].Node;
        glitterOnFirst = OverlaySpriteBlender.AddTo(first, default, new(0.42f), CosmeticsDepth.Cosmetic + 6, art.Cut(first, "cell-0"));
        Drawing = Node.Add(new RubProcessModel(cells, RubKind.Uncover, FingerRadius));
        Drawing.Percent.OnValueChanged += painted =>
        {
            if (painted > 0) CosmeticsSounds.ShadowDraw.Play(true);
        };
        Drawing.OnEndedMix += () => CosmeticsSounds.ShadowDraw.Play(false);
    }

    /// <summary>Fills the first pan with the mixture. The others get their own colours from <see cref="FillAllColors"/>.</summary>
    public override void Fill(Color color, string? glitter, float duration)
    {
        base.Fill(color, glitter, duration);
        colors[0].Tint = color;
        glitterOnFirst.SetOverlayTexture(glitter);
        glitterOnFirst.SetMaterialBlendImmediate(0.7f);
        Grow(0, duration);
    }

    /// <summary>Fills the other pans with their own colours.</summary>
    public void FillAllColors()
    {
        for (var i = 1; i < colors.Count; i++) Grow(i, 0.3f);
    }

    void Grow(int pan, float duration)
    {
        colors[pan].Node.ScaleTo(1, duration);
        Node.Find($"Pan{pan}/cell-light-{pan}")!.Active = true;
    }

    /// <summary>Changes the colour. What was painted before stays, until the new colour is painted over it.</summary>
    public void SetCellsDrawTexture(int shade)
    {
        var first = Shade == null;
        Shade = shade;
        for (var i = 0; i < cells.Count; i++)
        {
            using var before = first ? Pressed(i, colors[i].Tint) : cells[i].Surface.Copy();
            using var next = Pressed(i, Color.White, art[$"shade-{shade}"]);
            cells[i].SetColorMas(next, before);
        }
        Drawing.ResetPercent();
    }

    /// <summary>Fills the pan at a place in the world with the chosen colour, because the child has let it go there.</summary>
    public void FillPanAt(Vector2 place) =>
        cells.FirstOrDefault(cell => cell.Node.Require<Sprite>().WorldBounds.Contains(place))?.ColoredAllTexture();

    /// <summary>Draws one pan in a colour or pattern.</summary>
    static Picture Pressed(int pan, Color color, string? pattern = null)
    {
        var shape = Picture.Load(art[$"cell-{pan}"]);
        using var surface = new PaintSurface(shape, Density) { Shape = shape };
        surface.Stamp(pattern == null ? shape : Picture.Load(pattern), default, tint: color);
        return surface.Copy();
    }
}
