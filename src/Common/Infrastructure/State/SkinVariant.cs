using System.Text.Json.Serialization;

namespace Common.Infrastructure;

/// <summary>The look of one doll.</summary>
public sealed class SkinVariant : SavedRecord
{
    /// <summary>The entry of <see cref="Skins"/> for a part on which the doll wears nothing.</summary>
    public const string Nothing = "null";

    public SkinVariant() { }

    public SkinVariant(int id, string[] skins) => (ID, Skins) = (id, skins);

    [JsonRequired]
    public int ID { get; set; }

    /// <summary>The doll's place in the list of dolls.</summary>
    public int SiblingIndex { get; set; }

    /// <summary>
    /// Part by part: body, outfit, hair, head, iris, mouth, shoes, brows, earrings, glasses, hat, beads, mask. Older games wrote fewer,
    /// newer ones write more.
    /// </summary>
    public string[] Skins
    {
        get;
        set
        {
            field = value ?? [];
            for (var i = 0; i < field.Length; i++) field[i] ??= Nothing;
        }
    } = [];

    /// <summary>What the doll wears on a part; the default look's if the record is too short.</summary>
    public string this[LookEntry entry] => (int)entry < Skins.Length ? Skins[(int)entry] : Default.Skins[(int)entry];

    public static SkinVariant Default => new(-1,
    [
        "body/white", "outfit/outfit_4", "3_4_hair/3_4_hair_basic_1", "3_4_head/3_4_white_head", "3_4_iris/3_4_iris_basic",
        "3_4_mouth/3_4_mouth_basic", "shoes/shoes_0", "3_4_brows/3_4_brows_basic", Nothing, Nothing, Nothing, Nothing, Nothing,
    ]);
}
