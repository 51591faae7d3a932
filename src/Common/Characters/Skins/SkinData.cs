namespace Common.Characters.Skins;

/// <summary>
/// Describes how clothes are worn that are stored apart: as things of the dolls' own art, some of them with other pictures.
/// </summary>
/// <param name="SkinNames">The skins that are put on, such as "outfit/outfit_10" and "hat/hat_2".</param>
/// <param name="OriginalMaterialsNames">The parts whose pictures are replaced, such as "outfit".</param>
/// <param name="CustomMaterials">For each of those parts, the folder with the other pictures, in folders named for the views.</param>
public sealed record SkinData(int ID, string[] SkinNames, string[] OriginalMaterialsNames, string[] CustomMaterials);
