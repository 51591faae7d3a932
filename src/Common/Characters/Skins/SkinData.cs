namespace Common.Characters.Skins;

/// <summary>How clothes that lie apart are worn: as things of the dolls' own art, some of them with other pictures.</summary>
/// <param name="SkinNames">What is put on, such as "outfit/outfit_10" and "hat/hat_2".</param>
/// <param name="OriginalMaterialsNames">Parts whose pictures are changed, such as "outfit".</param>
/// <param name="CustomMaterials">For each of them the folder with the other pictures, in folders named for the views.</param>
public sealed record SkinData(int ID, string[] SkinNames, string[] OriginalMaterialsNames, string[] CustomMaterials);
