using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Salon.Furniture;

namespace Game.Reception.Salon.EggCatching;

/// <summary>
/// At Easter an arch of flowers stands before the entrance. The hens on it lay eggs, which the player catches in a basket.
/// </summary>
public sealed class EggsGameLoader : EventAssetLoader
{
    /// <summary>The arch's place: before the doors, which can be seen through its veil, and clear of the desk.</summary>
    const float X = -SalonLayout.HallHalf + 2.6f, BelowCeiling = 7.87f;

    static readonly StageArt art = new("easter/catching");

    protected override IEnumerator OnEventDataLoaded()
    {
        if (EventsDataProvider.GetCurrentEvent() != Event.Easter || !Picture.Exists(art["arch"])) yield break;
        yield return Load([Node.AddPart("EggCatching", Build)]);
    }

    static void Build(Node node)
    {
        node.Position = new(X, SalonLayout.Hall.Ceiling - BelowCeiling);
        var order = FloorDepth.At(node.WorldPosition.Y);
        var hens = art.Points("arch", "hens").Select((place, i) => Hen.AddTo(node, art, i, place, order + 1)).ToArray();
        art.Put(node, "veil", order: order - 1);
        var arch = art.Put(node, "arch", order: order + 2);
        var launch = art.Points("arch", "launch");
        var basket = Basket.AddTo(node, art, launch[0].X, launch[1].X);
        node.Add(new EggsGameController
        {
            Art = art, Hens = hens, Basket = basket, MinX = launch[0].X, MaxX = launch[1].X,
            Height = launch[0].Y, SortingOrder = order
        });
        // nobody would be seen behind the arch, nor between it and the basket
        node.Scene!.Root.GetBelow<DoorsTaker>()!.activitiesTypes = [];
        var places = ScriptsController.Instance!.freePlaces!;
        places.Add(arch.WorldBounds, basket.Ground);
        places.KeptInSight.Add(basket.Node);
    }
}
