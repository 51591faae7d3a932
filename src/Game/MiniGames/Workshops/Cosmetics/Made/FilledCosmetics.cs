namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>A case or jar in which the mixture rises.</summary>
abstract class FilledCosmetics(string name) : CosmeticStuff(name, ("lid", 1), ("back", 2), ("front", 8))
{
    protected Sprite Inside { get; private set; } = null!;

    /// <summary>Returns the name of the content's white picture.</summary>
    protected abstract string InsideOf(int form);

    /// <summary>The way from the foot to the point from which the content rises.</summary>
    protected abstract Vector2 Ground { get; }

    protected override void AddContent()
    {
        Inside = art.Put(Node, InsideOf(0), Ground, CosmeticsDepth.Cosmetic + 4);
        Inside.Node.Scale = new(1, 0);
    }

    public override void SetForm(int form)
    {
        base.SetForm(form);
        Inside.Picture = Picture.Load(art[InsideOf(form)]);
    }

    public override void Fill(Color color, string? glitter, float duration)
    {
        base.Fill(color, glitter, duration);
        Inside.Tint = color;
        Inside.Node.ScaleTo(1, duration).With(Ease.Linear);
    }
}
