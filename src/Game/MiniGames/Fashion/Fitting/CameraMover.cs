namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Moves the camera to the part of the doll for which things are being chosen.</summary>
sealed class CameraMover(
    ActionCamera camera, ActionCameraPreset start, params IReadOnlyList<(ItemType Type, Vector2 Middle, Vector2 Size)> places) : Component
{
    const float Duration = 1.2f, ResetTime = 0.2f;

    /// <summary>Moves to the last place of that kind; without any, the camera stays.</summary>
    public void GoToPosition(ItemType type)
    {
        foreach (var place in places)
            if (place.Type == type) ResetCameraPosition(place.Middle, place.Size, Duration);
    }

    public Tween ResetToStart(float time = ResetTime) => camera.MoveByPreset(start with { Duration = time });

    public void ResetCameraPosition(Vector2 position, Vector2 size, float time) =>
        camera.MoveByPreset(ActionCameraPreset.Around(position, size, time));
}
