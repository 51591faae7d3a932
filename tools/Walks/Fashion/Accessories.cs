using Game.MiniGames.Fashion.Accessories;

namespace Walks.Fashion;

/// <summary>One of nine kinds of accessories, set with stones, photographed and packed as a gift.</summary>
sealed class Accessories : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.CREATE_ACCESSORY;
    public override int Reward => 5;

    protected override void Play(Child child) => Make(child, ChooseKind(child));

    /// <summary>Makes an accessory of the kind that lies on the bench.</summary>
    internal static void Make(Child child, AccessoryKind kind)
    {
        child.AwaitScene(Scenes.AccessoryCreation);
        var collection = Enum.Parse<CollectionType>(kind.Type.ToString());
        var before = SpritesRepository.GetTextureCount(collection);
        var looks = child.Find("Accessory0").GetInParents<SelectableItemsPanel>()!.SelectButtons;
        var look = child.Pick([.. looks.Where(button => button.IsAvailable && button.Id < AccessoryKind.Shapes * AccessoryKind.Looks)]).Id;
        child.Tap($"Accessory{look}");
        child.Tap("Complete");
        child.Tap($"Decoration{child.Pick(8)}");
        var accessory = World.Scene!.Root.GetBelow<AccessoryCustomization>()!.Accessory!;
        child.Await(() => accessory.Stones.All(stone => stone.Picture != null), "stone in every place");
        child.Expect(child.Sees(accessory.Node).Contains(Path.GetFileName(kind.Picture(look))), $"this is not {kind.Picture(look)}");
        child.Wait(1);
        child.Tap("Complete");
        child.PlayAlong();
        var photos = SpritesRepository.GetTextureCount(collection) - before;
        child.Expect(photos == 1, $"{photos} photos of {kind.Type} have come into the collection");
    }

    /// <summary>Pushes the cards on until the wanted kind lies in the middle.</summary>
    static AccessoryKind ChooseKind(Child child)
    {
        var kind = child.Pick(AccessoryKind.All);
        var (bank, cards) = (World.Scene!.Root.GetBelow<AccessoriesListBank>()!, World.Scene.Root.GetBelow<CardList>()!);
        while (bank.GetListContent(cards.Centred).AccessoryType != kind.Type) // at Easter there is one more card
        {
            child.Tap(new Vector2(0.5f * Screen.Width + 0.46f * Screen.Height, 0.5f * Screen.Height));
            child.Wait(0.6f);
        }
        child.Tap("CardsApply");
        return kind;
    }
}
