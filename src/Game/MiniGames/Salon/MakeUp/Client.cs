using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>The doll at the dressing table, seen from near. Things can be put on her face, and move with it.</summary>
sealed class Client : ServedDoll
{
    const float Size = 2.35f;

    /// <summary>What is taken off for the game, and put on again with the new make-up.</summary>
    static readonly int[] laidAside = [(int)LookEntry.Glasses, (int)LookEntry.Hat];

    public static Client AddTo(Node root)
    {
        var id = MainGameController.Instance?.currentDollSkin ?? 0;
        var skin = root.AddDoll(id, new(0, -13.9f), front: true, size: Size);
        KeepMask(SkinNames.Read(skin.GetCurrentSkinByItemType(ItemType.Masks)).Name);
        return Serve<Client>(skin, [.. laidAside, (int)LookEntry.Masks]);
    }

    /// <summary>Lets the player keep a feast's mask that is washed off here, so that the doll can put it on again on any day.</summary>
    static void KeepMask(string mask)
    {
        if (SkinNames.FeastOf(mask) != Event.None) ContentItem.Give(ContentItem.GarmentID(mask));
    }

    /// <summary>Adds a node that moves with the face.</summary>
    /// <param name="x">The place in pixels of the doll's art from the middle of her chin; y points downwards.</param>
    public Node On(float x, float y, string name = "Place") => On(new Vector2(x, y), name);

    public void PutOnCape() => PutOnCape(Art["cape"]);

    /// <summary>
    /// Saves the doll with her new lips, brows, mask and make-up of the eyes, and with hat and glasses. The mask with which she came was
    /// washed off.
    /// </summary>
    /// <param name="mask">The new mask; empty for none.</param>
    public void SaveChanges(string? lips, string? brows, string mask)
    {
        var eyes = EyeMakeUp.NameFor(Skin.GetCurrentSkinByItemType(ItemType.Eyes), EyeMakeUp.Parts.Select(Doll.Worn));
        Skin.Equip(eyes, ItemType.Eyes);
        if (lips != null) Skin.Equip(SkinNames.Write("mouth", lips), ItemType.Lips);
        if (brows != null) Skin.Equip(SkinNames.Write("brows", brows), ItemType.Brows);
        Skin.Equip(mask == "" ? SkinVariant.Nothing : SkinNames.Write("mask", mask), ItemType.Masks);
        Skin.HideSkin(laidAside, hide: false);
        Skin.SaveSkin();
    }
}
