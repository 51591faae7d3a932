namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>An ingredient on the bench. Its node is at its foot.</summary>
abstract class CosmeticIngredient(CosmeticIngredientType type) : Component
{
    protected static readonly StageArt art = CosmeticsCreationScene.Art;

    public CosmeticIngredientType Type => type;

    /// <summary>Adds the ingredient's pictures to its node.</summary>
    protected abstract void Build();

    protected override void OnPlaced()
    {
        if (Node.Get<SortingGroup>() != null) return;
        Node.Add(new SortingGroup { SortingOrder = CosmeticsDepth.Ingredients });
        Build();
    }

    /// <summary>Moves the ingredient to a place at once, where it grows.</summary>
    public virtual Tween Show(Vector2 place, float time)
    {
        Node.WorldPosition = place;
        return Node.ScaleTo(1, time).With(Ease.OutBack);
    }

    /// <summary>Whether the ingredient's pack is seen at a place in the world.</summary>
    public bool Covers(Vector2 place) => Node.GetBelow<Sprite>()!.WorldBounds.Contains(place);

    public Tween Hide(float time) => Node.ScaleTo(0, time);
}
