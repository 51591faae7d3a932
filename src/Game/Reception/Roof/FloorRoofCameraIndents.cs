namespace Game.Reception.Roof;

/// <summary>How the camera looks at dolls on the roof's stages.</summary>
static class FloorRoofCameraIndents
{
    public static readonly Vector2 CartCameraPositionOffset = new(0, 1.5f), PodiumCameraPositionOffset = new(0, 1);
    public const float CartCameraSize = 3.5f, PodiumCameraSize = 4;
}
