using Game.Kit.Motion;

namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>A flower on the board: leaves, petals that come off, and a heart.</summary>
sealed class PerfumeFlower : Component
{
    /// <summary>Petals stand a little out of the leaves.</summary>
    const float PetalSize = 1.1f;

    readonly List<FlowerPetal> petals = [];

    public int Kind { get; private init; }

    public IReadOnlyList<FlowerPetal> FreePetals => petals;

    public bool IsHasAnyPetals => petals.Count > 0;

    public static PerfumeFlower AddTo(Node board, int kind, Vector2 at)
    {
        var art = PerfumesCreationScene.Art;
        var node = board.Add("Flower", at);
        var flower = new PerfumeFlower { Kind = kind };
        art.Put(node, $"flower-{kind}-leaves", order: Depth.Board + 1);
        foreach (var (i, place) in ArtPoints.All(art[$"flower-{kind}-heart"], "petals").Index())
            flower.petals.Add(FlowerPetal.AddTo(node, kind, place.X, place.Y * PetalSize, Depth.Board + 2 + i));
        art.Put(node, $"flower-{kind}-heart", order: Depth.Board + 20);
        node.Add<AppearAnimator>().AppearEffect();
        return node.Add(flower);
    }

    public void RemovePetal(FlowerPetal petal) => petals.Remove(petal);
}
