using Game.Characters;
using Game.Characters.Voices;
using Game.Kit.Painting;
using static Game.MiniGames.Salon.MakeUp.MakeupScene;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>The doll at the dressing table, from close by. What lies on her face moves with it.</summary>
sealed class Client : Component
{
    const float Size = 2.35f;

    /// <summary>Glasses, hat and mask would be in the way.</summary>
    static readonly int[] inTheWay = [(int)LookEntry.Glasses, (int)LookEntry.Hat, (int)LookEntry.Masks];

    Node face = null!;

    public DollsSkinController Skin { get; private set; } = null!;
    public Skeleton Doll => Skin.Doll;

    /// <summary>Has a new mask for the face.</summary>
    public bool HasNewMask { get; set; }

    public static Client AddTo(Node root)
    {
        var id = MainGameController.Instance?.currentDollSkin ?? 0;
        var skin = root.AddDoll(id, new(0, -13.9f), front: true, size: Size);
        skin.HideSkin(inTheWay, hide: true);
        var client = skin.Node.Add(new Client { Skin = skin });
        client.face = skin.Node.Add("Face");
        client.face.Add(new BoneFollower(skin.Doll, "head")).Follow();
        return client;
    }

    /// <summary>A place that stays on the face.</summary>
    /// <param name="x">In pixels of the doll's art from the middle of her chin; y downwards.</param>
    public Node On(float x, float y, string name = "Place")
    {
        var place = face.Add(name);
        place.WorldPosition = Doll.BoneToWorld("head", new(x, y));
        place.WorldScale = Vector2.One;
        return place;
    }

    public void PutOnCape()
    {
        Cape.PutOn(Doll, Art["cape"]);
        React("joy");
    }

    public void TakeOffCape() => Cape.TakeOff(Doll);

    /// <summary>Until the next look.</summary>
    public void Look(string mood) => Doll.Mood = mood;

    public void React(string mood, ExclamationType? says = null)
    {
        Run(Smile(mood));
        if (says is { } word) ExclamationPlayer.Play(word);
    }

    IEnumerator Smile(string mood)
    {
        Doll.Mood = mood;
        yield return Wait.Seconds(1.4f);
        if (Doll.Mood == mood) Doll.Mood = "";
    }

    /// <summary>She keeps her new lips, brows and mask, and gets back what was in the way.</summary>
    public void SaveChanges(string? lips, string? brows, string? mask)
    {
        if (lips != null) Skin.Equip(SkinNames.Write("mouth", lips), ItemType.Lips);
        if (brows != null) Skin.Equip(SkinNames.Write("brows", brows), ItemType.Brows);
        if (mask != null) Skin.Equip(SkinNames.Write("mask", mask), ItemType.Masks);
        Skin.HideSkin(mask == null ? inTheWay : inTheWay[..2], hide: false);
        Skin.SaveSkin();
    }
}
