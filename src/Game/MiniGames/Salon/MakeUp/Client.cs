using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>The doll at the dressing table, seen from near. Things can be put on her face, and move with it.</summary>
sealed class Client : ServedDoll
{
    const float Size = 2.35f;

    /// <summary>Glasses, hat and mask, which are taken off for the game.</summary>
    static readonly int[] inTheWay = [(int)LookEntry.Glasses, (int)LookEntry.Hat, (int)LookEntry.Masks];

    public static Client AddTo(Node root)
    {
        var id = MainGameController.Instance?.currentDollSkin ?? 0;
        var skin = root.AddDoll(id, new(0, -13.9f), front: true, size: Size);
        return Serve<Client>(skin, inTheWay);
    }

    /// <summary>Adds a node that moves with the face.</summary>
    /// <param name="x">The place in pixels of the doll's art from the middle of her chin; y points downwards.</param>
    public Node On(float x, float y, string name = "Place") => On(new Vector2(x, y), name);

    public void PutOnCape() => PutOnCape(Art["cape"]);

    /// <summary>Saves the doll with her new lips, brows, mask and make-up of the eyes, and with what was taken off for the game.</summary>
    public void SaveChanges(string? lips, string? brows, string? mask)
    {
        var eyes = EyeMakeUp.NameFor(Skin.GetCurrentSkinByItemType(ItemType.Eyes), EyeMakeUp.Parts.Select(Doll.Worn));
        Skin.Equip(eyes, ItemType.Eyes);
        if (lips != null) Skin.Equip(SkinNames.Write("mouth", lips), ItemType.Lips);
        if (brows != null) Skin.Equip(SkinNames.Write("brows", brows), ItemType.Brows);
        if (mask != null) Skin.Equip(mask == "" ? SkinVariant.Nothing : SkinNames.Write("mask", mask), ItemType.Masks);
        Skin.HideSkin(mask == null ? inTheWay : inTheWay[..2], hide: false);
        Skin.SaveSkin();
    }
}
