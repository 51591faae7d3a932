namespace Game.Reception.Workshops;

/// <summary>What the view shows when a doll begins in a workshop: its middle, and half its height.</summary>
public static class Floor4CameraIndents
{
    public const float MassageCameraSizeOnTableFocus = 4, PerfumeCameraSizeOnTableFocus = 3.5f, BonsaiCameraSizeOnTableFocus = 3.5f,
        RockGardenCameraSizeOnTableFocus = 4, CosmeticCameraSizeOnTableFocus = 3;

    public static readonly Vector2 MassageCameraPosOnTableFocus = new(-19, 1.28f), PerfumeCameraPosOnTableFocus = new(-10.83f, 0.39f),
        BonsaiCameraPosOnTableFocus = new(-2.1f, 0.9f), RockGardenCameraPosOnTableFocus = new(9.11f, 0.76f),
        CosmeticCameraPosOnTableFocus = new(22.5f, 0.09f);
}
