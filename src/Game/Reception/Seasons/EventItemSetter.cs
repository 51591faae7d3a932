using Game.Reception.Halls;

namespace Game.Reception.Seasons;

/// <summary>Lays out what can be found on a floor during a feast, without what was taken today.</summary>
public sealed class EventItemSetter : EventAssetLoader
{
    /// <summary>The width of a thing, and of the square in which a touch finds it, in units.</summary>
    const float Size = 0.8f, Reach = 1.1f;

    /// <summary>Where a thing touches the floor, as a share of the way from its picture's middle to the lower edge.</summary>
    const float Lowest = 0.84f;

    /// <summary>The floor is part of the names under which found things are saved.</summary>
    public required CabinetType CurrentFloor { get; init; }

    /// <summary>The places on the floor, one for each thing.</summary>
    public required IReadOnlyList<Node> _perents { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        var feast = EventsDataProvider.GetCurrentEvent();
        if (!feast.HasContent) return Load([]);
        return Load(from i in Enumerable.Range(0, _perents.Count)
                    let id = $"{feast}-{CurrentFloor}-{i}"
                    where ItemSave.Check(id)
                    select _perents[i].AddPart("Item", node => Build(node, feast.Currency, id)));
    }

    static void Build(Node node, ResourceType currency, string id)
    {
        var picture = Picture.Load(ResourceItemFactory.PictureOf(currency));
        var scale = Size * 100 / picture.Size.X;
        var foot = picture.Size.Y * scale / 200;
        var order = FloorDepth.At(node.WorldPosition.Y - foot);
        var shadow = node.Add("Shadow", new(0, -foot * Lowest)).Add(new Sprite("floor1/item-shadow", order));
        var thing = node.Add("Thing");
        thing.Scale = new(scale);
        thing.Add(new Sprite(picture, order + 1));
        thing.Add(new BoxCollider(Reach / scale, Reach / scale) { IsTrigger = true });
        thing.Add(new EventCollectItem { type = currency, uniqueID = id, Shadow = shadow });
    }
}
